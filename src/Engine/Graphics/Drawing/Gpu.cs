using SkiaSharp;

namespace Gridhold.Engine;

/// <summary>The graphics processor in use. Without one everything is drawn by the CPU: slow, yet the same everywhere.</summary>
internal static class Gpu
{
    private static GRContext? last;
    private static int lastSession;

    public static GRContext? Context { get; private set; }

    /// <summary>A number for each context, as pictures given to one are of no use to others; 0 for the CPU.</summary>
    public static int Session => Context is null ? 0 : lastSession;

    public static void Open(GRContext context)
    {
        if (context != last)
        {
            // All textures must fit, or each frame sends them again.
            context.SetResourceCacheLimit(512L << 20);
            lastSession++;
        }
        Context = last = context;
    }

    public static SKSurface CreateSurface(SKImageInfo info) =>
        (Context is null ? SKSurface.Create(info) : SKSurface.Create(Context, true, info))
        ?? throw new InvalidOperationException($"No surface of {info.Width} x {info.Height} pixels");

    public static void Close() => Context = null;
}
