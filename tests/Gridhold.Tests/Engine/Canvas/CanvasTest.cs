using SkiaSharp;

namespace Gridhold.Tests;

/// <summary>A screen with one canvas, somebody who plays on it, and a picture of it.</summary>
public abstract class CanvasTest : GameTest
{
    protected CanvasTest()
    {
        Root = new SceneObject("root");
        Sheet = Root.AddComponent<Canvas>();
        Player = new Player(Loop);
    }

    protected SceneObject Root { get; }

    protected Canvas Sheet { get; }

    protected Player Player { get; }

    /// <summary>An object whose lower left corner and size are given in pixels of the screen.</summary>
    protected SceneObject Box(string name, float x, float y, float width, float height, SceneObject? parent = null)
    {
        var box = new SceneObject(name, parent ?? Root);
        RectLayout rect = box.AddRect();
        rect.Size = new Vector2(width, height);
        box.Position = new Vector2(x + (width / 2f), y + (height / 2f));
        return box;
    }

    protected T Box<T>(string name, float x, float y, float width, float height, SceneObject? parent = null) where T : Component, new() =>
        Box(name, x, y, width, height, parent).AddComponent<T>();

    protected Button MakeButton(string name, float x, float y, float width = 200f, float height = 100f, SceneObject? parent = null)
    {
        SceneObject box = Box(name, x, y, width, height, parent);
        box.AddComponent<Image>();
        return box.AddComponent<Button>();
    }

    /// <summary>Draws the canvas at half size.</summary>
    protected SKBitmap Picture()
    {
        var bitmap = new SKBitmap(Screen.Width / 2, Screen.Height / 2);
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.Black);
        canvas.Scale(0.5f);
        Sheet.Draw(canvas);
        return bitmap;
    }

    protected static SKColor ColorAt(SKBitmap picture, float x, float y) =>
        picture.GetPixel((int)(x / 2f), (int)((Screen.Height - y) / 2f));
}
