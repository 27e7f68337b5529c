using SkiaSharp;

namespace Gridhold.Engine;

/// <summary>
/// Draws the canvases. Neighbours that stand still are drawn once into a picture, which then serves until one of them
/// changes.
/// </summary>
internal sealed class SheetPainter
{
    /// <summary>Unchanged frames after which a canvas counts as still.</summary>
    private const int Patience = 3;

    /// <summary>Fewer graphics than this are drawn faster than a picture of the whole screen.</summary>
    private const int Worthwhile = 12;

    private readonly List<Canvas> sheets = [];
    private readonly List<Still> stills = [];
    private SKSizeI size;

    public void Draw(SKCanvas canvas, int width, int height)
    {
        Canvas.CollectSheets(sheets);
        if (Gpu.Context is null)
        {
            foreach (Canvas sheet in sheets) sheet.Draw(canvas);
            return;
        }
        if (size != new SKSizeI(width, height)) Forget();
        size = new SKSizeI(width, height);

        foreach (Canvas sheet in sheets) sheet.StillFrames = sheet.IsDirty ? 0 : sheet.StillFrames + 1;
        foreach (Still still in stills) still.IsUsed = false;
        for (int i = 0; i < sheets.Count;)
        {
            int end = i;
            int graphics = 0;
            for (; end < sheets.Count && sheets[end].StillFrames >= Patience; end++) graphics += sheets[end].Items.Items.Length;
            if (graphics >= Worthwhile) DrawStill(canvas, i, end);
            else if (end > i) DrawEach(canvas, i, end);
            else DrawEach(canvas, i, ++end);
            i = end;
        }
        DropUnused();
    }

    private void DrawEach(SKCanvas canvas, int from, int to)
    {
        for (int i = from; i < to; i++) sheets[i].Draw(canvas);
    }

    private void DrawStill(SKCanvas canvas, int from, int to)
    {
        Still still = Find(from, to) ?? Paint(canvas, from, to);
        still.IsUsed = true;
        SKMatrix screen = canvas.TotalMatrix;
        canvas.ResetMatrix();
        still.Surface.Draw(canvas, 0f, 0f, null);
        canvas.SetMatrix(screen);
    }

    private Still? Find(int from, int to)
    {
        foreach (Still still in stills)
        {
            if (still.IsUsed || still.Sheets.Count != to - from) continue;
            int same = 0;
            while (same < to - from && still.Sheets[same] == sheets[from + same]) same++;
            if (same == to - from) return still;
        }
        return null;
    }

    private Still Paint(SKCanvas canvas, int from, int to)
    {
        var still = new Still(Gpu.CreateSurface(new SKImageInfo(size.Width, size.Height, SKColorType.Rgba8888, SKAlphaType.Premul)));
        SKCanvas picture = still.Surface.Canvas;
        picture.Clear();
        picture.SetMatrix(canvas.TotalMatrix);
        for (int i = from; i < to; i++)
        {
            sheets[i].Draw(picture);
            still.Sheets.Add(sheets[i]);
        }
        stills.Add(still);
        return still;
    }

    /// <summary>A picture that missed a frame may be outdated by the next.</summary>
    private void DropUnused()
    {
        for (int i = stills.Count - 1; i >= 0; i--)
        {
            if (stills[i].IsUsed) continue;
            stills[i].Surface.Dispose();
            stills.RemoveAt(i);
        }
    }

    private void Forget()
    {
        foreach (Still still in stills) still.IsUsed = false;
        DropUnused();
    }

    private sealed class Still(SKSurface surface)
    {
        public SKSurface Surface { get; } = surface;

        public List<Canvas> Sheets { get; } = [];

        public bool IsUsed { get; set; }
    }
}
