namespace Gridhold.Engine;

public sealed class CircleCollider : Collider
{
    private readonly Vector2[][] parts = [new Vector2[1]];

    /// <summary>Grows with the larger side of the object's scale.</summary>
    public float Radius { get; set => Change(ref field, value); } = 0.5f;

    private protected override Vector2[][] GetParts()
    {
        parts[0][0] = Offset;
        return parts;
    }

    private protected override float GetRadius() => Radius;
}
