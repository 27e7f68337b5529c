namespace Gridhold;

/// <summary>A row of bullet_data: how one bullet looks and lands.</summary>
public sealed class BulletArgs
{
    [TemplateRef]
    public string bulletName = "";

    [TemplateRef]
    public string vfxImpact = "";

    public bool rescaleVFX;
    public float rescaleMultiplier;

    /// <summary>How far a shot may scatter around its aim.</summary>
    public float aimRadius;

    public float speedMultiplier = 1f;

    [SoundRef]
    public string sfxImpact = "";

    public bool alignToVelocityIfCan;
}
