using SkiaSharp;

namespace Gridhold.Engine;

/// <summary>A picture that cameras draw into and everything that shows sprites can show.</summary>
public sealed class RenderTexture : Sprite, IDisposable
{
    private readonly SKImageInfo info;
    private SKSurface? surface;
    private int session;

    public RenderTexture(string name, int width, int height)
        : base(name, new Vector2(width, height))
    {
        info = new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul);
        Place(new Texture(() => Surface().Snapshot()), info.Rect, info.Rect);
    }

    public void Dispose()
    {
        Texture!.Dispose();
        surface?.Dispose();
        surface = null;
    }

    /// <summary>Starts a new picture.</summary>
    internal SKCanvas Begin()
    {
        // A picture still in use would be copied before the first stroke.
        Texture!.Dispose();
        SKCanvas canvas = Surface().Canvas;
        canvas.Clear();
        return canvas;
    }

    private SKSurface Surface()
    {
        if (surface is not null && session == Gpu.Session) return surface;
        surface?.Dispose();
        session = Gpu.Session;
        return surface = Gpu.CreateSurface(info);
    }
}
