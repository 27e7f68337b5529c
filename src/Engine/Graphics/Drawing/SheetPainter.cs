using SkiaSharp;

namespace Gridhold.Engine;

/// <summary>
/// Draws the canvases. Neighbours that stand still are drawn once into a picture, which then serves until one of them
/// changes; a pulsing button costs no more than itself. A page that fades is faded as one picture, so that nothing shines
/// through its panels.
/// </summary>
internal sealed class SheetPainter
{
    /// <summary>Fewer graphics than this are drawn faster than a picture of them, unless they lie over each other.</summary>
    private const int Many = 10;

    private const float Deep = 1.5f;

    private readonly List<Canvas> sheets = [];
    private readonly List<Still> stills = [];
    private readonly SKPaint paint = new();

    /// <summary>Covers the whole screen, so that drawing begins with it.</summary>
    private Graphic? ground;

    private (int Sheet, int Item) first;

    private SKSizeI size;
    private int session;
    private float density;
    private bool hasPainted;

    /// <summary>Collects what there is to draw.</summary>
    /// <returns>A number for how it looks: as long as it is the same, so is the picture.</returns>
    public ulong Gather()
    {
        Canvas.CollectSheets(sheets);
        (ground, first) = (null, default);
        for (int i = 0; i < sheets.Count; i++)
        {
            CanvasItems items = sheets[i].Items;
            items.Gather(sheets[i].Object);
            if (items.FindGround() is >= 0 and var item) (ground, first) = (items.Items[item].Graphic, (i, item));
        }
        ulong look = 0;
        for (int i = first.Sheet; i < sheets.Count; i++)
        {
            foreach (ref readonly CanvasItems.Item item in sheets[i].Items.Items[First(i)..])
            {
                item.Graphic.Stillness.Count(item.Look);
                if (item.Alpha > 0f) look = CanvasItems.Mix(CanvasItems.Mix(look, item.Look), BitConverter.SingleToUInt32Bits(item.Alpha));
            }
        }
        return look;
    }

    /// <summary>Draws what was gathered.</summary>
    public void Draw(SKCanvas canvas, int width, int height)
    {
        if (size != new SKSizeI(width, height) || session != Gpu.Session || density != Sprites.Density) Forget();
        (size, session, density, hasPainted) = (new SKSizeI(width, height), Gpu.Session, Sprites.Density, false);
        foreach (Still still in stills) still.IsUsed = false;
        for (int i = first.Sheet; i < sheets.Count; i++)
        {
            CanvasItems items = sheets[i].Items;
            // Without a graphics processor a picture of the screen takes as long as most pages.
            if (Gpu.Context is null) items.Draw(canvas, First(i), items.Items.Length);
            else Draw(canvas, items, First(i));
        }
        for (int i = stills.Count - 1; i >= 0; i--)
        {
            if (!stills[i].IsUsed) Drop(i);
        }
    }

    private int First(int sheet) => sheet == first.Sheet ? first.Item : 0;

    private void Draw(SKCanvas canvas, CanvasItems list, int from)
    {
        ReadOnlySpan<CanvasItems.Item> items = list.Items;
        for (int start = from, end; start < items.Length; start = end)
        {
            end = start + 1;
            if (items[start].Alpha <= 0f) continue;
            bool isStill = IsStill(items[start]);
            (ulong look, float alpha) = (items[start].Look, items[start].Alpha);
            for (; end < items.Length && IsStill(items[end]) == isStill && (!isStill || items[end].Alpha == alpha); end++)
            {
                look = CanvasItems.Mix(look, items[end].Look);
            }
            if (!isStill || !DrawStill(canvas, list, start, end, look)) list.Draw(canvas, start, end);
        }
    }

    private static bool IsStill(in CanvasItems.Item item) => item.Graphic.Stillness.IsReached(isFaded: item.Alpha < 1f);

    private Still? Find(ulong look)
    {
        foreach (Still still in stills)
        {
            if (still.Look == look) return still;
        }
        return null;
    }

    private bool DrawStill(SKCanvas canvas, CanvasItems list, int from, int to, ulong look)
    {
        Still? still = Find(look);
        if (still is null)
        {
            // One a frame, so that many changes at once don't make a hitch.
            if (hasPainted || (to - from < Many && list.Layers(from, to) < Deep)) return false;
            still = Paint(canvas, list, from, to, look);
        }
        still.IsUsed = true;
        canvas.Save();
        canvas.ResetMatrix();
        paint.Color = SKColors.White.WithAlpha((byte)(Math.Clamp(list.Items[from].Alpha, 0f, 1f) * 255f));
        // The ground needn't be mixed with what it hides.
        paint.BlendMode = list.Items[from].Graphic == ground ? SKBlendMode.Src : SKBlendMode.SrcOver;
        // Between the parts of a page there is often nothing but the battle.
        foreach (SKRectI part in still.Parts)
        {
            canvas.DrawImage(still.Picture, SKRectI.Create(part.Left - still.Place.Left, part.Top - still.Place.Top, part.Width, part.Height), part, SKSamplingOptions.Default, paint);
        }
        canvas.Restore();
        return true;
    }

    private Still Paint(SKCanvas canvas, CanvasItems list, int from, int to, ulong look)
    {
        hasPainted = true;
        var screen = new SKRectI(0, 0, size.Width, size.Height);
        List<SKRectI> parts = list.Areas(canvas.TotalMatrix, from, to);
        SKRectI place = SKRectI.Empty;
        for (int i = 0; i < parts.Count; i++)
        {
            parts[i] = SKRectI.Intersect(parts[i], screen);
            place = i == 0 ? parts[i] : SKRectI.Union(place, parts[i]);
        }
        using SKSurface surface = Gpu.CreateSurface(new SKImageInfo(Math.Max(1, place.Width), Math.Max(1, place.Height), SKColorType.Rgba8888, SKAlphaType.Premul));
        surface.Canvas.Clear();
        surface.Canvas.SetMatrix(SKMatrix.Concat(SKMatrix.CreateTranslation(-place.Left, -place.Top), canvas.TotalMatrix));
        list.Draw(surface.Canvas, from, to, withAlpha: false);
        var still = new Still(look, surface.Snapshot(), place, parts);
        stills.Add(still);
        return still;
    }

    private void Forget()
    {
        for (int i = stills.Count - 1; i >= 0; i--) Drop(i);
    }

    private void Drop(int index)
    {
        stills[index].Picture.Dispose();
        stills.RemoveAt(index);
    }

    private sealed class Still(ulong look, SKImage picture, SKRectI place, List<SKRectI> parts)
    {
        public ulong Look { get; } = look;

        public SKImage Picture { get; } = picture;

        public SKRectI Place { get; } = place;

        public List<SKRectI> Parts { get; } = parts;

        public bool IsUsed { get; set; }
    }
}
