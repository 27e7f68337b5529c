/*
 * Works the developer panels the way a hand would: a simulated player taps buttons, holds them and
 * types into fields, and the tests read the labels and the player's data. The constructor sets the
 * debug answer, the time and the strategy before a panel is opened. The helpers Open, Tap and Type
 * put ticks around what they do, because the panel answers in the course of the main loop.
 */
using Gridhold.PublisherSdk;

namespace Gridhold.Tests.PublisherSdk;

/// <summary>The panels for developers, used by hand.</summary>
public sealed class PanelTests : LiveOpsTest
{
    private readonly Player player;

    public PanelTests()
    {
        player = new Player(Loop);
        // The buttons' sounds are the game's, which isn't running here.
        Tolerate("ButtonFeedbackHandler");
        Bridge.Answers[HInternalCode.UT_GET_GAME_DEBUG] = SdkTexts.Yes;
        KnowTime();
        HVOPStrategy.Instance.Init();
    }

    /// <summary>
    /// Looked up anew at each use, so it is valid only after ShowUI.
    /// </summary>
    private static SceneObject Panel => HVUIGm.Instance.Object;

    [Fact]
    public void A_value_of_the_player_is_changed_when_it_fits()
    {
        HVUIGm.ShowUI();
        // Shown twice on purpose: the second call must leave a panel that still works.
        HVUIGm.ShowUI();
        HVUIProfileRow row = Panel.GetComponentsInChildren<HVUIProfileRow>()[0];
        TextInput input = row.Object.GetComponentInChildren<TextInput>()!;

        Tick();
        player.Tap(input);
        // The value follows while typing, before the field is left. An empty field is let stand
        // and changes nothing, so that a number can be deleted and typed anew.
        input.Text = "1";
        Assert.Equal(1, User.u_skill_level);
        input.Text = "";
        Assert.Equal(("", 1), (input.Text, User.u_skill_level));

        Type(input, "12");
        Assert.Equal(12, User.u_skill_level);
        // When the field is left, a text that is no number is replaced by the last good value,
        // here 12.
        Type(input, "many");
        Assert.Equal(("12", 12), (input.Text, User.u_skill_level));
    }

    [Fact]
    public void A_place_is_asked_and_its_log_is_shown()
    {
        Open("Try");
        Type(Panel.GetComponentsInChildren<TextInput>().First(static input => input.Object.Name == "inputNode"), "n_start");

        string log = Panel.GetComponentInChildren<HVUILogSV>()!.Object.GetComponentsInChildren<Label>().First(static label => label.Text.Contains("10000")).Text;
        Assert.Contains("n_start shows nothing", log);
    }

    /// <summary>
    /// Typing level 10 makes 9 the highest level passed, the one before it. Repeating 3 levels adds
    /// to that: 9 + 3 = 12.
    /// </summary>
    [Fact]
    public void Levels_are_played_by_typing()
    {
        Open("Try");
        TextInput[] inputs = [.. Panel.GetComponentsInChildren<TextInput>()];
        Type(inputs.First(static input => input.Object.Name == "inputLevel"), "10");
        Assert.Equal(9, User.u_lv_max);
        Type(inputs.First(static input => input.Object.Name == "inputRepeat"), "3");
        Assert.Equal(12, User.u_lv_max);

        Tap("Start");
        Tap("Fail");
        Assert.Equal(1, User.u_lv_times_failed);
    }

    [Fact]
    public void The_log_is_read_in_pages_and_held_buttons_go_to_their_ends()
    {
        HVUIGm.ShowUI();
        HVUIGm.Instance.OpenErrorSV([.. Enumerable.Range(1, 60).Select(static number => $"line {number}")], null);
        Tick();
        HVLongPressButton[] pages = [.. Panel.GetComponentsInChildren<HVLongPressButton>()];

        player.Tap(pages[1]);
        Assert.True(Shows("line 21") && !Shows("line 20"));
        player.Hold(Middle(pages[0]), 1.2);
        Assert.True(Shows("line 1"));
        player.Hold(Middle(pages[1]), 1.2);
        Assert.True(Shows("line 41") && Shows("3 / 3"));
    }

    private void Open(string button)
    {
        HVUIGm.ShowUI();
        Tap(button);
    }

    private void Tap(string text)
    {
        Tick();
        // First throws when no button has exactly this text, so a renamed button fails here and
        // not in a later check.
        player.Tap(Panel.GetComponentsInChildren<Button>().First(button => button.Object.GetComponentInChildren<Label>()?.Text == text));
        Tick();
    }

    private void Type(TextInput input, string text)
    {
        Tick();
        player.Tap(input);
        input.Text = text;
        // Leaving the field completes the input: a text that doesn't fit is put back at this
        // point, not while typing.
        input.Blur();
        Tick();
    }

    private static bool Shows(string text) => Panel.GetComponentsInChildren<Label>().Any(label => label.Text == text);

    private static Vector2 Middle(Component component) => component.Object.Rect!.WorldCenter;
}
