/*
 * Draws images, masks, groups and whole pages into bitmaps and checks single pixels or compares
 * whole pictures. Positions given to ColorAt are canvas coordinates with y pointing up, whereas
 * GetPixel counts from the upper left corner of the bitmap. The ring sprite made in the
 * constructor has colours that tell at a given point whether it was stretched, sliced or tiled.
 * The last two tests run a host of their own, since they check captured files and the reuse of
 * drawn pages over several frames.
 */
using SkiaSharp;

namespace Gridhold.Tests;

public sealed class DrawingTests : CanvasTest
{
    private static readonly SKColor red = new(255, 0, 0);
    private static readonly SKColor blue = new(0, 0, 255);

    /// <summary>60 x 60: an outer ring of 20 in red around blue.</summary>
    private readonly Sprite ring;

    public DrawingTests()
    {
        using var surface = SKSurface.Create(new SKImageInfo(60, 60));
        surface.Canvas.Clear(red);
        using var paint = new SKPaint { Color = blue };
        surface.Canvas.DrawRect(20f, 20f, 20f, 20f, paint);
        // The border has the width of the red ring, so a sliced image keeps the red at its edges
        // and stretches only the blue middle. The snapshot outlives the surface, which is disposed
        // at the end of the constructor.
        ring = new Sprite("ring", surface.Snapshot()) { Border = new SpriteBorder(20f, 20f, 20f, 20f) };
    }

    [Fact]
    public void Slices_keep_their_border_and_tiles_repeat()
    {
        Image image = Box<Image>("image", 100f, 100f, 600f, 300f);
        image.Sprite = ring;
        using (SKBitmap picture = Picture())
        {
            // Stretched, the 60 pixels cover 600 units: x = 140 is 40 units in, which is pixel 4
            // and red; the middle is blue.
            Assert.Equal((red, blue), (ColorAt(picture, 140f, 250f), ColorAt(picture, 400f, 250f)));
        }
        image.Type = ImageType.Sliced;
        using (SKBitmap picture = Picture())
        {
            // Sliced, the red stays 20 wide. At x = 110 the point is 10 units in and red, at 140
            // it is 40 in and blue; the last point is 30 from the right and lower edges and blue
            // too.
            Assert.Equal((red, blue, blue), (ColorAt(picture, 110f, 250f), ColorAt(picture, 140f, 250f), ColorAt(picture, 670f, 130f)));
        }
        image.Type = ImageType.Tiled;
        using (SKBitmap picture = Picture())
        {
            // A tile is 60 units wide: 30 units in is the blue middle of the first, 60 the red
            // start of the second, 90 its blue middle.
            Assert.Equal((blue, red, blue), (ColorAt(picture, 130f, 370f), ColorAt(picture, 160f, 370f), ColorAt(picture, 190f, 370f)));
        }
        // The offset is a share of a tile: 0.5 shifts by 30 units, so the red and blue points
        // change places.
        image.TextureOffset = new Vector2(0.5f, 0f);
        using (SKBitmap picture = Picture()) Assert.Equal((red, blue), (ColorAt(picture, 130f, 370f), ColorAt(picture, 160f, 370f)));
    }

    [Theory]
    [InlineData(FillMethod.Horizontal, false, true, true, false, false)]
    [InlineData(FillMethod.Horizontal, true, false, false, true, true)]
    [InlineData(FillMethod.Vertical, false, false, true, false, true)]
    [InlineData(FillMethod.Radial360, false, false, false, true, true)]
    [InlineData(FillMethod.Radial360, true, true, true, false, false)]
    public void Half_filled_images_show_half(FillMethod method, bool fromEnd, bool upperLeft, bool lowerLeft, bool upperRight, bool lowerRight)
    {
        Image image = Box<Image>("image", 100f, 100f, 400f, 400f);
        (image.Type, image.FillMethod, image.FillFromEnd, image.FillAmount) = (ImageType.Filled, method, fromEnd, 0.5f);
        // The same halves must show without a sprite and with one, since both kinds of image can
        // be partly filled.
        foreach (Sprite? sprite in (Sprite?[])[null, ring])
        {
            image.Sprite = sprite;
            using SKBitmap picture = Picture();
            // The points lie 50 units inside the corners, in the order of the expected values:
            // upper left, lower left, upper right, lower right. Black is the empty ground, so
            // another colour means that the image was drawn there.
            bool[] seen = [.. ((Vector2[])[new(150f, 450f), new(150f, 150f), new(450f, 450f), new(450f, 150f)]).Select(at => ColorAt(picture, at.X, at.Y) != SKColors.Black)];
            Assert.Equal([upperLeft, lowerLeft, upperRight, lowerRight], seen);
        }
    }

    [Fact]
    public void Order_masks_and_groups()
    {
        Image low = Box<Image>("low", 100f, 100f, 400f, 400f);
        low.Color = new Rgba(1f, 0f, 0f);
        SceneObject window = Box("window", 100f, 100f, 200f, 200f);
        window.AddComponent<Mask>();
        Image high = Box<Image>("high", 100f, 100f, 400f, 400f, window);
        high.Color = new Rgba(0f, 0f, 1f);
        // The window reaches only to 300, so its mask cuts the larger blue image there. At 400 the
        // red one below it remains visible.
        using (SKBitmap picture = Picture()) Assert.Equal((blue, red), (ColorAt(picture, 200f, 200f), ColorAt(picture, 400f, 400f)));

        window.AddComponent<CanvasGroup>().Alpha = 0.5f;
        // Half of 255 is about 128; the range leaves room for rounding.
        using (SKBitmap picture = Picture()) Assert.InRange(ColorAt(picture, 200f, 200f).Blue, 120, 136);

        Canvas raised = low.Object.AddComponent<Canvas>();
        (raised.Override, raised.Order) = (true, 5);
        // With an overriding canvas of its own the red image no longer belongs to this picture, so
        // its former place shows the black ground.
        using (SKBitmap picture = Picture()) Assert.Equal(SKColors.Black, ColorAt(picture, 400f, 400f));
    }

    [Fact]
    public void A_picture_can_be_larger_than_the_window()
    {
        using var host = new HeadlessHost();
        new SceneObject("root").AddComponent<Canvas>();
        ShapeImage panel = Box<ShapeImage>("panel", 0f, 0f, 540f, 1920f, Scene.Current.Find("root")!);
        panel.Color = Styles.Color("gold");
        string file = Path.GetTempFileName();
        // Only asks for the picture; the file is written by the time the following Draw returns. A
        // window 540 wide at scale 2 gives 1080 pixels.
        Renderer.Capture(file, scale: 2);
        host.Draw(540);
        using SKBitmap picture = SKBitmap.Decode(file);
        File.Delete(file);
        Assert.Equal((1080, 1920), (picture.Width, picture.Height));
        // The panel fills the left 540 of 1080 units, so column 500 lies on it and 700 beside it,
        // where the surround colour shows.
        Assert.Equal((Styles.Color("gold").ToSkia(), host.Renderer.Surround.ToSkia()), (picture.GetPixel(500, 1000), picture.GetPixel(700, 1000)));
    }

    [Fact]
    public void What_stands_still_is_kept_and_looks_the_same()
    {
        using var host = new HeadlessHost();
        var root = new SceneObject("root");
        root.AddComponent<Canvas>();
        for (int i = 0; i < 30; i++)
        {
            // Five panels to a row, counted with integer division: i = 7 stands in column 2 of row
            // 1, at x = 420 and y = 300.
            ShapeImage panel = Box<ShapeImage>("panel", 20f + (i % 5 * 200f), 100f + (i / 5 * 200f), 180f, 160f, root);
            (panel.Radius, panel.BorderWidth, panel.ShadeHeight, panel.Color) = (30f, 6f, 10f, Styles.Color("gold"));
            Label label = Box<Label>("label", 0f, 0f, 180f, 160f, panel.Object);
            // Box places things in canvas coordinates even below a parent, so the label has to be
            // moved onto its panel afterwards.
            label.Object.LocalPosition = Vector2.Zero;
            label.Text = $"No. {i}";
        }
        string[] files = [Path.GetTempFileName(), Path.GetTempFileName()];
        host.Screenshot(files[0], 540);
        // Repeated frames without a change give the renderer the occasion to keep the page; the
        // next screenshot must then match the first within 3 steps per channel.
        for (int i = 0; i < 10; i++) host.Draw(540);
        host.Screenshot(files[1], 540);
        using SKBitmap first = SKBitmap.Decode(files[0]);
        using SKBitmap later = SKBitmap.Decode(files[1]);
        Assert.True(Difference(first, later) <= 3);

        CanvasGroup group = root.AddComponent<CanvasGroup>();
        group.Alpha = 0.5f;
        host.Draw(540);
        host.Screenshot(files[1], 540);
        using SKBitmap faded = SKBitmap.Decode(files[1]);
        SKColor gold = Styles.Color("gold").ToSkia();
        // The dark border below the panel doesn't shine through it.
        Assert.InRange(ColorAt(faded, 110f, 130f).Red, (gold.Red / 2) - 8, (gold.Red / 2) + 12);
        group.Alpha = 1f;

        // A change after all those still frames must show at once, so a kept picture may not be
        // reused here. Panel 7 alone turning green is enough for a large difference.
        root.Children[7].GetComponent<ShapeImage>()!.Color = Styles.Color("green");
        host.Screenshot(files[1], 540);
        using SKBitmap changed = SKBitmap.Decode(files[1]);
        Assert.True(Difference(first, changed) > 50);
        Array.ForEach(files, File.Delete);
    }

    /// <summary>
    /// Returns the largest difference in red or green found at a single pixel, so one changed spot
    /// counts as much as a changed page. It walks over the size of the first picture; the second
    /// must be at least as large.
    /// </summary>
    private static int Difference(SKBitmap a, SKBitmap b)
    {
        int most = 0;
        for (int y = 0; y < a.Height; y++)
        {
            for (int x = 0; x < a.Width; x++)
            {
                (SKColor left, SKColor right) = (a.GetPixel(x, y), b.GetPixel(x, y));
                most = Math.Max(most, Math.Max(Math.Abs(left.Red - right.Red), Math.Abs(left.Green - right.Green)));
            }
        }
        return most;
    }
}
