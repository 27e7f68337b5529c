using SkiaSharp;

namespace Gridhold.Engine;

/// <summary>Draws the current scene: the world through its cameras, then the canvases over it.</summary>
public sealed class Renderer
{
    /// <summary>So many seconds after the last touch, what still moves on a page only adorns it.</summary>
    private const double TouchRest = 3;

    private static (string Path, int Scale)? capture;

    private readonly WorldPainter world = new();
    private readonly SheetPainter sheets = new();
    private ulong? lastLook;
    private long lastFrame;

    /// <summary>The colour around the virtual screen where the window has another shape.</summary>
    public Rgba Surround { get; set; } = Rgba.Parse("#07060F");

    /// <summary>Whether a camera shows the world on the screen. Something always moves there.</summary>
    public static bool ShowsWorld => Camera.Main is { CullingMask: not 0 };

    /// <summary>Triangle batches of the last frame.</summary>
    public int Batches => world.Batches;

    /// <summary>Saves the next frame as PNG, drawn so many times as large.</summary>
    public static void Capture(string path, int scale = 1) => capture = (path, scale);

    /// <summary>Where the virtual screen lies on a surface of this many pixels.</summary>
    public static SKRect Fit(int width, int height)
    {
        float scale = Math.Min(width / (float)Screen.Width, height / (float)Screen.Height);
        Vector2 size = Screen.Size * scale;
        return SKRect.Create(MathF.Round((width - size.X) / 2f), MathF.Round((height - size.Y) / 2f), size.X, size.Y);
    }

    /// <summary>The <see cref="Sprites.Density"/> that is sharp on a surface, yet no more than it can show.</summary>
    public static float DensityFor(int width, int height)
    {
        float scale = Fit(width, height).Width / Screen.Width;
        ReadOnlySpan<float> steps = [0.5f, 0.75f, 1f, 1.5f];
        foreach (float step in steps)
        {
            if (scale <= step * 1.1f) return step;
        }
        return 2f;
    }

    /// <summary>
    /// Draws one frame with the virtual screen fitted into the surface. One in plain memory is drawn by the CPU, for
    /// pictures that are the same on every machine.
    /// </summary>
    public void Draw(SKSurface surface, int width, int height)
    {
        Forget();
        DrawChanges(surface, width, height);
    }

    /// <summary>Nothing is known of what the screen shows.</summary>
    public void Forget() => lastLook = null;

    /// <summary>
    /// The same, unless the frame would look like the last one. Pages that nobody touches are drawn at half the pace. Says
    /// whether it was drawn.
    /// </summary>
    public bool DrawChanges(SKSurface surface, int width, int height)
    {
        ulong look = Gather(width, height);
        bool isLeisurely = Pointer.Rest > TouchRest && !ShowsWorld && GameTime.Frame - lastFrame < 2;
        if (lastLook is not null && capture is null && (look == lastLook || isLeisurely)) return false;
        (lastLook, lastFrame) = (look, GameTime.Frame);
        DrawGathered(surface, width, height);
        if (capture is not { } wanted) return true;
        capture = null;
        if (wanted.Scale > 1) SaveLarge(wanted.Path, width * wanted.Scale, height * wanted.Scale);
        else Save(surface, wanted.Path);
        return true;
    }

    private void SaveLarge(string path, int width, int height)
    {
        using SKSurface surface = Gpu.CreateSurface(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        Draw(surface, width, height);
        Save(surface, path);
        Forget();
    }

    private ulong Gather(int width, int height)
    {
        ulong look = CanvasItems.Mix(sheets.Gather(), ((ulong)(uint)width << 32) | (uint)height);
        look = CanvasItems.Mix(look, BitConverter.SingleToUInt32Bits(Sprites.Density));
        return ShowsWorld ? CanvasItems.Mix(look, (ulong)GameTime.Frame) : look;
    }

    private void DrawGathered(SKSurface surface, int width, int height)
    {
        GRContext? gpu = surface.Context is null ? Gpu.Context : null;
        if (gpu is not null) Gpu.Close();
        try
        {
            DrawFrame(surface, width, height);
        }
        finally
        {
            if (gpu is not null) Gpu.Open(gpu);
        }
    }

    /// <summary>Writes what a surface shows as PNG.</summary>
    private static void Save(SKSurface surface, string path)
    {
        using SKImage picture = surface.Snapshot();
        using SKData file = picture.Encode(SKEncodedImageFormat.Png, 100);
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        using FileStream stream = File.Create(path);
        file.SaveTo(stream);
    }

    private void DrawFrame(SKSurface surface, int width, int height)
    {
        Texture.BeginFrame();
        Scene scene = Scene.Current;
        SKCanvas canvas = surface.Canvas;
        SKRect area = Fit(width, height);
        world.DrawTargets(scene);
        int saved = canvas.Save();
        canvas.Clear(Surround.ToSkia());
        canvas.ClipRect(area);
        canvas.Translate(area.Left, area.Top);
        canvas.Scale(area.Width / Screen.Width);
        world.Draw(scene, canvas);
        sheets.Draw(canvas, width, height);
        canvas.RestoreToCount(saved);
    }
}
