/*
 * Checks when the renderer draws and when it may leave the last frame as it is. The constructor
 * builds a page and draws it once, so each test starts from a settled state in which a further
 * frame draws nothing. Draws advances the game by one tick and tells whether that frame was drawn;
 * every call therefore uses up a pending change, and the order of calls matters.
 */
namespace Gridhold.Tests;

public sealed class RedrawTests : GameTest
{
    private readonly HeadlessHost host;
    private readonly SceneObject page;

    public RedrawTests()
    {
        host = new HeadlessHost();
        page = new SceneObject("page");
        page.AddComponent<Canvas>();
        page.AddComponent<CanvasGroup>();
        page.AddComponent<ShapeImage>();
        Assert.True(Draws());
    }

    public static TheoryData<Action<SceneObject>> Changes => new()
    {
        static page => page.GetComponent<ShapeImage>()!.Color = Rgba.Black,
        static page => page.GetComponent<CanvasGroup>()!.Alpha = 0.5f,
        static page => page.LocalScale = new Vector2(0.9f),
        static page => page.GetComponent<ShapeImage>()!.Enabled = false,
        static page => new SceneObject("new", page).AddComponent<Label>().Text = "new",
    };

    [Theory]
    [MemberData(nameof(Changes), DisableDiscoveryEnumeration = true)]
    public void A_page_is_drawn_once_for_each_change(Action<SceneObject> change)
    {
        Assert.False(Draws());
        change(page);
        // Tuple members are evaluated from left to right: the first frame takes up the change, the
        // second finds nothing left to do.
        Assert.Equal((true, false), (Draws(), Draws()));
    }

    [Theory]
    [InlineData("", false)]
    [InlineData("clear", true)]
    [InlineData("round", true)]
    [InlineData("low", true)]
    [InlineData("faded", true)]
    public void What_moves_behind_another_page_is_not_drawn(string cover, bool isSeen)
    {
        var other = new SceneObject("other");
        // The higher order lays this page over the first one.
        other.AddComponent<Canvas>().Order = 1;
        ShapeImage ground = other.AddComponent<ShapeImage>();
        // Each named case opens one way to see through or past the cover: a translucent colour,
        // round corners, a strip of 50 left free or a faded group. Without a name it is opaque and
        // hides everything.
        ground.Color = cover == "clear" ? Rgba.Black.WithAlpha(0.9f) : Rgba.Black;
        ground.Radius = cover == "round" ? 40f : 0f;
        if (cover == "low") other.Rect!.Size -= new Vector2(0f, 50f);
        if (cover == "faded") other.AddComponent<CanvasGroup>().Alpha = 0.5f;
        Assert.True(Draws());
        page.GetComponent<ShapeImage>()!.Color = Rgba.Black;
        Assert.Equal(isSeen, Draws());
        other.Destroy();
        // Removing the cover counts as a change even if what lay behind it was not drawn while
        // hidden.
        Assert.True(Draws());
    }

    [Fact]
    public void Particles_are_drawn_while_there_are_any()
    {
        var sparks = new SceneObject("sparks", page);
        sparks.AddRect();
        var system = sparks.AddComponent<ParticleSystem>();
        // Takes up the change of adding the system, so that the next line sees an empty system at
        // rest.
        _ = Draws();
        Assert.False(Draws());
        system.Emit(1);
        Assert.Equal((true, true), (Draws(), Draws()));
        system.Stop(clear: true);
        // One more frame is needed to wipe the cleared particle off the picture.
        Assert.Equal((true, false), (Draws(), Draws()));
    }

    [Fact]
    public void The_world_is_drawn_in_each_frame()
    {
        new SceneObject("camera").AddComponent<Camera>();
        host.Run(10);
        // Even after a longer run than the one that halves the rate of a lone page below, a camera
        // keeps every frame drawn.
        Assert.Equal((true, true), (Draws(), Draws()));
    }

    [Fact]
    public void A_page_that_nobody_touches_is_drawn_in_every_other_frame()
    {
        // The tween outlasts the test, so something moves in every frame and only the missing
        // touch can explain the skipped ones.
        page.TweenScale(0.5f, 60f);
        Assert.Equal((true, true), (Draws(), Draws()));
        host.Run(5);
        Assert.Equal((true, false, true, false), (Draws(), Draws(), Draws(), Draws()));
        // A touch brings back the full rate at once, wherever it lands.
        host.Tap(Vector2.Zero);
        Assert.Equal((true, true), (Draws(), Draws()));
    }

    public override void Dispose()
    {
        host.Dispose();
        base.Dispose();
    }

    private bool Draws()
    {
        host.Tick();
        return host.DrawChanges(108, 192);
    }
}
