namespace Gridhold;

/// <summary>A row of bullet_data: how one bullet looks and lands.</summary>
public sealed class BulletArgs
{
    public string bulletName = "";
    public string vfxImpact = "";
    public bool rescaleVFX;
    public float rescaleMultiplier;

    /// <summary>How far a shot may scatter around its aim.</summary>
    public float aimRadius;

    public float speedMultiplier = 1f;
    public string sfxImpact = "";
    public bool alignToVelocityIfCan;
}
