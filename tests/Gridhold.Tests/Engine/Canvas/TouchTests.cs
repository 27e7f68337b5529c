/*
 * Taps, drags and raw pointer events are sent at buttons and images laid out by the CanvasTest
 * base, and the tests check who is touched and which listeners run. Button tests append words to
 * the shared calls list from listeners, then compare the list with the expected order. Hit tests
 * skip the buttons and ask HitTest.At which object lies at a point. Listeners must be added before
 * the touch is sent, since the list holds only what they write.
 */
namespace Gridhold.Tests;

public sealed class TouchTests : CanvasTest
{
    private readonly List<string> calls = [];

    [Fact]
    public void A_tap_is_press_release_click()
    {
        Button button = MakeButton("button", 100f, 100f);
        button.OnPress.Add(() => calls.Add("press"));
        button.OnRelease.Add(() => calls.Add("release"));
        button.OnClick.Add(() => calls.Add("click"));
        Player.Tap(button);
        Assert.Equal(["press", "release", "click"], calls);
    }

    [Fact]
    public void A_switched_off_button_is_pressed_but_does_not_click()
    {
        Button button = MakeButton("button", 100f, 100f);
        // The button's own flag blocks the first tap's click and a group on the root blocks the
        // second's. Both taps still give a press, hence two entries.
        button.Interactable = false;
        button.OnPress.Add(() => calls.Add("press"));
        button.OnClick.Add(() => calls.Add("click"));
        Player.Tap(button);
        button.Interactable = true;
        Root.AddComponent<CanvasGroup>().Interactable = false;
        Player.Tap(button);
        Assert.Equal(["press", "press"], calls);
    }

    [Fact]
    public void Listeners_can_be_taken_off_whole_and_put_back()
    {
        Button button = MakeButton("button", 100f, 100f);
        button.OnClick.Add(() => calls.Add("own"));
        // OnClick is an object that can be swapped whole. The temporary listener puts the old
        // event back while its own event is running, and that must not make "own" run in the same
        // tap: it answers the second tap only.
        UIEvent own = button.OnClick;
        button.OnClick = new UIEvent();
        button.OnClick.Add(() =>
        {
            calls.Add("lesson");
            button.OnClick = own;
        });
        Player.Tap(button);
        Player.Tap(button);
        Assert.Equal(["lesson", "own"], calls);
    }

    [Fact]
    public void Lifting_the_finger_elsewhere_is_no_click()
    {
        Button button = MakeButton("button", 100f, 100f);
        button.OnRelease.Add(() => calls.Add("release"));
        button.OnClick.Add(() => calls.Add("click"));
        // The finger goes down on the button and comes up far above it. The release still goes to
        // the button that was pressed, but a click needs the finger to come up over it.
        Player.Drag(new Vector2(200f, 150f), new Vector2(200f, 600f), 0.2);
        Assert.Equal(["release"], calls);
    }

    [Fact]
    public void A_second_finger_never_acts()
    {
        Button button = MakeButton("button", 100f, 100f);
        Button other = MakeButton("other", 500f, 100f);
        other.OnPress.Add(() => calls.Add("other"));
        button.OnClick.Add(() => calls.Add("click"));
        // The last argument tells the fingers apart. Finger 1 is counted in TouchCount, yet
        // "other" gets no press, and finger 0 still completes its click.
        Pointer.Down(new Vector2(200f, 150f), 0);
        Pointer.Down(new Vector2(600f, 150f), 1);
        Tick();
        Assert.Equal(2, Pointer.TouchCount);
        Pointer.Up(new Vector2(600f, 150f), 1);
        Pointer.Up(new Vector2(200f, 150f), 0);
        Tick();
        Assert.Equal(["click"], calls);
        Assert.Equal(0, Pointer.TouchCount);
    }

    [Fact]
    public void Touches_meet_what_lies_on_top()
    {
        Image low = Box<Image>("low", 0f, 0f, 400f, 400f);
        Image high = Box<Image>("high", 0f, 0f, 400f, 400f);
        var point = new Vector2(100f, 100f);
        // A fully clear image still takes touches, and of two equal boxes the one made later lies
        // on top.
        high.Color = Rgba.Clear;
        Assert.Equal(high.Object, HitTest.At(point));

        CanvasGroup group = high.Object.AddComponent<CanvasGroup>();
        // BlocksRaycasts alone decides whether touches fall through. With it back on and
        // Interactable off, the image stops them again.
        group.BlocksRaycasts = false;
        Assert.Equal(low.Object, HitTest.At(point));
        (group.BlocksRaycasts, group.Interactable) = (true, false);
        Assert.Equal(high.Object, HitTest.At(point));

        // An overriding canvas with order 1001 lifts the lower image above the later one until it
        // is removed.
        Canvas raised = low.Object.AddComponent<Canvas>();
        (raised.Override, raised.Order) = (true, 1001);
        Assert.Equal(low.Object, HitTest.At(point));

        low.Object.Remove(raised);
        // Outline points count from the centre of the image, here 200,200. Point 50,350 becomes
        // -150,150, outside the triangle, so the lower image is hit; 350,50 becomes 150,-150,
        // which is inside.
        high.HitOutline = [new(-200f, -200f), new(200f, -200f), new(200f, 200f)];
        Assert.Equal(low.Object, HitTest.At(new Vector2(50f, 350f)));
        Assert.Equal(high.Object, HitTest.At(new Vector2(350f, 50f)));
        Assert.Null(HitTest.At(new Vector2(900f, 900f)));
    }

    [Fact]
    public void Masks_cut_touches_and_filters_let_them_through()
    {
        SceneObject window = Box("window", 0f, 0f, 200f, 200f);
        window.AddComponent<Mask>();
        // The image is 600 wide but its masking parent only 200, so a touch at x 300 is on the
        // image and still finds nothing.
        Image inside = Box<Image>("inside", 0f, 0f, 600f, 200f, window);
        Assert.Equal(inside.Object, HitTest.At(new Vector2(100f, 100f)));
        Assert.Null(HitTest.At(new Vector2(300f, 100f)));

        Image shade = Box<Image>("shade", 0f, 0f, 1000f, 1000f);
        // The shade covers everything, but its filter refuses x 50, so the touch goes on to the
        // image below. At x 150 the filter agrees and the shade keeps the touch.
        shade.Object.AddComponent<Hole>();
        Assert.Equal(inside.Object, HitTest.At(new Vector2(50f, 100f)));
        Assert.Equal(shade.Object, HitTest.At(new Vector2(150f, 100f)));
    }

    [Fact]
    public void A_covered_button_is_not_reachable()
    {
        Button button = MakeButton("button", 100f, 100f);
        Button free = MakeButton("free", 100f, 500f);
        // The cover spans 0 to 400 by 0 to 300 and so hides the button at 100,100 but not the one
        // at 100,500. Tap throws for a hidden button instead of touching the cover.
        Box<Image>("cover", 0f, 0f, 400f, 300f);
        Assert.Equal([free], Player.Reachable<Button>());
        Assert.Throws<InvalidOperationException>(() => Player.Tap(button));
    }

    [Fact]
    public void A_fault_in_a_listener_ends_only_that_touch()
    {
        ExpectError("failed to take a touch");
        Button button = MakeButton("button", 100f, 100f);
        // Only the press step is lost to the exception. The same tap goes on to its click.
        button.OnPress.Add(() => throw new InvalidOperationException("broken"));
        button.OnClick.Add(() => calls.Add("click"));
        Player.Tap(button);
        Assert.Equal(["click"], calls);
    }

    private sealed class Hole : Component, IRaycastFilter
    {
        /// <summary>
        /// The limit itself is refused: at x 100 the touch passes through.
        /// </summary>
        public bool IsRaycastLocationValid(Vector2 position) => position.X > 100f;
    }
}
