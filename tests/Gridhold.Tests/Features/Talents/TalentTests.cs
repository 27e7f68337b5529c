/*
 * Plays the talent page with real taps and checks levels, coins, milestones and ranks, in memory
 * and in the saved file. Open starts a player whose talents fit a total level, and Upgrade taps
 * the button of one card without letting time pass. A level is bought at once, but the milestone
 * at each tenth level is granted later, and several tests look into that gap. Thirty levels, ten
 * in each of the three talents, make a rank.
 */
namespace Gridhold.Tests;

/// <summary>The talents as a player has them: taps, coins, milestones and ranks.</summary>
public sealed class TalentTests : UiTest
{
    private static UserTalent User => GameData.userData.userTalent;

    private static int Coins => ItemSystem.Instance.GetItemNum(ConstantItem.COIN);

    /// <summary>
    /// Parsed anew from the file on each access, so it shows what a restart would find.
    /// </summary>
    private UserTalent Saved => SaveFormat.Read<UserData>(Files.Read("user/userdata.json")!)!.userTalent;

    [Theory]
    [InlineData(0, 0, "Novice")]
    [InlineData(1, 1, "Scout 1-1")]
    [InlineData(10, 1, "Scout 1-10")]
    [InlineData(11, 1, "Scout 2-1")]
    [InlineData(20, 1, "Scout 2-10")]
    [InlineData(21, 2, "Gunner 1-1")]
    [InlineData(300, 15, "Immortal 2-10")]
    [InlineData(301, 16, "Starborn")]
    public void Ranks_have_names(int rank, int title, string name)
    {
        // No game is started here, so the texts for the names have to be loaded by hand.
        GameData.allLocalization = new();
        GameData.allLocalization.Init();
        Assert.Equal((title, name), (TalentUtil.GetRankName(rank), TalentUtil.GetRankShowName(rank)));
    }

    [Fact]
    public void Quick_taps_fly_to_the_bar_which_then_fills_once()
    {
        Open(0, 1000);
        // A level costs 425: two of them leave 150 of the 1000 coins, and the third tap is
        // refused.
        for (int i = 0; i < 3; i++) Upgrade(0);
        Assert.Equal([2, 0, 0], User.listTalentLevel);
        Assert.Equal(150, Coins);
        Run(1.5);
        Assert.Equal("2", Find("objHubLevel").Find("textLevel")!.GetComponent<Label>()!.Text);
        // The bar covers the 30 levels of a rank, and two are bought.
        Assert.Equal(2f / 30f, Find("rectBar").Rect!.AnchorMax.X, 1e-4f);
    }

    [Fact]
    public void The_tenth_level_pays_coins_once_whenever_the_game_ends()
    {
        Open(9, 10_000);
        Upgrade(1);
        Upgrade(1);
        // The first tap bought the tenth level; the second bought nothing, because the milestone
        // is still to be granted.
        Assert.Equal((0, 1), (User.takeRewardLevel, User.listTalentLevel[1]));
        for (int tick = 0; tick < 120; tick++)
        {
            Tick();
            UserData saved = SaveFormat.Read<UserData>(Files.Read("user/userdata.json")!)!;
            int bought = saved.userTalent.listTalentLevel.Sum() - 9;
            int paid = saved.userTalent.takeRewardLevel == 10 ? 1275 : 0;
            // The books must balance on the disk after each tick: coins plus 425 for the level,
            // less 1275 if the milestone is marked as taken. Saving the coins without the mark, or
            // the mark without the coins, would break the sum at that tick.
            Assert.Equal(10_000, saved.userItem.userItemDict[ConstantItem.COIN] + (425 * bought) - paid);
        }
        Assert.Equal((10, 10_000 - 425 + 1275), (User.takeRewardLevel, Coins));
    }

    [Theory]
    [InlineData(9, 10)]
    [InlineData(19, 20)]
    [InlineData(29, 30)]
    public void A_milestone_waits_for_a_player_who_left_too_soon(int level, int taken)
    {
        Open(level, 10_000);
        // Open fills the talents from the left, so level / 10 is the one with nine levels: 19
        // gives 10, 9, 0 and slot 1.
        Upgrade(level / 10);
        Tick(5);
        LobbySystem.Instance.Open();
        Run(2);
        // The level is on the disk but its milestone is not, which is the state that the next
        // start has to repair.
        Assert.Equal((taken - 10, taken), (Saved.takeRewardLevel, Saved.listTalentLevel.Sum()));

        Scene.Current.Clear();
        Tick();
        GameProgram.Start();
        for (int i = 0; i < 600 && !(Game.Exists && Game.Instance.CurrentState == GameStates.Home); i++) Tick();
        Run(1);
        TalentSystem.Instance.Open();
        // Opening the page again grants what was left over.
        Run(2);
        Assert.Equal((taken, taken / 30), (User.takeRewardLevel, User.advancedLevel));
        // Only the milestone at 10 pays coins; those at 20 and 30 leave just the price of the
        // level.
        Assert.Equal(taken == 10 ? 10_000 - 425 + 1275 : 10_000 - 425, Coins);
    }

    [Fact]
    public void A_new_rank_opens_ten_more_levels_of_each_talent()
    {
        Open(29, 10_000);
        // This talent already has its ten levels for rank 0, so the tap must cost nothing until
        // the rank rises.
        Upgrade(0);
        Assert.Equal(10_000, Coins);
        Upgrade(2);
        Run(2);
        Assert.Equal(1, User.advancedLevel);
        Assert.Equal(["200", "2.0%", "20%"], Below(Find("talentRewardView")).Where(static part => part.Name == "newValue").Select(static part => part.GetComponent<Label>()!.Text));
        Player.Tap(new Vector2(540, 300));
        Run(0.5);
        Upgrade(0);
        Assert.Equal([11, 10, 10], User.listTalentLevel);
        // 425 for the thirtieth level and 500 for the first one of the new rank.
        Assert.Equal(10_000 - 425 - 500, Coins);
    }

    /// <summary>
    /// Cells are counted from the far end of the path, so the index falls as the level rises: level
    /// 45 stands five cells before 902, and 9021 reaches cell 0.
    /// </summary>
    [Theory]
    [InlineData(0, 902)]
    [InlineData(45, 897)]
    [InlineData(9021, 0)]
    public void The_path_opens_where_the_player_stands(int level, int cell)
    {
        Open(level, 0);
        Player.Tap(Find("rank").Find("button")!);
        Run(1.5);
        Assert.Equal(cell, Find("scrolControl").GetComponent<TalentScrollControl>()!.jumpIndex);
        Assert.True(IsShown($"cell {cell}"));
        // Only a few cells exist at a time, although the path has hundreds.
        Assert.InRange(Find("steps").Children.Count, 5, 30);
        Player.Press(KeyCode.Escape);
        Run(0.3);
        Assert.False(IsShown("steps"));
    }

    [Fact]
    public void The_dot_tells_that_there_are_coins_to_spend()
    {
        // 500 coins pay for one level at 425; the 75 left are too few for another, so the dot goes
        // out.
        Open(0, 500);
        Assert.True(PinOn());
        Upgrade(0);
        Assert.False(PinOn());

        static bool PinOn() => Below(Find("tab_talent")).Any(static part => part.Name == "pinObject" && part.ActiveInHierarchy);
    }

    private void Open(int level, int coins)
    {
        StartToHome("en", player =>
        {
            (player.userProgress.normalProgress.chapter, player.userProgress.normalProgress.level) = (1, 5);
            player.userItem.userItemDict[ConstantItem.COIN] = coins;
            // Level 45 gives rank 1 with 15 levels over, which fill the talents from the left: 20,
            // 15 and 10, with milestones taken up to 40.
            int rank = level / 30;
            player.userTalent = new()
            {
                advancedLevel = rank,
                takeRewardLevel = level / 10 * 10,
                listTalentLevel = [.. Enumerable.Range(0, 3).Select(i => (10 * rank) + Math.Clamp(level - (30 * rank) - (10 * i), 0, 10))],
            };
        });
        Player.Tap(Find("tab_talent"));
        Run(0.5);
    }

    /// <summary>By the buttons of the page, as fast as a finger can.</summary>
    private void Upgrade(int slot)
    {
        SceneObject card = Below(Find("ui_mode_home_talent")).Where(static part => part.Name == "listTalentSlot").ElementAt(slot);
        // A card has more than one footer, so the active one is tapped, whatever state the card is
        // in.
        Player.Tap(card.Children.First(static part => part.Active && part.Name.EndsWith("Footer")));
    }
}
