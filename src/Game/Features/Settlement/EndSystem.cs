namespace Gridhold;

/// <summary>
/// Settles a battle: counts it, shows the rewards and pays them when they are claimed. A battle is settled once and paid
/// once, also when the game ends in between: then the rewards wait in the run's file for the next start.
/// </summary>
public sealed partial class EndSystem : Singleton<EndSystem>
{
    private const int WIN_COINS = 100;
    private const int WIN_GEMS = 50;
    private const float FLIGHT_SECONDS = 2f;

    /// <summary>The end page waits for the claim.</summary>
    private bool isOpen;

    private static UserData User => GameData.userData;

    /// <summary>What the run has brought. A kill without coins is counted as 0 of them.</summary>
    private static List<RewardArgs> Collected => BattleData.GetItemRewardList(1).FindAll(static reward => reward.num > 0);

    public void Init() { }

    /// <summary>The end of a chapter battle.</summary>
    public void OnOpen(EndArgs args)
    {
        if (!Begin(GameStates.Battle)) return;
        BattleSystem.Instance.Settle();
        BattleUtil.OnDisableInput();
        if (args.isWin)
        {
            BookWin();
            FeatureSystem.Instance.OnCheckFeatureUnlock();
        }
        else if (args.isManualQuit)
        {
            AnalyticsControl.Instance.OnLogLevelQuit(BattleData.levelType, BattleData.chapterID, BattleData.levelID, BattleData.currentWave);
            Log.Info("=== EndSystem OnOpen 手动退出: 不计算失败 === ");
        }
        else
        {
            User.userStats.OnLevelFail();
            AnalyticsControl.Instance.OnLogLevelFail(
                BattleData.levelType, BattleData.chapterID, BattleData.levelID, BattleData.currentWave, BattleData.totalWave);
        }
        List<RewardArgs> rewards = Collected;
        KeepForLater(rewards);
        Show(new UIEndArgs { isWin = args.isWin, listRewardArgs = rewards, canTakeAD = rewards.Count > 0 }).Forget();
    }

    /// <summary>Pays and leaves the battle.</summary>
    /// <param name="returns">To the page that the battle was started from. Otherwise the player has another way to go.</param>
    public void OnClaim(int multiplier, bool returns = true)
    {
        if (Game.Instance.CurrentState == GameStates.PawnBattle)
        {
            OnPawnClaim(multiplier, returns);
            return;
        }
        if (!Finish()) return;
        List<RewardArgs> rewards = RewardSystem.Instance.OnReward(BattleData.GetItemRewardList(multiplier), RewardViewType.None, null);
        ActionArgs.Raise(ActionType.LevelRewardClaimed);
        LevelControl.OnQuitLevel(false);
        FlyToCounters(rewards);
        if (returns && BattleData.chapterMode != ChapterMode.Normal) ChallengeSystem.Instance.OnBattleEnd(BattleData.chapterMode);
    }

    /// <summary>An earlier victory has opened what lies behind this level.</summary>
    public static bool IsBooked()
    {
        ProgressData normal = User.userProgress.normalProgress;
        (int, int) next = ChallengeRules.GetProgress(User.userProgress, BattleData.chapterMode) is { } progress ? ChallengeRules.GetNext(progress)
            : normal.isReadyToUnlockSector ? (normal.chapter + 1, 1)
            : (normal.chapter, normal.level);
        return (BattleData.chapterID, BattleData.levelID) != next;
    }

    /// <summary>Home shows what the player had before, until the icons arrive.</summary>
    private void FlyToCounters(List<RewardArgs> rewards)
    {
        VFXControl.Instance.OnVFXFlayerBatch(rewards);
        foreach (RewardArgs reward in rewards)
        {
            if (!HeaderControl.isHeaderItem(reward.reward)) continue;
            int before = ItemSystem.Instance.GetItemNum(reward.reward) - reward.num;
            HeaderControl.OnUpdateHeaderItemNumDisplay(reward.reward, before, before, false);
            StartRoutine(TimerTick.Start(FLIGHT_SECONDS, () => HeaderControl.OnCheckHeaderItemRefresh(reward.reward, reward.num)));
        }
    }

    private static void BookWin()
    {
        BattleData.AddItemReward(ConstantItem.COIN, WIN_COINS);
        if (BattleData.chapterMode == ChapterMode.Normal)
        {
            if (!IsBooked()) SectorSystem.Instance.HandleSectorUnlock();
            BattleData.AddItemReward(ConstantItem.GEM, WIN_GEMS);
        }
        else if (!IsBooked()) User.userProgress.UnlockLevel(BattleData.chapterMode);
        User.userStats.OnLevelWin();
        AnalyticsControl.Instance.OnLogLevelWin(BattleData.levelType, BattleData.chapterID, BattleData.levelID);
    }

    /// <summary>Halts the battle, unless it is settled already or not fought any more.</summary>
    private bool Begin(GameStates battle)
    {
        if (isOpen || Game.Instance.CurrentState != battle)
        {
            Log.Info("=== EndSystem: this battle is over already ===");
            return false;
        }
        isOpen = true;
        BattleBehaviourManager.Instance.SetPause(true);
        return true;
    }

    private bool Finish()
    {
        if (!isOpen) return false;
        isOpen = false;
        BattleBehaviourManager.Instance.SetPause(false);
        return true;
    }

    private async Task Show(UIEndArgs args)
    {
        await UIMain.Instance.OpenUI("end", UIPageType.Normal);
        // Without the page there would be no way out of the battle.
        if (UIMain.Instance.uiCache.Get("ui_end") is null) OnClaim(1);
        else EventManager.TriggerEvent(EndEventName.EVENT_END_INIT_UI, args);
        EventManager.TriggerEvent(EventNamePromo.EVENT_PROMO_ACTION, new UIPromoArgs { unlockType = args.isWin ? PromoUnlockType.Progress : PromoUnlockType.BattleLost });
    }
}
