namespace Gridhold.Engine;

/// <summary>What its object wants from the row, column or fitted parent it stands in. Unset values say nothing.</summary>
public sealed class LayoutElement : LayoutComponent
{
    private float? preferredWidth;
    private float? preferredHeight;
    private float? minWidth;
    private float? minHeight;
    private float flexibleWidth;
    private float flexibleHeight;
    private bool ignore;

    public float? PreferredWidth { get => preferredWidth; set => Set(ref preferredWidth, value); }

    public float? PreferredHeight { get => preferredHeight; set => Set(ref preferredHeight, value); }

    public float? MinWidth { get => minWidth; set => Set(ref minWidth, value); }

    public float? MinHeight { get => minHeight; set => Set(ref minHeight, value); }

    /// <summary>Its share of the room that is left over.</summary>
    public float FlexibleWidth { get => flexibleWidth; set => Set(ref flexibleWidth, value); }

    /// <summary>Its share of the room that is left over.</summary>
    public float FlexibleHeight { get => flexibleHeight; set => Set(ref flexibleHeight, value); }

    /// <summary>Takes no part in the parent's layout.</summary>
    public bool Ignore { get => ignore; set => Set(ref ignore, value); }
}
