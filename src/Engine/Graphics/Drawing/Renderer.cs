using SkiaSharp;

namespace Gridhold.Engine;

/// <summary>Draws the scene: the world through its cameras, then the screen layers over it.</summary>
public sealed class Renderer
{
    /// <summary>The renderer of the running host.</summary>
    public static Renderer? Current { get; private set; }

    /// <summary>Saves the next picture of the screen as PNG.</summary>
    public static void Capture(string path) { }

    /// <summary>Draws one frame. The canvas's own size counts, the virtual screen is fitted into it.</summary>
    public void Draw(SKCanvas canvas, int width, int height) => Current = this;
}
