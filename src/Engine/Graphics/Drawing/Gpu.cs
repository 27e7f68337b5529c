using SkiaSharp;

namespace Gridhold.Engine;

/// <summary>The graphics processor in use. Without one everything is drawn by the CPU: slow, yet the same everywhere.</summary>
internal static class Gpu
{
    public static GRContext? Context { get; private set; }

    /// <summary>Changes with each context, because pictures given to one are lost with it.</summary>
    public static int Session { get; private set; }

    public static void Open(GRContext context)
    {
        // All textures must fit, or each frame sends them again.
        context.SetResourceCacheLimit(512L << 20);
        Context = context;
        Session++;
    }

    public static SKSurface CreateSurface(SKImageInfo info) =>
        (Context is null ? SKSurface.Create(info) : SKSurface.Create(Context, true, info))
        ?? throw new InvalidOperationException($"No surface of {info.Width} x {info.Height} pixels");

    public static void Close()
    {
        Context = null;
        Session++;
    }
}
