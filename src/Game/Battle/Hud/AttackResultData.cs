namespace Gridhold;

/// <summary>One damage number.</summary>
public struct AttackResultData
{
    public DamageType damageType;
    public float damage;
    public bool isCritical;

    /// <summary>Where the one who was hit stands; the number flies away from the base over it.</summary>
    public Vector2 targetPos;
}
