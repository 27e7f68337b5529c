/*
 * Works out anchors, pivot, position and size for an interface object from its written values.
 * Anchors comes first, because whether an axis is pinned or stretched decides the default pivot
 * and what size and margin mean on it. Axis then turns each direction into the final pair of
 * numbers. Text that does not read ends in a FormatException, left to the caller.
 */
namespace Gridhold.Engine;

/// <summary>Where an object stands: what <c>anchor</c>, <c>pos</c>, <c>size</c>, <c>margin</c> and <c>pivot</c> add up to.</summary>
internal sealed record TemplateLayout(Vector2 AnchorMin, Vector2 AnchorMax, Vector2 Pivot, Vector2 Position, Vector2 SizeDelta)
{
    private static readonly string[] names = ["pos", "size", "width", "height", "anchor", "pivot", "margin"];

    public static bool IsLayout(string name) => names.Contains(name, StringComparer.OrdinalIgnoreCase);

    /// <summary>
    /// Reads the layout of an interface object. <paramref name="natural"/> is the size it has when none is written;
    /// without one it fills its parent, unless a place is written.
    /// </summary>
    public static TemplateLayout Read(TemplateNode node, Vector2? natural)
    {
        (float left, float bottom, float right, float top) = Anchors(node, natural);
        var min = new Vector2(left, bottom);
        var max = new Vector2(right, top);
        // On a pinned axis the pivot follows the anchor, so "top-left" gives (0, 1) and the
        // object's own corner lies on that of the parent.
        Vector2 pivot = node["pivot"] is { } written ? ValueReader.Vector(written)
            : new Vector2(left == right ? left : 0.5f, bottom == top ? bottom : 0.5f);
        Vector2 size = natural ?? Vector2.Zero;
        if (node["size"] is { } both) size = ValueReader.Vector(both);
        // The narrower value wins: width and height replace their half of size, which replaces the
        // natural size.
        if (node["width"] is { } width) size.X = ValueReader.Number(width);
        if (node["height"] is { } height) size.Y = ValueReader.Number(height);
        Vector2 position = node["pos"] is { } pos ? ValueReader.Vector(pos) : Vector2.Zero;
        Padding margin = node["margin"] is { } room ? Padding.Parse(room) : default;
        // Buttons give way around their middle when they are pressed, wherever they hang.
        if (node.Tag == "button" && node["pivot"] is null)
        {
            // The shift makes up for the new pivot. A button 200 wide at "left" moves from pivot 0
            // to 0.5 and its position by 100, so its left edge stays where it was.
            position += (new Vector2(0.5f) - pivot) * size;
            pivot = new Vector2(0.5f);
        }
        (position.X, size.X) = Axis(left, right, pivot.X, position.X, size.X, margin.Left, margin.Right);
        (position.Y, size.Y) = Axis(bottom, top, pivot.Y, position.Y, size.Y, margin.Bottom, margin.Top);
        return new TemplateLayout(min, max, pivot, position, size);
    }

    public static bool IsStretched(TemplateNode node, Vector2? natural, int axis)
    {
        (float left, float bottom, float right, float top) = Anchors(node, natural);
        return axis == 0 ? left != right : bottom != top;
    }

    /// <summary>On a stretched axis the margins are cut off; on a pinned one they move the object off its edge.</summary>
    private static (float Position, float Size) Axis(float min, float max, float pivot, float position, float size, float before, float after)
    {
        // The size is now the difference from the parent's, and a written one is dropped. Margins
        // of 10 and 30 with pivot 0.5 give position -10 and size -40: in a parent 200 wide the
        // object runs from 10 to 170.
        if (min != max) return (position + (before * (1f - pivot)) - (after * pivot), -before - after);
        // Away from both edges the margins pull against each other: 10 before and 4 after move the
        // object by 6.
        float push = min switch { 0f => before, 1f => -after, _ => before - after };
        return (position + push, size);
    }

    private static (float Left, float Bottom, float Right, float Top) Anchors(TemplateNode node, Vector2? natural)
    {
        if (node["anchor"] is not { } anchor)
        {
            // Only pivot and margin may be written without ending the filling. Any other layout
            // value, or a natural size, pins the object to the centre.
            bool isFree = natural is null && names.All(name => name is "pivot" or "margin" || node[name] is null);
            return isFree ? (0f, 0f, 1f, 1f) : (0.5f, 0.5f, 0.5f, 0.5f);
        }
        // Two numbers are one point for both corners: "0.5,1" pins to the middle of the top edge.
        // Four are left, bottom, right and top.
        if (anchor.Contains(',', StringComparison.Ordinal))
        {
            float[] parts = [.. anchor.Split(',').Select(ValueReader.Number)];
            return parts switch
            {
                [var x, var y] => (x, y, x, y),
                [var left, var bottom, var right, var top] => (left, bottom, right, top),
                _ => throw new FormatException($"An anchor has 2 or 4 numbers, not \"{anchor}\""),
            };
        }
        // Heights count upwards, with 0 at the bottom and 1 at the top. The names must match
        // exactly, including case.
        return anchor switch
        {
            "fill" or "stretch" => (0f, 0f, 1f, 1f),
            "center" => (0.5f, 0.5f, 0.5f, 0.5f),
            "left" => (0f, 0.5f, 0f, 0.5f),
            "right" => (1f, 0.5f, 1f, 0.5f),
            "top" => (0.5f, 1f, 0.5f, 1f),
            "bottom" => (0.5f, 0f, 0.5f, 0f),
            "top-left" => (0f, 1f, 0f, 1f),
            "top-right" => (1f, 1f, 1f, 1f),
            "bottom-left" => (0f, 0f, 0f, 0f),
            "bottom-right" => (1f, 0f, 1f, 0f),
            "top-stretch" => (0f, 1f, 1f, 1f),
            "bottom-stretch" => (0f, 0f, 1f, 0f),
            "middle-stretch" => (0f, 0.5f, 1f, 0.5f),
            "left-stretch" => (0f, 0f, 0f, 1f),
            "right-stretch" => (1f, 0f, 1f, 1f),
            "center-stretch" => (0.5f, 0f, 0.5f, 1f),
            _ => throw new FormatException($"There is no anchor {anchor}"),
        };
    }
}
