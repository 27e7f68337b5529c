/*
 * Exercises toggle, slider, dropdown and text input the way a player would reach them: taps, drags
 * and keys go in through Player, Keys and Pointer-like helpers of the base class, and the outcome
 * is read from the control. Listeners write what they hear into one shared list, so a test can
 * check how often and in what order a control reported as well as its final value. The text input
 * tests start from MakeInput, which returns a field without focus; typing only reaches it after a
 * tap or a call to Focus.
 */
namespace Gridhold.Tests;

public sealed class ControlTests : CanvasTest
{
    /// <summary>
    /// xUnit makes a new instance of the class for each test, so this list starts empty each time
    /// and needs no clearing.
    /// </summary>
    private readonly List<string> changes = [];

    [Fact]
    public void A_toggle_tells_of_taps_but_not_of_silent_changes()
    {
        SceneObject box = Box("toggle", 100f, 100f, 100f, 100f);
        box.AddComponent<Image>();
        Toggle toggle = box.AddComponent<Toggle>();
        toggle.OnMark = Box("mark", 100f, 100f, 50f, 50f, box);
        toggle.SetWithoutNotify(false);
        toggle.OnChanged.Add(isOn => changes.Add(isOn.ToString()));
        Player.Tap(toggle);
        Assert.True(toggle.OnMark.Active);
        // The silent change puts the toggle back to off, so the assignment that follows sets the
        // value it already has. Neither may be reported, which leaves the single "True" of the
        // tap.
        toggle.SetWithoutNotify(false);
        toggle.IsOn = false;
        Assert.Equal(["True"], changes);
    }

    [Fact]
    public void A_slider_follows_the_finger_beyond_its_ends()
    {
        SceneObject box = Box("slider", 100f, 100f, 400f, 60f);
        box.AddComponent<Image>();
        Slider slider = box.AddComponent<Slider>();
        (slider.Max, slider.WholeNumbers) = (10f, true);
        slider.OnChanged.Add(value => changes.Add($"{value}"));
        // The box spans x from 100 to 500, so 300 lies halfway and gives (300 - 100) / 400 * 10 =
        // 5.
        Player.Tap(new Vector2(300f, 130f));
        Assert.Equal(5f, slider.Value);
        // The finger ends to the right of the box and far above it. The value stops at Max, and
        // the drag must still count although the finger has left the box.
        Player.Drag(new Vector2(300f, 130f), new Vector2(900f, 800f), 0.2);
        Assert.Equal((10f, "10"), (slider.Value, changes[^1]));
    }

    [Fact]
    public void A_choice_opens_over_everything_and_closes_with_a_touch()
    {
        SceneObject box = Assets.Get<Template>("choice")!.Instantiate(Root);
        Dropdown choice = box.GetComponent<Dropdown>()!;
        // Made after the dropdown, so plain sibling order would put it on top; the open list has
        // to rise above such neighbours for its buttons to be reachable.
        Box<Image>("cover", 0f, 0f, 1080f, 800f);
        choice.AddOptions(["Calm", "Steady", "Fierce"]);
        choice.OnChanged.Add(value => changes.Add($"{value}"));
        Player.Tap(choice);
        // Index 2 among the reachable buttons is the third option, "Fierce", so the open list may
        // not leave other buttons reachable before its own.
        Player.Tap(Player.Reachable<Button>()[2]);
        Assert.Equal((2, "Fierce", false), (choice.Value, choice.Caption!.Text, choice.IsOpen));
        Player.Tap(choice);
        Player.Tap(new Vector2(1000f, 1800f));
        Assert.False(choice.IsOpen);
        choice.ClearOptions();
        // Clearing falls back to value 0 and an empty caption without a report: the list still
        // holds only the "2" of the real choice.
        Assert.Equal((0, ""), (choice.Value, choice.Caption.Text));
        Assert.Equal(["2"], changes);
    }

    [Fact]
    public void A_line_is_typed_edited_and_sent()
    {
        TextInput input = MakeInput();
        input.OnChanged.Add(changes.Add);
        // The field has no focus yet, so these characters must go nowhere.
        Player.Type("lost");
        Assert.Equal("", input.Text);

        Player.Tap(input);
        Player.Type("héllo wörld\n");
        // This removes the "d". Had the line break been stored, Backspace would have taken that
        // instead and the "d" would still be there.
        Player.Press(KeyCode.Backspace);
        Player.Press(KeyCode.Home);
        // Selects the first letter, so the typed "H" replaces "h" rather than being put before it.
        Player.Press(KeyCode.Shift, KeyCode.Right);
        Player.Type("H");
        Assert.Equal("Héllo wörl", input.Text);

        Player.Press(KeyCode.Control, KeyCode.A);
        Player.Press(KeyCode.Control, KeyCode.X);
        Player.Press(KeyCode.Control, KeyCode.V);
        // The first paste leaves the caret behind the pasted text, so the second one appends and
        // the line stands there twice.
        Player.Press(KeyCode.Control, KeyCode.V);
        Assert.Equal("Héllo wörlHéllo wörl", input.Text);

        string sent = "";
        input.OnSubmit.Add(text => sent = text);
        Player.Press(KeyCode.Enter);
        Assert.Equal((input.Text, false), (sent, input.IsFocused));
    }

    [Fact]
    public void Characters_are_whole_and_counted_as_they_are_seen()
    {
        TextInput input = MakeInput();
        input.Limit = 3;
        input.Focus();
        // Limit counts characters as a reader sees them: "a", the joined family and the accented e
        // make 3 although they take 1 + 8 + 2 = 11 UTF-16 units. The "x" would be the fourth and
        // is dropped.
        Player.Type("a👨‍👩‍👧e\u0301x");
        Assert.Equal("a👨‍👩‍👧e\u0301", input.Text);
        Player.Press(KeyCode.Backspace);
        Player.Press(KeyCode.Backspace);
        Assert.Equal("a", input.Text);
    }

    [Fact]
    public void Unfinished_characters_are_seen_but_no_text_yet()
    {
        TextInput input = MakeInput();
        input.OnChanged.Add(changes.Add);
        input.Focus();
        Keys.Compose("にほ");
        // During composition Enter belongs to the unfinished characters: it neither submits nor
        // takes the focus away.
        Player.Press(KeyCode.Enter);
        Assert.Equal(("", "にほ", true), (input.Text, input.Content!.Text, input.IsFocused));
        // The finished characters take the place of the composed ones, and only now is a change
        // reported.
        Player.Type("日本");
        Assert.Equal(("日本", "日本"), (input.Text, input.Content.Text));
        Assert.Equal(["日本"], changes);
    }

    [Fact]
    public void A_listener_may_shorten_the_text_again()
    {
        TextInput input = MakeInput();
        input.OnChanged.Add(text =>
        {
            // Noted before the text is shortened, because the assignment calls this listener again
            // from within. The inner call adds "Capt", whose length of 4 ends the recursion.
            changes.Add(text);
            if (text.Length > 4) input.Text = text[..4];
        });
        input.Focus();
        Player.Type("Captain");
        Assert.Equal("Capt", input.Text);
        Assert.Equal(["Captain", "Capt"], changes);
    }

    [Fact]
    public void Typing_is_no_shortcut_and_a_touch_elsewhere_ends_it()
    {
        TextInput input = MakeInput();
        bool ended = false;
        input.OnEndEdit.Add(_ => ended = true);
        input.Focus();
        Keys.Set(KeyCode.Space, true);
        Tick();
        // While the field has the focus, a held key is hidden from those who ask for it as a
        // shortcut.
        Assert.False(Keys.IsDown(KeyCode.Space) || Keys.Pressed(KeyCode.Space));
        Player.Tap(new Vector2(900f, 1500f));
        Assert.True(ended);
        // Space was never released, so it shows as held again as soon as the editing ends.
        Assert.True(Keys.IsDown(KeyCode.Space));
    }

    [Fact]
    public void A_fault_of_who_listens_to_an_input_stops_nothing()
    {
        // Has to be announced before the listener throws, so that the logged error counts as
        // expected.
        ExpectError("failed to take a key");
        TextInput input = MakeInput();
        input.OnSubmit.Add(static _ => throw new InvalidOperationException("Not this name"));
        input.Focus();
        Player.Type("Ada");
        Player.Press(KeyCode.Enter);
        Player.Type("!");
        // The exception leaves the field usable: the "!" typed after the failed submit still
        // arrives.
        Assert.Equal("Ada!", input.Text);
    }

    private TextInput MakeInput()
    {
        SceneObject box = Box("input", 100f, 100f, 600f, 100f);
        box.AddComponent<Image>();
        // Content is set before the component is added to the box, so the input has its label from
        // the start. The label is inset by 10 at the left and right.
        var input = new TextInput { Content = Box<Label>("content", 110f, 100f, 580f, 100f, box) };
        input.Content.Align = TextAlign.Left;
        box.AddComponent(input);
        return input;
    }
}
