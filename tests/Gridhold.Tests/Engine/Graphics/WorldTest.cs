/*
 * Gives drawing tests a small off-screen surface, a camera, a renderer and helpers to make and
 * show sprites. A test makes a sprite with Square or its own content, places it with Show, and
 * reads the result with ColorAt. Surface, camera background and scale are fixed here, and
 * ColorAt's arithmetic relies on them.
 */
using SkiaSharp;

namespace Gridhold.Tests;

/// <summary>Draws a world by CPU. The camera shows 10.8 x 19.2 units around 0,0 at 10 pixels each.</summary>
public abstract class WorldTest : ContentTest
{
    private readonly SKSurface surface = SKSurface.Create(new SKImageInfo(108, 192, SKColorType.Rgba8888, SKAlphaType.Premul));

    protected WorldTest()
    {
        // The orthographic size is half the height: 2 * 9.6 units fill 192 pixels, so one unit is
        // 10 pixels.
        Camera = new SceneObject("camera").AddComponent<Camera>();
        (Camera.OrthographicSize, Camera.Background) = (9.6f, Rgba.Black);
    }

    protected Camera Camera { get; }

    protected Renderer Renderer { get; } = new();

    /// <summary>One unit square in one colour.</summary>
    protected static Sprite Square(string color = "#FFFFFF")
    {
        using SKSurface square = SKSurface.Create(new SKImageInfo(10, 10, SKColorType.Rgba8888, SKAlphaType.Premul));
        square.Canvas.Clear(SKColor.Parse(color));
        // The snapshot keeps the pixels after the surface is disposed. Ten pixels at 10 per unit
        // make the one unit.
        return new Sprite(color, square.Snapshot()) { PixelsPerUnit = 10f, IsSeamless = true };
    }

    protected static SpriteRenderer Show(Sprite sprite, float x, float y, SceneObject? parent = null)
    {
        var renderer = new SceneObject(sprite.Name, parent) { Position = new Vector2(x, y) }.AddComponent<SpriteRenderer>();
        renderer.Sprite = sprite;
        return renderer;
    }

    protected void Draw() => Renderer.Draw(surface, 108, 192);

    /// <summary>The colour at a place of the world, as "#RRGGBB". Draws first.</summary>
    protected string ColorAt(float x, float y)
    {
        Draw();
        using SKImage picture = surface.Snapshot();
        using SKPixmap pixels = picture.PeekPixels();
        // World 0,0 is pixel 54,96, and pixel rows grow downwards, so y is subtracted. For
        // example, 3,1 reads pixel 84,86. The camera's position is not taken into account, and a
        // place outside the view has no pixel to read.
        SKColor color = pixels.GetPixelColor((int)(54 + (x * 10)), (int)(96 - (y * 10)));
        return $"#{color.Red:X2}{color.Green:X2}{color.Blue:X2}";
    }

    public override void Dispose()
    {
        base.Dispose();
        surface.Dispose();
        GC.SuppressFinalize(this);
    }
}
