/*
 * Drives the developers' menu through the started game and checks what its buttons do to the
 * player record, the clock and the test fight. A test calls Start, opens the panel with
 * objBtnDebug, picks a tab where needed and then works the tools by the names of their buttons.
 * Only the first test leaves GameConfig.isDebugStart off, to show that no path leads to the tools;
 * as the flag is static, Dispose clears it after each test.
 */
using Gridhold.PublisherSdk;

namespace Gridhold.Tests;

/// <summary>The developers' menu: who gets to see it, and what its tools do.</summary>
public sealed class DebuggerTests : UiTest
{
    /// <summary>
    /// Looked up at each use, so it follows GameData when the start of the game puts another record
    /// there.
    /// </summary>
    private static UserData User => GameData.userData;

    public override void Dispose()
    {
        GameConfig.isDebugStart = false;
        base.Dispose();
    }

    [Fact]
    public void In_a_normal_start_nothing_leads_to_the_tools()
    {
        StartToHome();
        // Items and progress are compared as saved text, so a change to any saved field of theirs
        // would show.
        string before = SaveFormat.Write(User.userItem) + SaveFormat.Write(User.userProgress);
        UIMain.Instance.OnOpenDebugger();
        for (int i = 0; i < 5; i++) Player.Tap(new System.Numerics.Vector2(180, Screen.Height - 1080));
        // The handbook page carries a developers' widget in a debug start, so it is opened here to
        // show that none appears.
        UIMain.Instance.OpenUI("handbook", UIPageType.Overlay).Forget();
        Run(1);
        Assert.Equal(DebugTool.Off, GameConfig.debugToolRunTime);
        Assert.False(Debugger.Exists);
        Assert.Empty(HVUText.Instance.GetAllText());
        Assert.Null(UIMain.Instance.debuggerControl);
        Assert.DoesNotContain(Scene.Current.Roots.SelectMany(Below), static each => each.ActiveInHierarchy && each.GetComponent<DebuggerSharedMenu>() is not null);
        Assert.Equal(before, SaveFormat.Write(User.userItem) + SaveFormat.Write(User.userProgress));
    }

    [Fact]
    public void The_switch_hides_and_shows_the_menu_and_the_widgets()
    {
        Start();
        UIMain.Instance.OpenUI("handbook", UIPageType.Overlay).Forget();
        Run(1);
        // Single also demands that there is exactly one such widget. It is kept in a variable
        // because its page is closed before the switch is tried.
        SceneObject widget = Scene.Current.Roots.SelectMany(Below).Single(static each => each.GetComponent<HandbookDebug>() is not null);
        Assert.True(widget.ActiveInHierarchy);
        UIMain.Instance.groupOverlay.GetComponentsInChildren<UIBase>().ToList().ForEach(static page => page.CloseUI());
        Run(1);

        Assert.False(UIMain.Instance.debuggerControl!.Object.Find("objMain")!.Active);
        Run(3.05);
        for (int i = 0; i < 3; i++) Tap("trigger");
        Assert.True(UIMain.Instance.debuggerControl!.Object.Find("objMain")!.Active);
        Tap("btnDebugModeTurnOff");
        // The widget's page is closed by now, so its own Active flag is read; ActiveInHierarchy
        // would depend on the page as well.
        Assert.Equal((false, false), (IsShown("objBtnDebug"), widget.Active));
        Tap("btnDebugModeTurnOn");
        Assert.Equal((true, true), (IsShown("objBtnDebug"), widget.Active));
    }

    [Fact]
    public void A_hidden_button_comes_back_before_it_opens()
    {
        Start();
        Tap("objBtnDebug");
        Press("OnHideButton");
        Assert.False(IsShown("objDebugPanel"));
        // After hiding, the first tap only brings the button back, and the panel opens on the
        // second.
        Tap("objBtnDebug");
        Assert.False(IsShown("objDebugPanel"));
        Tap("objBtnDebug");
        Assert.True(IsShown("objDebugPanel"));
        Assert.Equal(["game"], Find("transGroup").Children.Where(static each => each.Active).Select(static each => each.Name));
    }

    [Fact]
    public void Tools_change_progress_items_and_times()
    {
        Start();
        Tap("objBtnDebug");
        // The chapter goes first, because choosing it decides how many levels the other list
        // offers. Both values are indexes from 0: 1 means chapter 2 and 4 means level 5.
        Find("dropdownChapter").GetComponent<Dropdown>()!.Value = 1;
        Dropdown levels = Find("dropdownLevel").GetComponent<Dropdown>()!;
        Assert.Equal(GameData.AllChapter[2].totalLevel, levels.Options.Count);
        levels.Value = 4;
        Press("OnJump");
        ProgressData progress = User.userProgress.normalProgress;
        // Jumping to level 5 of chapter 2 counts chapter 1 as rewarded and no level of the new
        // chapter, and the lobby selects chapter 2. The panel closes itself, so it has to be
        // opened again below.
        Assert.Equal((2, 5, 1, 0, 2), (progress.chapter, progress.level, progress.chapterRewarded, progress.levelRewarded, LobbySystem.Instance.selectedChapterID));
        Assert.False(IsShown("objDebugPanel"));

        Tap("objBtnDebug");
        Press("OnDebugOpenItemList");
        // The second press must not fill the list twice; there is still one button for each item
        // that is shown.
        Press("OnDebugOpenItemList");
        Assert.Equal(GameData.allItem.dictItemData.Values.Count(static item => item.isShow), Find("objItemList").GetComponentsInChildren<Button>().Count(static each => each.Object.Name.StartsWith("item_")));
        int gems = ItemSystem.Instance.GetItemNum(ConstantItem.GEM);
        // The item's key is also the name of its button in the list.
        Tap(ConstantItem.GEM);
        Run(1);
        Assert.Equal(gems + 999999, ItemSystem.Instance.GetItemNum(ConstantItem.GEM));
    }

    [Fact]
    public void The_SDK_tells_why_and_goes_by_the_device_clock()
    {
        Start();
        Tap("objBtnDebug");
        Press("tab_api");
        Press("OnOpenGM");
        // Asks for an item so that the log has an entry, which the loop below then opens and
        // reads.
        HelvoSDK.OPSGetItem("v_revive");
        SceneObject panel = HVUIGm.Instance.Object;
        foreach (string text in (string[])["Log", "Read"])
        {
            // These buttons are found by their label, and the last match is taken. Buttons without
            // a label are passed over by the null check.
            Player.Tap(panel.GetComponentsInChildren<Button>().Last(button => button.Object.GetComponentInChildren<Label>()?.Text == text));
            Tick(2);
        }
        Assert.Contains(panel.GetComponentsInChildren<Label>(), static label => label.Text.Contains("Strategy") && label.Text.Contains("v_revive"));

        // In debug mode HVUTime goes by the device clock, so moving Clock.Source by three days
        // must move its UTC time equally.
        HVUTime.Instance.m_IsDebug = true;
        Clock.Source = static () => StartTime.AddDays(3);
        Assert.Equal(StartTime.AddDays(3), HVUTime.TimestampToDateTime(HVUTime.Instance.GetUTCTime()));
    }

    [Fact]
    public void A_login_is_counted()
    {
        Start();
        (int before, int today) = (User.userAnalytics.loginCount, User.userAnalytics.loginCountDaily);
        Tap("objBtnDebug");
        Press("tab_analytics");
        Press("OnDebugMixLogin");
        Assert.Equal((before + 1, today + 1), (User.userAnalytics.loginCount, User.userAnalytics.loginCountDaily));
    }

    /// <summary>
    /// The starting date is 31 March 2024. A month back there is no 31 February, so the day becomes
    /// the 29th, the last of that leap year's February. The time shown is five minutes past
    /// midnight in each case.
    /// </summary>
    [Theory]
    [InlineData("OnSetToLastDay", "2024-03-30")]
    [InlineData("OnSetToLastWeek", "2024-03-24")]
    [InlineData("OnSetToLastMonth", "2024-02-29")]
    public void The_last_login_can_be_moved_back(string action, string day)
    {
        Start();
        Tap("objBtnDebug");
        User.userAccount.loginTime = new DateTimeOffset(2024, 3, 31, 0, 0, 0, TimeSpan.Zero).ToUnixTimeSeconds();
        Press("tab_server");
        Press(action);
        Assert.Equal(day + " 00:05:00", Find("textLoginTime").GetComponent<Label>()!.Text);
    }

    [Fact]
    public void The_cloud_tools_show_the_time_and_hide_the_token()
    {
        Start();
        Tap("objBtnDebug");
        Press("tab_server");
        Press("OnSyncNetTime");
        // Only the beginning is compared, since the seconds have moved on since the start.
        Assert.StartsWith("2030-01-07 12:00", Find("textNetTime").GetComponent<Label>()!.Text);
        Press("OnGetJWEToken");
        // The label must show the masked form of the stored token and not the token itself.
        Assert.Equal(Utility.GetMasked(SecretPrefs.GetString("token")), Find("textToken").GetComponent<Label>()!.Text);
        string? udid = User.userAccount.udid;
        Press("OnRegisterNewAccount");
        Assert.NotEqual(udid, User.userAccount.udid);
        Press("OnFetchAccount");
    }

    /// <summary>
    /// A level of 0 marks input that is refused. 2,000,000,000 still fits an int, so it is read as
    /// a number and then limited to 1000.
    /// </summary>
    [Theory]
    [InlineData("0", 0)]
    [InlineData("ten", 0)]
    [InlineData("10", 10)]
    [InlineData("2000000000", 1000)]
    public void The_level_of_a_test_fight_is_bounded(string typed, int level)
    {
        // The error has to be announced before it is logged.
        if (level == 0) ExpectError("敌人等级错误");
        Start();
        Tap("objBtnDebug");
        DebuggerPawnBattle tool = Debugger.Instance.Object.GetComponentInChildren<DebuggerPawnBattle>()!;
        tool.Object.GetComponentInChildren<TextInput>()!.Text = typed;
        Press("OnDebugTest");
        Run(3);
        // Refused input leaves the panel open, and the test ends there; otherwise the panel closes
        // and the fight begins.
        Assert.Equal(level == 0, IsShown("objDebugPanel"));
        if (level == 0) return;
        Assert.Equal(GameStates.PawnBattle, Game.Instance.CurrentState);
        // All six enemies get the typed level and one star.
        Assert.Equal(Enumerable.Repeat((level, 1), 6), PawnBattleData.EnemyTeam.OrderBy(static each => each.Key).Select(static each => (each.Value.level, each.Value.star)));
    }

    private void Start()
    {
        // Set before the game starts, because the menu is made on the way to home only if the flag
        // is on.
        GameConfig.isDebugStart = true;
        StartToHome();
    }

    private void Tap(string name)
    {
        // Goes through the player's touch, unlike Press, so the button has to be within reach on
        // the screen.
        Player.Tap(Find(name).GetComponent<Button>()!);
        Tick(2);
    }

    /// <summary>Presses the button of the menu that is named after what it does.</summary>
    private void Press(string name)
    {
        // Calls the handler directly, so it works for buttons that a tap might not reach, such as
        // those scrolled out of view. The two ticks let the page react.
        Find(name).GetComponent<Button>()!.OnClick.Invoke();
        Tick(2);
    }
}
