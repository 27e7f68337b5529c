namespace Gridhold;

/// <summary>Lays one colour over a body.</summary>
public sealed class VFXChangeColor : VFXActorColor
{
    public Rgba colorOverride { get; set; } = Rgba.White;

    protected override Rgba FirstColor => colorOverride;

    /// <summary>Again in each frame, since other effects may have come and gone.</summary>
    protected override void UpdateColor() => ChangeColor(colorOverride);
}
