namespace Gridhold;

/// <summary>Where the bricks of the shop row lie, and how large they are shown.</summary>
public static class ShopRow
{
    private const int SideMargin = 50;
    private const float Gap = 24f;

    /// <summary>Small bricks are shown larger than long ones, so that each can be seen and grasped.</summary>
    private const float LargestScale = 0.9f;
    private const float SmallestScale = 0.62f;
    private const float RoomAcross = 200f;
    private const float RoomUp = 250f;

    /// <summary>Spreads the bricks evenly over the screen's width, by their own widths where they would touch.</summary>
    public static (float X, float Scale)[] Lay(IReadOnlyList<GearShape> shapes, int screenWidth)
    {
        float[] widths = [.. shapes.Select(static shape => GetSize(shape).X * GetScale(shape))];
        float[] places = [.. shapes.Select((_, i) => (float)GetSlotX(i, shapes.Count, screenWidth))];
        float shrink = 1f;
        float all = widths.Sum();
        if (Enumerable.Range(1, Math.Max(0, shapes.Count - 1)).Any(i => places[i] - places[i - 1] < ((widths[i] + widths[i - 1]) / 2f) + Gap))
        {
            float room = screenWidth - SideMargin;
            shrink = Math.Min(1f, (room - (Gap * (shapes.Count - 1))) / all);
            float gap = Math.Max(Gap, (room - (all * shrink)) / (shapes.Count + 1));
            float left = -((all * shrink) + (gap * (shapes.Count - 1))) / 2f;
            for (int i = 0; i < places.Length; i++)
            {
                places[i] = left + (widths[i] * shrink / 2f);
                left += (widths[i] * shrink) + gap;
            }
        }
        return [.. shapes.Select((shape, i) => (places[i], GetScale(shape) * shrink))];
    }

    public static int GetSlotX(int index, int count, int screenWidth)
    {
        int width = screenWidth - SideMargin;
        return (width / (count + 1) * (index + 1)) - (width / 2);
    }

    public static float GetScale(GearShape shape)
    {
        Vector2 size = GetSize(shape);
        return Math.Clamp(Math.Min(RoomAcross / size.X, RoomUp / size.Y), SmallestScale, LargestScale);
    }

    /// <summary>In the hand, where a cell is as large as on the board.</summary>
    private static Vector2 GetSize(GearShape shape)
    {
        (Vector2 min, Vector2 max) = (Vector2.Zero, Vector2.Zero);
        foreach ((int dx, int dy) in GearShapes.Cells(shape)) (min, max) = (Vector2.Min(min, new(dx, dy)), Vector2.Max(max, new(dx, dy)));
        return (max - min + Vector2.One) * BattleBrickObjectUI.CellSize;
    }
}
