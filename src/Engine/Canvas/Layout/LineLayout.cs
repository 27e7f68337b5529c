/*
 * Lays out children in a line, where Axis names the direction and the other axis is handled child
 * by child. Measure adds wanted sizes along the line and takes the largest across it. Along the
 * line, Arrange first sums wants and shares, then hands out what is left over or lacking while it
 * places the children one after another.
 */
namespace Gridhold.Engine;

/// <summary>What rows and columns share.</summary>
public abstract class LineLayout : LayoutGroup
{
    private float spacing;
    private bool fillWidth;
    private bool fillHeight;
    private bool reverse;

    public float Spacing { get => spacing; set => Set(ref spacing, value); }

    /// <summary>Children take the whole width: equal parts along the line, each all of it across.</summary>
    public bool FillWidth { get => fillWidth; set => Set(ref fillWidth, value); }

    /// <summary>Children take the whole height: equal parts along the line, each all of it across.</summary>
    public bool FillHeight { get => fillHeight; set => Set(ref fillHeight, value); }

    /// <summary>The last child comes first.</summary>
    public bool Reverse { get => reverse; set => Set(ref reverse, value); }

    /// <summary>0 for a row, 1 for a column.</summary>
    protected abstract int Axis { get; }

    internal override float Measure(int axis)
    {
        float size = 0f;
        int count = 0;
        foreach (SceneObject child in Object.ChildList)
        {
            if (!UILayout.TakesPart(child)) continue;
            float wanted = UILayout.Wanted(child, axis);
            size = axis == Axis ? size + wanted : Math.Max(size, wanted);
            count++;
        }
        if (axis == Axis) size += spacing * Math.Max(0, count - 1);
        return size + Edges(axis).Both;
    }

    internal override void Arrange(int axis)
    {
        if (axis == Axis) ArrangeAlong(axis);
        else ArrangeAcross(axis);
    }

    private bool Fills(int axis) => axis == 0 ? fillWidth : fillHeight;

    /// <summary>
    /// A disabled or absent LayoutElement counts as 0, which means no claim to left over room.
    /// </summary>
    private static float Flexible(SceneObject child, int axis) =>
        child.GetComponent<LayoutElement>() is { Enabled: true } element ? (axis == 0 ? element.FlexibleWidth : element.FlexibleHeight) : 0f;

    private void ArrangeAcross(int axis)
    {
        (float before, float both) = Edges(axis);
        float room = Object.Rect!.Size[axis] - both;
        foreach (SceneObject child in Object.ChildList)
        {
            if (!UILayout.TakesPart(child)) continue;
            // Across the line there is nobody to share with, so any positive flexible value takes
            // the whole room.
            float size = Fills(axis) || Flexible(child, axis) > 0f ? room : UILayout.Wanted(child, axis);
            UILayout.SetSize(child.Rect!, axis, size);
            Place(child, axis, before + ((room - size) * Lead(axis)));
        }
    }

    private void ArrangeAlong(int axis)
    {
        (float before, float both) = Edges(axis);
        List<SceneObject> children = Object.ChildList;
        (float wanted, float shares, int count) = (0f, 0f, 0);
        foreach (SceneObject child in children)
        {
            if (!UILayout.TakesPart(child)) continue;
            count++;
            shares += Share(child, axis);
            // When filling, wanted stays 0, so the whole room is shared out regardless of what the
            // children want.
            if (!Fills(axis)) wanted += UILayout.Wanted(child, axis);
        }
        if (count == 0) return;
        // Negative when the children want more than there is.
        float left = Object.Rect!.Size[axis] - both - (spacing * (count - 1)) - wanted;
        // Labels give way only if no child has a share, as shares take up a shortage too.
        int yielding = left < 0f && shares <= 0f ? children.Count(child => Yields(child, axis)) : 0;
        // Alignment matters only if left stays unspent; otherwise the children use up the room and
        // start at the padding.
        float at = before + (shares > 0f || yielding > 0 ? 0f : left * Lead(axis));
        for (int i = 0; i < children.Count; i++)
        {
            SceneObject child = children[reverse ? children.Count - 1 - i : i];
            if (!UILayout.TakesPart(child)) continue;
            float size = Fills(axis) ? 0f : UILayout.Wanted(child, axis);
            // In a room of 300 with spacing 10, children wanting 100 and 50 leave 140. If only the
            // second has a share, it becomes 190 wide; with left at -20 it would shrink to 30.
            if (shares > 0f) size = Math.Max(0f, size + (left * Share(child, axis) / shares));
            else if (yielding > 0 && Yields(child, axis)) size = Math.Max(0f, size + (left / yielding));
            UILayout.SetSize(child.Rect!, axis, size);
            // Place reads the child's size for its pivot, so it follows SetSize.
            Place(child, axis, at);
            at += size + spacing;
        }
    }

    /// <summary>Where the room is too small, texts that can be written smaller are.</summary>
    private static bool Yields(SceneObject child, int axis) => axis == 0 && UILayout.TakesPart(child) && child.GetComponent<Label>() is { AutoSize: true, Wrap: false };

    private float Share(SceneObject child, int axis)
    {
        float flexible = Flexible(child, axis);
        // When filling, a child without a flexible value weighs 1, so one with 2 gets twice as
        // much as its plain neighbours.
        return Fills(axis) && flexible <= 0f ? 1f : flexible;
    }
}
