using SkiaSharp;

namespace Gridhold.Engine;

/// <summary>
/// Draws many renderers that never move as one picture of what the camera sees. It is painted anew when the view leaves
/// it, and covers what lies below; while the camera zooms, the renderers are drawn themselves.
/// </summary>
public sealed class StillPicture : WorldRenderer, IDisposable
{
    /// <summary>Pixels around the view, so that a trembling camera stays within.</summary>
    private const int Margin = 48;

    private readonly List<WorldRenderer> pieces = [];
    private readonly SpriteBatch painter = new();

    // A split screen has two views of the world.
    private readonly Still[] stills = [new(), new()];
    private float lastScale;
    private Bounds bounds;

    public override Bounds Bounds => bounds;

    /// <summary>Takes over renderers in the order in which they are to be drawn. They are switched off.</summary>
    public void Take(IEnumerable<WorldRenderer> renderers)
    {
        Release();
        pieces.AddRange(renderers);
        if (pieces.Count == 0) return;
        bounds = pieces[0].Bounds;
        foreach (WorldRenderer piece in pieces)
        {
            bounds = bounds.Include(piece.Bounds.Min).Include(piece.Bounds.Max);
            piece.Enabled = false;
        }
    }

    /// <summary>Shows nothing any more.</summary>
    public void Release()
    {
        pieces.Clear();
        bounds = default;
        Dispose();
    }

    public void Dispose()
    {
        foreach (Still still in stills) still.Forget();
    }

    protected internal override void OnDestroy() => Release();

    internal override void Draw(SpriteBatch batch, in Matrix3x2 view)
    {
        if (pieces.Count == 0 || !Matrix3x2.Invert(view, out Matrix3x2 toWorld)) return;
        Bounds seen = new Bounds(Vector2.Zero, Screen.Size).Transform(toWorld);
        float scale = Scale(view) * batch.PixelScale;
        Still? still = Array.Find(stills, still => still.Shows(seen, scale));
        if (still is null && scale == lastScale)
        {
            still = stills[0].LastUse <= stills[1].LastUse ? stills[0] : stills[1];
            still.Place(this, seen, scale);
        }
        lastScale = scale;
        if (still is null)
        {
            DrawPieces(batch, view, seen);
            return;
        }
        still.LastUse = GameTime.Frame;
        batch.DrawPixels(still.Picture!, Vector2.Transform(new Vector2(still.Area.Min.X, still.Area.Max.Y), view));
    }

    private void DrawPieces(SpriteBatch batch, in Matrix3x2 view, Bounds seen)
    {
        foreach (WorldRenderer piece in pieces)
        {
            if (!piece.IsDestroyed && seen.Overlaps(piece.Bounds)) piece.Draw(batch, view);
        }
    }

    private SKImage Paint(Bounds area, SKSizeI size)
    {
        using SKSurface surface = Gpu.CreateSurface(new SKImageInfo(size.Width, size.Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        surface.Canvas.Clear();
        float scale = size.Width / (area.Max.X - area.Min.X);
        painter.Begin(surface.Canvas);
        DrawPieces(painter, new Matrix3x2(scale, 0f, 0f, -scale, -area.Min.X * scale, area.Max.Y * scale), area);
        painter.Flush();
        return surface.Snapshot();
    }

    /// <summary>A picture of a part of the world.</summary>
    private sealed class Still
    {
        private float scale;

        public Texture? Picture { get; private set; }

        public Bounds Area { get; private set; }

        public long LastUse { get; set; }

        public bool Shows(Bounds seen, float wanted) => Picture is not null && scale == wanted
            && Area.Min.X <= seen.Min.X && Area.Min.Y <= seen.Min.Y && Area.Max.X >= seen.Max.X && Area.Max.Y >= seen.Max.Y;

        public void Place(StillPicture owner, Bounds seen, float wanted)
        {
            Forget();
            scale = wanted;
            // Pixels of the picture fall on pixels of the screen.
            Vector2 pixels = (seen.Max - seen.Min) * scale;
            var size = new SKSizeI((int)MathF.Ceiling(pixels.X) + (2 * Margin), (int)MathF.Ceiling(pixels.Y) + (2 * Margin));
            var corner = new Vector2(seen.Min.X - (Margin / scale), seen.Max.Y + (Margin / scale));
            Bounds area = Area = new Bounds(corner with { Y = corner.Y - (size.Height / scale) }, corner with { X = corner.X + (size.Width / scale) });
            Picture = new Texture(() => owner.Paint(area, size));
        }

        public void Forget()
        {
            Picture?.Dispose();
            Picture = null;
        }
    }
}
