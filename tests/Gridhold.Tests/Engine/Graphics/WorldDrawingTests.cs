/*
 * Sprites, lines and trails are placed in a small world, drawn by the WorldTest base, and judged
 * by the colour at chosen points. The tests cover drawing order, colour effects, sprite shape,
 * several cameras, and the cost of a crowd. ColorAt draws before it reads, so a changed property
 * shows in the next check without a separate call. Trails are the exception, as they also need a
 * Tick to take in a new position.
 */
namespace Gridhold.Tests;

public sealed class WorldDrawingTests : WorldTest
{
    private const string Red = "#FF0000", Green = "#00FF00", Blue = "#0000FF", Black = "#000000";

    [Fact]
    public void Layer_counts_before_order_and_order_before_age()
    {
        SpriteRenderer first = Show(Square(Red), 0, 0);
        SpriteRenderer second = Show(Square(Green), 0, 0);
        Assert.Equal(Green, ColorAt(0, 0));
        first.Order = 1;
        Assert.Equal(Red, ColorAt(0, 0));
        // The second sprite still has the lower order, yet wins by its layer.
        second.SortingLayer = SortingLayer.TerrainTop;
        Assert.Equal(Green, ColorAt(0, 0));
    }

    [Fact]
    public void Nothing_comes_between_the_parts_of_a_group()
    {
        Sprite white = Square();
        SceneObject[] units = [new("lower"), new("upper")];
        foreach (SceneObject unit in units)
        {
            unit.AddComponent<SortingGroup>();
            Show(white, 0, 0, unit).Color = Rgba.Parse(unit.Name == "lower" ? Red : Green);
        }
        // Order 50 counts only inside the lower unit's group, so the upper unit stays on top.
        // Raising the order of the group itself moves the whole unit.
        units[0].Children[0].GetComponent<SpriteRenderer>()!.Order = 50;
        Assert.Equal(Green, ColorAt(0, 0));
        units[0].GetComponent<SortingGroup>()!.Order = 1;
        Assert.Equal(Red, ColorAt(0, 0));
    }

    [Fact]
    public void Flash_covers_light_adds_and_tint_multiplies()
    {
        SpriteRenderer sprite = Show(Square("#FF8000"), 0, 0);
        // The tint multiplies channel by channel: FF * 0.5 gives 80, while 80 and 00 stay as they
        // are.
        sprite.Color = new Rgba(0.5f, 1f, 1f);
        Assert.Equal("#808000", ColorAt(0, 0));
        (sprite.Color, sprite.FlashColor, sprite.Flash) = (Rgba.White, Rgba.Parse(Blue), 1f);
        // A flash of 1 replaces the sprite's own colour entirely.
        Assert.Equal(Blue, ColorAt(0, 0));
        sprite.Flash = 0f;
        SpriteRenderer light = Show(Square(Blue), 0, 0);
        (light.Additive, light.Order) = (true, 1);
        // Blue is added to the orange below: FF8000 + 0000FF = FF80FF.
        Assert.Equal("#FF80FF", ColorAt(0, 0));
    }

    [Fact]
    public void Pivot_flip_size_and_slices_shape_a_sprite()
    {
        Sprite square = Square(Red);
        // Ten pixels at 10 per unit make one unit, and a zero pivot puts the lower left corner on
        // the object. The sprite covers 0 to 1 on both axes, so x -0.5 is black.
        var corner = new Sprite("corner", square.Image!) { PixelsPerUnit = 10f, Pivot = Vector2.Zero, Border = new SpriteBorder(2, 2, 2, 2) };
        SpriteRenderer sprite = Show(corner, 0, 0);
        Assert.Equal((Red, Black), (ColorAt(0.5f, 0.5f), ColorAt(-0.5f, 0.5f)));
        (sprite.FlipX, sprite.DrawSize) = (true, new Vector2(3, 2));
        // The flip turns about the pivot, so the 3 by 2 size now reaches from x -3 to 0. The point
        // -2.7,1.7 lies in the far corner slice.
        Assert.Equal((Red, Red, Black), (ColorAt(-0.5f, 0.5f), ColorAt(-2.7f, 1.7f), ColorAt(0.5f, 0.5f)));
        Assert.Equal(new Bounds(new Vector2(-3, 0), new Vector2(0, 2)), sprite.Bounds);
    }

    [Fact]
    public void A_camera_sees_its_layers_in_its_view_and_can_fill_a_sprite()
    {
        SpriteRenderer near = Show(Square(Red), 0, 0);
        SpriteRenderer far = Show(Square(Green), 100, 0);
        Assert.Equal((true, false), (near.IsVisible, far.IsVisible));

        // The second camera shows one unit around x 100, which the green square fills. Its texture
        // of 20 pixels at 10 per unit becomes a sprite 2 units wide.
        using var texture = new RenderTexture("view", 20, 20) { PixelsPerUnit = 10f };
        var second = new SceneObject("second") { Position = new Vector2(100, 0) }.AddComponent<Camera>();
        (second.Target, second.OrthographicSize) = (texture, 0.5f);
        // One camera that sees the sprite is enough to make it visible, even outside the main
        // camera's view.
        Assert.True(far.IsVisible);
        Show(texture, 3, 0);
        Assert.Equal((Green, Red), (ColorAt(3, 0), ColorAt(0, 0)));

        near.Object.Layer = Layers.UI;
        // The mask takes the UI layer away from the main camera; the second camera has this sprite
        // outside its view, so it is visible to neither.
        Camera.CullingMask = ~Layers.Mask(Layers.UI);
        Assert.Equal((Black, false), (ColorAt(0, 0), near.IsVisible));
    }

    [Fact]
    public void Lines_bend_and_close_and_trails_follow_and_forget()
    {
        var line = new SceneObject("line").AddComponent<LineRenderer>();
        (line.Width, line.Color) = (0.6f, Rgba.Parse(Red));
        line.Points.AddRange([new(-3, 3), new(3, 3), new(3, 6)]);
        Assert.Equal((Red, Red, Black), (ColorAt(0, 3), ColorAt(3, 5), ColorAt(0, 4.5f)));
        // Closing the line adds the edge from 3,6 back to -3,3, whose middle is 0,4.5.
        line.Loop = true;
        Assert.Equal(Red, ColorAt(0, 4.5f));

        var trail = new SceneObject("trail") { Position = new Vector2(-4, -4) }.AddComponent<TrailRenderer>();
        (trail.Width, trail.Time, trail.Gradient) = (2f, 1f, ColorGradient.Parse("#00FF00"));
        // This tick lets the trail take in its starting place. Without it there would be no
        // stretch from x -4 to 4 to pass through the checked point.
        Tick();
        trail.Object.Position = new Vector2(4, -4);
        Tick();
        Assert.Equal(Green, ColorAt(0, -4));
        // The tick after Clear shows that the trail does not draw itself again from its old place.
        trail.Clear();
        Tick();
        Assert.Equal(Black, ColorAt(0, -4));
    }

    [Fact]
    public void A_crowd_with_bars_and_flashes_is_one_batch_and_leaves_no_garbage()
    {
        Sprite white = Square();
        for (int i = 0; i < 300; i++)
        {
            // Columns run from -5 to 4 and rows from -9 to 8. That is 180 places, so the last 120
            // units stand on top of earlier ones.
            SpriteRenderer unit = Show(white, (i % 10) - 5, (i / 10 % 18) - 9);
            unit.Object.AddComponent<SortingGroup>();
            unit.Flash = i % 2;
            var bar = new SceneObject("bar", unit.Object).AddComponent<LineRenderer>();
            bar.Points.AddRange([new(0, 0), new(1, 0)]);
        }
        // The first draw may still allocate. The tuple is evaluated from left to right, so Batches
        // belongs to the measured draw.
        Draw();
        Assert.Equal((0, 1), (GarbageOf(Draw), Renderer.Batches));
    }
}
