namespace Gridhold.Engine;

/// <summary>Turns a line of points into a band of triangles. One is reused for all lines.</summary>
internal sealed class Ribbon
{
    /// <summary>Width of the soft edge that plain bands get, in canvas units.</summary>
    private const float Feather = 1.25f;

    private readonly List<Cut> cuts = [];

    public static Ribbon Shared { get; } = new();

    public void Clear() => cuts.Clear();

    /// <summary>Adds a point in canvas coordinates.</summary>
    /// <param name="point">Where the middle of the band runs.</param>
    /// <param name="width">In canvas units.</param>
    /// <param name="distance">How many repeats of the texture lie before it.</param>
    /// <param name="color">The band's colour here.</param>
    public void Add(Vector2 point, float width, float distance, Rgba color)
    {
        // Points on top of each other have no direction.
        if (cuts.Count > 0 && Vector2.DistanceSquared(cuts[^1].Point, point) < 0.01f) return;
        cuts.Add(new Cut(point, Vector2.Zero, width / 2f, distance, color));
    }

    public void Draw(SpriteBatch batch, Sprite? texture, bool loop, Vector2 look)
    {
        if (cuts.Count < 2) return;
        if (loop) cuts.Add(cuts[0] with { Distance = cuts[^1].Distance + (cuts[1].Distance - cuts[0].Distance) });
        for (int i = 0; i < cuts.Count; i++) cuts[i] = cuts[i] with { Side = Side(i, loop) };
        if (texture is null) DrawPlain(batch, look);
        else DrawTextured(batch, texture, look);
    }

    /// <summary>Across the band, stretched at bends so that its width stays the same.</summary>
    private Vector2 Side(int i, bool loop)
    {
        int last = cuts.Count - 1;
        Vector2 before = i > 0 ? cuts[i].Point - cuts[i - 1].Point : loop ? cuts[0].Point - cuts[last - 1].Point : Vector2.Zero;
        Vector2 after = i < last ? cuts[i + 1].Point - cuts[i].Point : loop ? cuts[1].Point - cuts[0].Point : Vector2.Zero;
        if (before == Vector2.Zero) before = after;
        if (after == Vector2.Zero) after = before;
        (before, after) = (Vector2.Normalize(before), Vector2.Normalize(after));
        Vector2 along = before + after;
        if (along.LengthSquared() < 1e-4f) along = after;
        along = Vector2.Normalize(along);
        return new Vector2(-along.Y, along.X) / MathF.Max(Vector2.Dot(along, after), 0.5f);
    }

    private void DrawPlain(SpriteBatch batch, Vector2 look)
    {
        int first = batch.Reserve(null, cuts.Count * 4, (cuts.Count - 1) * 18);
        Vector2 texel = Texture.Plain + look;
        for (int i = 0; i < cuts.Count; i++)
        {
            Cut cut = cuts[i];
            // A band thinner than its soft edge gets paler instead.
            float inner = MathF.Max(cut.Half - (Feather / 2f), 0f);
            Rgba color = cut.Color.WithAlpha(cut.Color.A * MathF.Min(1f, cut.Half * 2f / Feather));
            uint full = color.Packed;
            uint clear = color.WithAlpha(0f).Packed;
            batch.Point(cut.Point - (cut.Side * (inner + Feather)), texel, clear);
            batch.Point(cut.Point - (cut.Side * inner), texel, full);
            batch.Point(cut.Point + (cut.Side * inner), texel, full);
            batch.Point(cut.Point + (cut.Side * (inner + Feather)), texel, clear);
            if (i == 0) continue;
            int row = first + ((i - 1) * 4);
            for (int band = 0; band < 3; band++) batch.Fan(row + band, 4);
        }
    }

    private void DrawTextured(SpriteBatch batch, Sprite texture, Vector2 look)
    {
        // A picture among others can't repeat by itself: the band is cut where a repeat ends.
        for (int i = 1; i < cuts.Count; i++)
        {
            (Cut from, Cut to) = (cuts[i - 1], cuts[i]);
            float span = to.Distance - from.Distance;
            for (float at = from.Distance; at < to.Distance - 1e-4f;)
            {
                float tile = MathF.Floor(at + 1e-4f);
                float end = MathF.Min(tile + 1f, to.Distance);
                int first = batch.Reserve(texture.Texture, 4, 6);
                Across(batch, texture, Cut.Between(from, to, (at - from.Distance) / span), at - tile, look);
                Across(batch, texture, Cut.Between(from, to, (end - from.Distance) / span), end - tile, look);
                batch.Fan(first, 2);
                at = end;
            }
        }
    }

    private static void Across(SpriteBatch batch, Sprite texture, in Cut cut, float along, Vector2 look)
    {
        float u = float.Lerp(texture.Source.Left, texture.Source.Right, Math.Clamp(along, 0f, 1f));
        uint color = cut.Color.Packed;
        batch.Point(cut.Point - (cut.Side * cut.Half), new Vector2(u, texture.Source.Bottom) + look, color);
        batch.Point(cut.Point + (cut.Side * cut.Half), new Vector2(u, texture.Source.Top) + look, color);
    }

    private readonly record struct Cut(Vector2 Point, Vector2 Side, float Half, float Distance, Rgba Color)
    {
        public static Cut Between(in Cut from, in Cut to, float share) => new(
            Vector2.Lerp(from.Point, to.Point, share),
            Vector2.Lerp(from.Side, to.Side, share),
            float.Lerp(from.Half, to.Half, share),
            0f,
            Rgba.Lerp(from.Color, to.Color, share));
    }
}
