namespace Gridhold.Engine;

public enum ImageType
{
    Simple,

    /// <summary>The picture's border keeps its size, the middle is stretched.</summary>
    Sliced,

    Tiled,

    /// <summary>Only the share <see cref="Image.FillAmount"/> is seen.</summary>
    Filled,
}

public enum FillMethod
{
    Horizontal,
    Vertical,

    /// <summary>Like a clock's hand, clockwise from the top.</summary>
    Radial360,
}
