/*
 * Gathers names and paths of finished pictures and draws them as a captioned grid into one PNG.
 * Add only notes the path and Save reads the files, so they must still be there when Save is
 * called.
 */
using SkiaSharp;

namespace Gridhold.Workshop;

/// <summary>Many pictures on one page, each with its name.</summary>
public sealed class ContactSheet(int screenHeight)
{
    private const int Width = 270;
    private const int Gap = 14;
    private const int Caption = 26;
    private readonly List<(string Name, string Path)> pictures = [];
    /// <summary>
    /// Keeps the shape of the screen: 1080 by 2400 becomes 270 by 600.
    /// </summary>
    private readonly int height = Width * screenHeight / Screen.Width;

    public int Count => pictures.Count;

    public void Add(string name, string path) => pictures.Add((name, path));

    public void Save(string path)
    {
        // The factor makes the grid wider in count than it is high: 20 pictures give the root of
        // 36, so 6 columns and 4 rows. At least one column is kept, since the next line divides by
        // it even when there are no pictures.
        int columns = Math.Clamp((int)Math.Ceiling(Math.Sqrt(pictures.Count * 1.8)), 1, 14);
        int rows = Math.Max(1, (pictures.Count + columns - 1) / columns);
        using var surface = SKSurface.Create(new SKImageInfo((columns * (Width + Gap)) + Gap, (rows * (height + Caption + Gap)) + Gap));
        using var font = new SKFont(SKTypeface.Default, 17);
        using var paint = new SKPaint { Color = SKColors.White, IsAntialias = true };
        SKCanvas canvas = surface.Canvas;
        canvas.Clear(new SKColor(0xFF202028));
        for (int i = 0; i < pictures.Count; i++)
        {
            float x = Gap + (i % columns * (Width + Gap));
            float y = Gap + (i / columns * (height + Caption + Gap));
            canvas.DrawText(pictures[i].Name, x, y + 18, SKTextAlign.Left, font, paint);
            using SKImage picture = SKImage.FromEncodedData(pictures[i].Path);
            canvas.DrawImage(picture, new SKRect(x, y + Caption, x + Width, y + Caption + height), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        }
        using SKData data = surface.Snapshot().Encode(SKEncodedImageFormat.Png, 90);
        using FileStream file = File.Create(path);
        data.SaveTo(file);
    }
}
