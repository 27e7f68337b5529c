namespace Gridhold.Engine;

/// <summary>Gives its object the size that its layout's children, its text or its picture need.</summary>
public sealed class SizeToContent : LayoutComponent
{
    private bool width;
    private bool height;
    private float maxWidth;

    public bool Width { get => width; set => Set(ref width, value); }

    public bool Height { get => height; set => Set(ref height, value); }

    /// <summary>The most width it takes; text breaks there. 0 for any.</summary>
    public float MaxWidth { get => maxWidth; set => Set(ref maxWidth, value); }

    /// <summary>The size for an axis, or none if it isn't fitted there.</summary>
    internal float? Wanted(int axis)
    {
        if (!(axis == 0 ? width : height)) return null;
        float? size = null;
        if (Object.GetComponent<LayoutGroup>() is { Enabled: true } group) size = group.Measure(axis);
        else if (Object.GetComponent<Label>() is { } label) size = axis == 0 ? label.PreferredWidth : label.PreferredHeight;
        else if (Object.GetComponent<Image>() is { Sprite: { } sprite }) size = sprite.Size[axis];
        return axis == 0 && maxWidth > 0f && size > maxWidth ? maxWidth : size;
    }
}
