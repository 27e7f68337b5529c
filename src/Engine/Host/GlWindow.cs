/*
 * Opens an SDL window with an OpenGL context and lets Skia draw into it. A caller starts with Open
 * for a visible window or OpenUnseen for a hidden one; both start SDL's video part before the
 * private constructor builds window, context and Skia context in that order. Each frame is drawn
 * on Surface, which follows the window's size, and then shown by Present. Dispose takes everything
 * down in reverse.
 */
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Gridhold.Engine;

/// <summary>A window of the system with an OpenGL context to draw in. It may also be one that nobody sees.</summary>
internal sealed unsafe class GlWindow : IDisposable
{
    private const uint Rgba8 = 0x8058;

    private readonly SDL_GLContextState* gl;
    private readonly GRGlInterface functions;
    private readonly GRContext context;
    private GRBackendRenderTarget? target;
    private SKSurface? surface;

    private GlWindow(string title, int width, int height, SDL_WindowFlags flags)
    {
        // SDL reads these attributes when it creates the window and its context, so they have to
        // be set before both. The 8 stencil bits match those declared for the render target in
        // Surface.
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_STENCIL_SIZE, 8);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_DOUBLEBUFFER, 1);
        Window = SDL_CreateWindow(title, width, height, flags | SDL_WindowFlags.SDL_WINDOW_OPENGL);
        if (Window is null) throw new NoDisplayException($"No window: {SDL_GetError()}");
        gl = SDL_GL_CreateContext(Window);
        if (gl is null) throw new NoDisplayException($"No OpenGL: {SDL_GetError()}");
        // With a display only the first way finds the functions, without one only the second.
        functions = GRGlInterface.Create() ?? GRGlInterface.Create(static name => SDL_GL_GetProcAddress(name))
            ?? throw new NoDisplayException("OpenGL lacks what drawing needs");
        context = GRContext.CreateGl(functions) ?? throw new NoDisplayException("OpenGL can't be drawn with");
        Gpu.Open(context);
    }

    public SDL_Window* Window { get; }

    /// <summary>In real pixels.</summary>
    public SKSizeI Size
    {
        get
        {
            int width, height;
            SDL_GetWindowSizeInPixels(Window, &width, &height);
            return new SKSizeI(width, height);
        }
    }

    /// <summary>The window's own picture at its present size.</summary>
    public SKSurface Surface
    {
        get
        {
            SKSizeI size = Size;
            // The wrapper is kept between frames and rebuilt only when the pixel size differs, so
            // a caller should ask for it anew each frame instead of holding it across a resize.
            if (surface is not null && target!.Width == size.Width && target.Height == size.Height) return surface;
            surface?.Dispose();
            target?.Dispose();
            // Framebuffer 0 is the window's own, with no multisampling. OpenGL counts its rows
            // from below, hence the bottom-left origin.
            target = new GRBackendRenderTarget(size.Width, size.Height, 0, 8, new GRGlFramebufferInfo(0, Rgba8));
            return surface = SKSurface.Create(context, target, GRSurfaceOrigin.BottomLeft, SKColorType.Rgba8888)
                ?? throw new NoDisplayException("The window can't be drawn in");
        }
    }

    /// <exception cref="NoDisplayException">The machine offers no window or no OpenGL.</exception>
    public static GlWindow Open(string title, int width, int height)
    {
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO)) throw new NoDisplayException($"No display: {SDL_GetError()}");
        // Frame and title need some room too.
        SDL_Rect usable;
        // Shrinks only a window that is too tall, keeping its proportions: 1080 x 1920 on 1000
        // usable rows becomes 517 x 920. If the bounds can't be read, the wanted size stays.
        if (SDL_GetDisplayUsableBounds(SDL_GetPrimaryDisplay(), &usable) && height > usable.h * 0.92f)
        {
            (width, height) = ((int)(width * usable.h * 0.92f / height), (int)(usable.h * 0.92f));
        }
        return new GlWindow(title, width, height, SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY);
    }

    /// <summary>Opens a context without a display, or none if the machine has no OpenGL at all.</summary>
    public static GlWindow? OpenUnseen()
    {
        // SDL chooses its video driver during SDL_Init, so the hint must come first.
        SDL_SetHint(SDL_HINT_VIDEO_DRIVER, "offscreen"u8);
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO)) return null;
        try
        {
            return new GlWindow("", 64, 64, SDL_WindowFlags.SDL_WINDOW_HIDDEN);
        }
        catch (NoDisplayException exception)
        {
            Log.Info($"Drawing without a graphics processor: {exception.Message}");
            return null;
        }
    }

    public void SetIcon(Sprite sprite)
    {
        var info = new SKImageInfo(64, 64, SKColorType.Rgba8888, SKAlphaType.Premul);
        using SKSurface drawing = Gpu.CreateSurface(info);
        drawing.Canvas.Clear();
        drawing.Canvas.DrawImage(sprite.Image, sprite.Source, info.Rect, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        // Skia draws with premultiplied alpha, while SDL expects straight alpha; ReadPixels
        // converts on the way.
        using var pixels = new SKBitmap(info.WithAlphaType(SKAlphaType.Unpremul));
        if (!drawing.ReadPixels(pixels.Info, pixels.GetPixels(), pixels.RowBytes, 0, 0)) return;
        // The SDL surface only borrows the bitmap's memory, so it is destroyed before the bitmap
        // is disposed at the end of the method.
        SDL_Surface* icon = SDL_CreateSurfaceFrom(info.Width, info.Height, SDL_PIXELFORMAT_RGBA32, pixels.GetPixels(), pixels.RowBytes);
        SDL_SetWindowIcon(Window, icon);
        SDL_DestroySurface(icon);
    }

    /// <summary>Shows what was drawn.</summary>
    public void Present()
    {
        // Skia holds back its drawing commands; without the flush the swap could show an
        // unfinished frame.
        context.Flush();
        SDL_GL_SwapWindow(Window);
    }

    public void Dispose()
    {
        // Skia's objects release their OpenGL resources here, so they go while the context still
        // exists.
        surface?.Dispose();
        target?.Dispose();
        Gpu.Close();
        context.Dispose();
        functions.Dispose();
        SDL_GL_DestroyContext(gl);
        SDL_DestroyWindow(Window);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO);
    }
}
