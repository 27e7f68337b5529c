namespace Gridhold.Engine;

/// <summary>Gives its object the size that its text or its layout's children need.</summary>
public sealed class SizeToContent : Component
{
    public bool Width { get; set; }

    public bool Height { get; set; }

    /// <summary>The most width it takes; text breaks there. 0 for any.</summary>
    public float MaxWidth { get; set; }

    protected internal override void OnCreate() => Object.AddRect();
}
