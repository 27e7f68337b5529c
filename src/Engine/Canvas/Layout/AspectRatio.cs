namespace Gridhold.Engine;

/// <summary>Keeps its object's width and height in proportion.</summary>
public sealed class AspectRatio : Component
{
    /// <summary>Width divided by height.</summary>
    public float Ratio { get; set; } = 1f;

    public AspectMode Mode { get; set; }

    protected internal override void OnCreate() => Object.AddRect();
}

public enum AspectMode
{
    WidthSetsHeight,
    HeightSetsWidth,

    /// <summary>As large as fits into the parent.</summary>
    FitParent,

    /// <summary>As small as covers the parent.</summary>
    CoverParent,
}
