/*
 * Plays battles through a BattleHarness and checks what their end and the claim leave in the
 * player's progress, statistics and purse. Win starts level 1, collects 7 coins and reports the
 * victory; EndSystem.OnOpen then opens the settlement, and OnClaim pays the rewards multiplied by
 * its argument. A victory adds 100 coins to those collected and, in normal mode, 50 gems, which is
 * where the 107 and 50 in the tests come from. User and Purse read the live data afresh, so they
 * can be compared before and after a step.
 */
namespace Gridhold.Tests.Modes.Settlement;

/// <summary>Battles of the real game from their end to the claim.</summary>
public sealed class SettlementTests : GameTest
{
    private readonly BattleHarness harness;

    public SettlementTests()
    {
        Tolerate("的身体素材");
        Tolerate("UIModeBattle: selected page is null");
        Tolerate("no template found for popup_battle");
        harness = new BattleHarness(Loop);
        harness.Open();
    }

    private static UserData User => GameData.userData;

    private static (int Coins, int Gems) Purse => (ItemSystem.Instance.GetItemNum("item_coin"), ItemSystem.Instance.GetItemNum("item_gem"));

    [Fact]
    public void A_victory_opens_the_next_level_and_is_paid_once()
    {
        Win();
        // Progress and statistics move with the victory itself, while the purse stays empty until
        // the claim.
        Assert.Equal((2, 1, 0), (User.userProgress.normalProgress.level, User.userStats.winCount, User.userStats.failCount));
        Assert.Equal((0, 0), Purse);
        // Opened by hand for the same victory; the later checks show that neither the level nor
        // the win count moves a second time.
        EndSystem.Instance.OnOpen(new EndArgs { isWin = true });
        harness.Run(5);

        EndSystem.Instance.OnClaim(1);
        // The second claim must pay nothing, or the purse would hold 214 coins.
        EndSystem.Instance.OnClaim(1);
        Assert.Equal((107, 50), Purse);
        Assert.Equal((GameStates.Home, 2, 1), (Game.Instance.CurrentState, User.userProgress.normalProgress.level, User.userStats.winCount));
        Assert.False(BattleBehaviourManager.Instance.IsPaused);
    }

    [Fact]
    public void The_buttons_of_the_page_claim_plainly_or_double()
    {
        Win();
        harness.Run(0.2);
        // The button can't be reached right after the victory, so the test has to wait before it
        // taps.
        Assert.Null(Find("objBtnClaim"));
        harness.Run(2.2);
        Tap("objBtnClaimAd");
        harness.Until(() => Game.Instance.CurrentState == GameStates.Home, "The ad leads nowhere");
        // Twice the plain claim: 2 × 107 coins and 2 × 50 gems.
        Assert.Equal((214, 100), Purse);
        Assert.Null(Find("objBtnClaim"));
    }

    /// <summary>
    /// Leaving by hand isn't counted as a failure, a lost battle is. Both pay the 7 collected coins
    /// without the reward of a victory, and the level stays at 1.
    /// </summary>
    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 0)]
    public void What_was_collected_is_paid_after_a_loss_too(bool isManualQuit, int fails)
    {
        harness.Start(1, 1);
        BattleData.AddItemReward("item_coin", 7);
        EndSystem.Instance.OnOpen(new EndArgs { isManualQuit = isManualQuit });
        EndSystem.Instance.OnClaim(1);
        Assert.Equal((7, 0), Purse);
        Assert.Equal((1, fails, 0), (User.userProgress.normalProgress.level, User.userStats.failCount, User.userStats.winCount));
    }

    [Fact]
    public void A_level_won_again_opens_nothing_new()
    {
        // The player is already at level 4, so winning level 1 must not set the progress back to
        // 2.
        User.userProgress.normalProgress.level = 4;
        Win();
        Assert.Equal(4, User.userProgress.normalProgress.level);
    }

    [Fact]
    public void Harder_modes_have_their_own_progress_and_no_gems()
    {
        Win(ChapterMode.Hell);
        EndSystem.Instance.OnClaim(1);
        Assert.Equal((107, 0), Purse);
        Assert.Equal((1, 1, 0), (User.userProgress.normalProgress.level, User.userProgress.hellProgress.level, User.userProgress.hellProgress.rewarded));
    }

    [Fact]
    public void The_gold_bonus_counts_before_doubling_and_cutting()
    {
        harness.Start(1, 1);
        GlobalBonusData.goldBonus = 0.15f;
        BattleData.AddItemReward("item_gem", 7);
        // 7 × 1.15 = 8.05 is cut to 8. Doubled it is 16.1, cut to 16; without the bonus it would
        // be 14.
        Assert.Equal(8, Assert.Single(BattleData.GetItemRewardList(1)).num);
        EndSystem.Instance.OnOpen(new EndArgs());
        EndSystem.Instance.OnClaim(2);
        Assert.Equal((0, 16), Purse);
    }

    [Fact]
    public void Rewards_left_unclaimed_are_paid_at_the_next_start_and_never_again()
    {
        Win();
        // The victory is never claimed here. The first start pays it, and the second shows that
        // the saved battle is used up, as the purse stays the same and isReady is false.
        for (int start = 0; start < 2; start++)
        {
            GameProgram.Start();
            // Exists is asked first, so that Instance isn't touched before there is a game.
            harness.Until(() => Game.Exists && Game.Instance.CurrentState == GameStates.Home, "The game doesn't start again");
            harness.Run(1);
            Assert.Equal((107, 50), Purse);
            Assert.Equal((2, false), (User.userProgress.normalProgress.level, UserBattleData.Load().isReady));
        }
    }

    /// <summary>
    /// Gives null when no reachable control has this name, which the tests use to show that a page
    /// is closed. Tap relies on a hit, so its callers wait for the page first.
    /// </summary>
    private static Control? Find(string name) => Player.Reachable<Control>().Find(control => control.Object.Name == name);

    private void Tap(string name)
    {
        new Player(Loop).Tap(Find(name)!);
        Tick(2);
    }

    private void Win(ChapterMode mode = ChapterMode.Normal)
    {
        harness.Start(1, 1, mode);
        // Added between the start and the victory, so that the coins belong to this battle and are
        // paid together with its reward.
        BattleData.AddItemReward("item_coin", 7);
        BattleSystem.Instance.OnBattleWin();
    }
}
