/*
 * Plays battles through BattleHarness up to their end and follows what they earn into the player's
 * purse. While a battle runs, rewards gather in BattleData. Its end books the progress and the win
 * or loss, and the claim pays the items and leads back home. Win is the shared way to a victory
 * and leaves the expected coins in a field, while the other tests start a battle themselves and
 * lose it, quit it or save it halfway. Several tests claim or start twice, because nothing may be
 * paid or counted a second time.
 */
namespace Gridhold.Tests;

/// <summary>Battles of the real game from their end to the claim.</summary>
public sealed class SettlementTests : GameTest
{
    private readonly BattleHarness harness;

    /// <summary>What the won battle has brought: 100 for the victory, 7 from the start, and what the enemies dropped.</summary>
    private int coins;

    /// <summary>
    /// The test class is built anew for each test, so every one gets its own opened harness.
    /// </summary>
    public SettlementTests()
    {
        harness = new BattleHarness(Loop);
        harness.Open();
    }

    private static UserData User => GameData.userData;

    private static (int Coins, int Gems) Purse => (ItemSystem.Instance.GetItemNum("item_coin"), ItemSystem.Instance.GetItemNum("item_gem"));

    [Fact]
    public void A_victory_opens_the_next_level_and_is_paid_once()
    {
        Win();
        // The victory is booked before anything is claimed, while the purse is still empty.
        Assert.Equal((2, 1, 0), (User.userProgress.normalProgress.level, User.userStats.winCount, User.userStats.failCount));
        Assert.Equal((0, 0), Purse);
        // Opening the page again must not book the victory again: level and win count stay at 2
        // and 1 below.
        EndSystem.Instance.OnOpen(new EndArgs { isWin = true });
        harness.Run(5);

        // Conversations that wait at home hold the battle's loop again.
        User.userSequenceTask.listSeqTask.Clear();
        EndSystem.Instance.OnClaim(1);
        EndSystem.Instance.OnClaim(1);
        Assert.Equal((coins, 50), Purse);
        Assert.Equal((GameStates.Home, 2, 1), (Game.Instance.CurrentState, User.userProgress.normalProgress.level, User.userStats.winCount));
        Assert.False(BattleBehaviourManager.Instance.IsPaused);
    }

    [Fact]
    public void The_buttons_of_the_page_claim_plainly_or_double()
    {
        Win();
        harness.Run(0.2);
        // The buttons come late, so an early touch has nothing to hit.
        Assert.Null(Find("objBtnClaim"));
        harness.Run(2.2);
        Tap("objBtnClaimAd");
        harness.Until(() => Game.Instance.CurrentState == GameStates.Home, "The ad leads nowhere");
        // Doubling covers every reward: the 50 gems become 100, just as the coins do.
        Assert.Equal((2 * coins, 100), Purse);
        Assert.Null(Find("objBtnClaim"));
    }

    [Fact]
    public void A_lost_battle_counts_and_pays_what_was_collected()
    {
        harness.Start(1, 1);
        BattleData.AddItemReward("item_coin", 7);
        // With no revival left, the fall of the ship ends the battle.
        BattleData.reviveCount = 0;
        harness.Place("301_power", 1, 2, 3);
        Assert.Equal(BattlePhase.Fallen, harness.Fight());
        harness.Run(3.1);
        // Read before the claim and after the fight, since enemies may have dropped coins on top
        // of the 7.
        int collected = BattleData.itemRewardDict["item_coin"];
        EndSystem.Instance.OnClaim(1);
        Assert.Equal((collected, 0), Purse);
        Assert.Equal((1, 1, 0), (User.userProgress.normalProgress.level, User.userStats.failCount, User.userStats.winCount));
    }

    [Theory]
    [InlineData(7)]
    [InlineData(0)]
    public void A_battle_that_is_left_counts_as_nothing_but_pays_too(int collected)
    {
        harness.Start(1, 1);
        BattleData.AddItemReward("item_coin", collected);
        harness.Run(1);
        BattleSystem.Instance.OnPause();
        harness.Run(1);
        // The path tells this button from the one in the resume popup, which is named quit as
        // well.
        new Player(Loop).Tap(Player.Reachable<Button>().First(button => button.Object.Path.EndsWith("popup_battle_pause/frame/row/quit", StringComparison.Ordinal)));
        Confirm();
        harness.Run(2.5);
        // Nothing can't be doubled.
        Assert.Equal((collected > 0, collected > 0), (Find("objBtnClaimAd") is not null, Scene.Current.FindAll<ItemViewSlot>().Any(static item => item.Object.ActiveInHierarchy)));
        Tap("objBtnClaim");
        Assert.Equal((collected, 0), Purse);
        // Leaving is not a defeat, so the count of failures stays at 0.
        Assert.Equal((GameStates.Home, 0), (Game.Instance.CurrentState, User.userStats.failCount));
    }

    [Fact]
    public void A_defeat_tells_who_hurt_the_ship_and_leads_to_the_gears()
    {
        harness.Start(1, 2);
        harness.Place("301_power", 1, 2, 3);
        BattleData.reviveCount = 0;
        harness.Fight();
        harness.Run(6);
        // The enemy type with the highest total damage. Its translated name must stand on the
        // page.
        string worst = BattleData.dictDamageTaken.MaxBy(static enemy => enemy.Value).Key;
        string name = LocalizationUtility.GetLocalizationMapping(GameData.AllUnit[worst].displayName);
        Assert.Contains(Scene.Current.FindAll<Label>(), label => label.Object.ActiveInHierarchy && label.Text == name);
        Tap("objBtnGears");
        harness.Run(1);
        Assert.Equal(GameStates.Home, Game.Instance.CurrentState);
        Assert.Contains(Scene.Current.FindAll<UIGear>(), static page => page.Object.ActiveInHierarchy);
    }

    /// <summary>
    /// No merges bring the advice, 20 merges keep it away.
    /// </summary>
    [Theory]
    [InlineData(0, true)]
    [InlineData(20, false)]
    public void Who_hardly_merges_is_told_to(int merges, bool isTold)
    {
        harness.Start(1, 2);
        harness.Place("301_power", 1, 2, 3);
        BattleData.reviveCount = 0;
        // Set directly, because the fight itself merges nothing here.
        BattleData.mergeCount = merges;
        harness.Fight();
        harness.Run(6);
        string advice = LocalizationUtility.GetLocalization("page/end/advice_merge");
        Assert.Equal(isTold, Scene.Current.FindAll<Label>().Any(label => label.Object.ActiveInHierarchy && label.Text == advice));
    }

    [Fact]
    public void A_run_that_is_not_taken_up_again_pays_what_it_had()
    {
        harness.Start(1, 1);
        BattleData.AddItemReward("item_coin", 7);
        // Saved in the middle of the run and then started anew, as if the game had been closed
        // during the battle.
        BattleData.SaveUserBattleData();
        GameProgram.Start();
        harness.Until(() => Player.Reachable<Button>().Exists(IsGiveUp), "Nobody asks about the battle");
        new Player(Loop).Tap(Player.Reachable<Button>().First(IsGiveUp));
        Confirm();
        harness.Run(1);
        Assert.Equal((7, 0), Purse);
        // The saved battle must be used up, or it would be offered and paid again at the next
        // start.
        Assert.False(UserBattleData.Load().isReady);

        static bool IsGiveUp(Button button) => button.Object.Path.Contains("popup_battle_resume", StringComparison.Ordinal) && button.Object.Name == "quit";
    }

    [Fact]
    public void A_level_won_again_opens_nothing_new()
    {
        // The player is already at level 4 and wins level 1, which must not move the progress
        // either way.
        User.userProgress.normalProgress.level = 4;
        Win();
        Assert.Equal(4, User.userProgress.normalProgress.level);
    }

    [Fact]
    public void The_last_level_of_a_world_tells_its_end_once()
    {
        (User.userProgress.normalProgress.chapter, User.userProgress.normalProgress.level) = (7, 5);
        List<SequenceTaskArgs> waiting = User.userSequenceTask.listSeqTask;
        // The first victory puts a conversation in the queue, the second one must not.
        foreach (bool isFirst in (bool[])[true, false])
        {
            // Emptied before each battle, so that the count shows what this victory has added.
            waiting.Clear();
            Win(chapter: 7, level: 5);
            Assert.Equal(isFirst, waiting.Count > 0);
            Assert.True(User.userProgress.normalProgress.isReadyToUnlockSector);
            waiting.Clear();
            EndSystem.Instance.OnClaim(1);
            harness.Run(1);
        }
    }

    [Fact]
    public void Harder_modes_have_their_own_progress_and_no_gems()
    {
        Win(ChapterMode.Hell);
        EndSystem.Instance.OnClaim(1);
        Assert.Equal((coins, 0), Purse);
        // The normal progress stays at level 1 although a battle was won, because the victory
        // belongs to the hell progress.
        Assert.Equal((1, 1, 0), (User.userProgress.normalProgress.level, User.userProgress.hellProgress.level, User.userProgress.hellProgress.rewarded));
    }

    [Fact]
    public void The_gold_bonus_counts_before_doubling_and_cutting()
    {
        harness.Start(1, 1);
        // Despite its name, this bonus raises gems too: 7 * 1.15 = 8.05, which is cut to 8, and a
        // double claim pays 16.
        GlobalBonusData.goldBonus = 0.15f;
        BattleData.AddItemReward("item_gem", 7);
        Assert.Equal(8, Assert.Single(BattleData.GetItemRewardList(1)).num);
        EndSystem.Instance.OnOpen(new EndArgs());
        EndSystem.Instance.OnClaim(2);
        Assert.Equal((0, 16), Purse);
    }

    [Fact]
    public void Rewards_left_unclaimed_are_paid_at_the_next_start_and_never_again()
    {
        Win();
        // Kept now, because the restarts below set the game up again.
        int kills = BattleData.enemyKilled;
        // The first start pays what was left, and the second must find nothing more to pay or
        // count.
        for (int start = 0; start < 2; start++)
        {
            GameProgram.Start();
            harness.Until(() => Game.Exists && Game.Instance.CurrentState == GameStates.Home, "The game doesn't start again");
            harness.Run(1);
            Assert.Equal((coins, 50), Purse);
            Assert.Equal((2, false), (User.userProgress.normalProgress.level, UserBattleData.Load().isReady));
            // The day's tasks count the battle too.
            Assert.Equal((kills, 1), (User.userTask.dictUserTask["task_kill"].doneNum, User.userTask.dictUserTask["task_level"].doneNum));
        }
    }

    /// <summary>
    /// Waits for the popup, then takes the last matching button that isn't the one for closing.
    /// </summary>
    private void Confirm()
    {
        harness.Run(0.8);
        new Player(Loop).Tap(Player.Reachable<Button>().Last(static button => button.Object.Path.Contains("popup_confirm", StringComparison.Ordinal) && button.Object.Name != "btnClose"));
    }

    /// <summary>
    /// Looks just among controls the player can reach, so null also means hidden or covered.
    /// </summary>
    private static Control? Find(string name) => Player.Reachable<Control>().Find(control => control.Object.Name == name);

    private void Tap(string name)
    {
        new Player(Loop).Tap(Find(name)!);
        Tick(2);
    }

    /// <summary>
    /// Wins with three strong gears whose level grows with the chapter: 40 in the first, 280 in the
    /// seventh.
    /// </summary>
    private void Win(ChapterMode mode = ChapterMode.Normal, int chapter = 1, int level = 1)
    {
        User.userGear.dictGear["101_gatling"].level = 40 * chapter;
        harness.Start(chapter, level, mode);
        harness.Place("101_gatling", 4, 1, 2);
        harness.Place("101_gatling", 4, 2, 3);
        harness.Place("101_gatling", 4, 3, 4);
        // One wave is enough, so the fight ends as soon as it is beaten.
        BattleData.totalWave = 1;
        BattleData.AddItemReward("item_coin", 7);
        harness.Fight();
        coins = BattleData.itemRewardDict["item_coin"];
        // At least 100 for the victory and the 7 added above. The upper bound catches rewards that
        // were added far too often.
        Assert.InRange(coins, 107, 1000);
    }
}
