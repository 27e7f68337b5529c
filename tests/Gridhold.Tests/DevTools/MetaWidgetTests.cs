/*
 * Drives the developers' tools on seven pages around the battles and checks what they change in
 * the player's data. Start sets GameConfig.isDebugStart and brings the program to the home page;
 * Open then shows a page and taps "OnFold", after which Tap and Choose work the tools by the names
 * of their objects. Results are read from GameData.userData and from the systems' shared
 * instances, not from the widgets alone. Those and the two flags cleared in Dispose are static, so
 * a test must begin with Start and not lean on what another one left.
 */
namespace Gridhold.Tests;

/// <summary>The developers' tools on the pages around the battles.</summary>
public sealed class MetaWidgetTests : UiTest
{
    /// <summary>
    /// Pairs the type of a page's tools with the call that opens the page, so that one loop can
    /// treat them alike. A page added here must put its fold button first and the part that unfolds
    /// last among the children, as the loop relies on both.
    /// </summary>
    private static readonly (Type Widget, Action Open)[] pages =
    [
        (typeof(SectorDebug), static () => SectorSystem.Instance.Open()),
        (typeof(TavernDebug), static () => TavernSystem.Instance.Open()),
        (typeof(TaskDebug), static () => TaskSystem.Instance.Open()),
        (typeof(AgentDebug), static () => RankingSystem.Instance.Open()),
        (typeof(FundDebug), OpenFund),
        (typeof(DebugPopupGearInfo), static () => GearSystem.Instance.OnClickGearInfo(GEAR)),
        (typeof(LootDebug), static () => LootSystem.Instance.Open(false)),
    ];

    private const string GEAR = "101_gatling";

    private static UserData User => GameData.userData;

    public override void Dispose()
    {
        // The map test switches the level lock on and leaves it so; being static, both flags would
        // otherwise reach the next test.
        GameConfig.isDebugStart = BattleData.lockUnitLevelToFive = false;
        base.Dispose();
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Every_page_has_them_only_after_a_start_with_the_option(bool isDebugStart)
    {
        Start(isDebugStart);
        // Taken before any page is opened, so the comparison at the end covers opening, unfolding
        // and closing them all.
        string before = Save();
        foreach ((Type widget, Action open) in pages)
        {
            open();
            Run(1);
            // Searched by component from the roots of the scene. First throws if there is none, so
            // the tools have to exist without the option too; what differs is whether they are
            // active.
            SceneObject tools = Scene.Current.Roots.SelectMany(Below).First(each => each.Components.Any(widget.IsInstanceOfType));
            // The widget stands on both sides only to name the page when the assertion fails.
            Assert.Equal((widget, isDebugStart), (widget, tools.ActiveInHierarchy));
            // With the option the first button is tapped and must unfold the last child. Without
            // it no button within reach may belong to the tools, and the last child must stay
            // hidden.
            if (isDebugStart) Player.Tap(tools.GetComponentsInChildren<Button>().First());
            else Assert.DoesNotContain(Player.Reachable<Button>(), button => Below(tools).Contains(button.Object));
            Run(0.3);
            Assert.Equal(isDebugStart, tools.Children[^1].ActiveInHierarchy);
            PopupManager.Instance.CloseAll();
            // Copied to an array first, so that closing a page can't disturb the walk over the
            // pages still open.
            foreach (UIBase page in UIMain.Instance.groupActive.GetComponentsInChildren<UIBase>().ToArray()) page.CloseUI();
            MessageManager.Instance.CloseLoading();
            Run(0.5);
        }
        Assert.Equal(before, Save());
    }

    [Fact]
    public void On_the_map_they_move_the_player()
    {
        Start();
        Open(SectorSystem.Instance.Open);
        ProgressData progress = User.userProgress.normalProgress;
        Choose("dropdownLevel", "4");
        Tap("OnDebugCompleteLevel");
        Assert.Equal((1, 4), (progress.chapter, progress.level));
        Tap("OnDebugCompleteAllLevel");
        // Completing all goes past the chosen level 4 to level 6 and marks the sector as ready to
        // be unlocked.
        Assert.Equal((6, true), (progress.level, progress.isReadyToUnlockSector));

        foreach (string race in GameData.AllUnitRace.Keys)
        {
            Choose("dropdownRaceChapter", race);
            Tap("OnDebugJumpToRaceChapter");
            // Levels count from 1 and the list from 0, so progress.level 3 means entry 2.
            Assert.Equal(race, GameData.AllChapter[progress.chapter].listLevelAssets[progress.level - 1].unitRace);
        }
        // The jumps must also take back the unlock flag that completing all levels had set above.
        Assert.Equal((0, false), (progress.levelRewarded, progress.isReadyToUnlockSector));
        Choose("dropdownChapter", "3");
        Tap("OnDebugChangeChapter");
        Assert.Equal((3, 3), (progress.chapter, SectorSystem.Instance.currentSectorID));
        Assert.False(SectorSystem.Instance.IsChestClaimed(3, 1));
        // Value is an index from 0, so chapter 3 is entry 2.
        Assert.Equal(2, Find("dropdownChapter").GetComponent<Dropdown>()!.Value);

        Player.Tap(Find("toggle").GetComponent<Toggle>()!);
        Assert.True(BattleData.lockUnitLevelToFive);
        Assert.Equal(5, BattleData.CurrentUnitLevel);
    }

    [Fact]
    public void A_gear_grows_to_its_cap_for_nothing()
    {
        Start();
        Open(static () => GearSystem.Instance.OnClickGearInfo(GEAR));
        // Fetched once and read again after the taps, so the tools have to change this very object
        // and not put another in its place.
        UIGearItemArgs shown = GearSystem.Instance.uiGearItemArgs;
        int shards = ItemSystem.Instance.GetItemNum(ConstantItem.SHARD_GEAR_HEAD + GEAR);
        int stars = ItemSystem.Instance.GetItemNum(ConstantItem.TOKEN_STAR);
        Tap("OnGetShard");
        Tap("OnGetStar");
        Assert.Equal((shards + 100, stars + 100), (shown.levelData.count, ItemSystem.Instance.GetItemNum(ConstantItem.TOKEN_STAR)));
        // The first tap must reach the cap and the second must not go beyond it, both in the saved
        // gear and in the shown one.
        for (int i = 0; i < 2; i++)
        {
            Tap("OnUpgrade");
            int cap = MetaFormula.GetGearUpgradeNeedLevel(0);
            Assert.Equal((cap, cap), (User.userGear.dictGear[GEAR].level, shown.levelData.level));
        }
        // Still only the 100 shards from "OnGetShard" on top: the upgrades took none.
        Assert.Equal(shards + 100, ItemSystem.Instance.GetItemNum(ConstantItem.SHARD_GEAR_HEAD + GEAR));
    }

    [Fact]
    public void Crates_summons_and_tasks_come_at_once()
    {
        Start();
        Open(TaskSystem.Instance.Open);
        // Some tasks may be completable from the start, so the two taps are measured against this
        // count.
        int done = CountDone();
        Tap("OnCompleteFirstTask");
        Tap("OnCompleteFirstTask");
        Assert.Equal(done + 2, CountDone());
        Tap("OnRefreshDaily");
        // A refresh leaves nothing completable, but one entry for each task in the data.
        Assert.Equal((0, GameData.allTask.dictTaskData.Count), (CountDone(), User.userTask.dictUserTask.Count));
        Find("ui_task").GetComponent<UIBase>()!.CloseUI();

        Open(OpenFund);
        Tap("OnAddResearchTimes");
        Assert.Equal((10, 2), (User.userTavern.fundSummonCount, FundSystem.Instance.Unlocked[0].progress));
        PopupManager.Instance.CloseAll();

        Open(static () => LootSystem.Instance.Open(false));
        Tap("crate3");
        Assert.Equal(100, ItemSystem.Instance.GetItemNum("item_loot_box_3"));
    }

    [Theory]
    [InlineData("3", "12", 504, null)]
    [InlineData("2000000000", "0", 144000, null)]
    [InlineData("x", "24", 0, "Input day must be a number")]
    [InlineData("3", "", 0, "Input hour must be a number")]
    [InlineData("3", "24", 0, "Input hour must be between 0 and 24")]
    [InlineData("3", "-1", 0, "Input hour must be between 0 and 24")]
    public void The_other_captains_can_be_seen_on_another_day(string day, string hour, int growth, string? error)
    {
        if (error is not null) ExpectError(error);
        Start();
        Open(RankingSystem.Instance.Open);
        MessageManager.Instance.CloseLoading();
        int before = AgentSystem.Instance.ServerGrowth;
        Find("inputField1").GetComponent<TextInput>()!.Text = day;
        Find("inputField2").GetComponent<TextInput>()!.Text = hour;
        Find("OnServerSeedChange").GetComponent<Button>()!.OnClick.Invoke();
        Find("OnServerTimeJump").GetComponent<Button>()!.OnClick.Invoke();
        // After an error the growth must be what it was; the 0 in those rows isn't used.
        Assert.Equal(error is null ? growth : before, AgentSystem.Instance.ServerGrowth);
    }

    private static void OpenFund() => FundSystem.Instance.OnPopupFund("fund_tavern_1");

    private static int CountDone() => User.userTask.dictUserTask.Keys.Count(TaskSystem.Instance.CheckIsTaskCompletable);

    /// <summary>
    /// Four parts of the player's data as one text, so that a change in any of them shows as a
    /// difference. Other parts, such as userTavern, aren't compared.
    /// </summary>
    private static string Save() => SaveFormat.Write(User.userItem) + SaveFormat.Write(User.userProgress) + SaveFormat.Write(User.userGear) + SaveFormat.Write(User.userTask);

    private static void Choose(string dropdown, string option)
    {
        Dropdown list = Find(dropdown).GetComponent<Dropdown>()!;
        // The option must be spelt as in the list, since IndexOf gives -1 for anything else.
        list.Value = list.Options.ToList().IndexOf(option);
    }

    private void Start(bool isDebugStart = true)
    {
        // Set before the start, because the tools are shown or hidden according to how the program
        // was started.
        GameConfig.isDebugStart = isDebugStart;
        StartToHome();
    }

    /// <summary>Opens a page and unfolds its tools.</summary>
    private void Open(Action open)
    {
        open();
        Run(1);
        Tap("OnFold");
    }

    private void Tap(string name)
    {
        Player.Tap(Find(name).GetComponent<Button>()!);
        Run(0.6);
    }
}
