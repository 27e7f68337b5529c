namespace Gridhold;

/// <summary>The road of chapters: its levels, their chests, and the way on to the next sector.</summary>
public sealed partial class SectorSystem : Singleton<SectorSystem>
{
    /// <summary>The chapter that is shown.</summary>
    public int currentSectorID { get; private set; }

    public int totalSectorNum { get; private set; }

    private static UserProgress UserProgress => GameData.userData.userProgress;

    private static ProgressData Progress => UserProgress.normalProgress;

    public void Init() => totalSectorNum = GameData.AllChapter.Count;

    public void Open() => OpenPage().Forget();

    public void OnInitUI()
    {
        currentSectorID = Progress.chapter;
        EventManager.TriggerEvent(EventNameSector.EVENT_SECTOR_INIT_UI, new UISectorArgs { sectorID = currentSectorID });
    }

    public void OnRefreshUI() => EventManager.TriggerEvent(EventNameSector.EVENT_SECTOR_REFRESH_UI, new UISectorArgs { sectorID = currentSectorID });

    public void OnClose() => EventManager.TriggerEvent(EventNameSector.EVENT_SECTOR_CLOSE_UI);

    public void OnBack()
    {
        LobbySystem.Instance.Refresh();
        ModeHomeControl.OnOpen("lobby");
    }

    /// <summary>A level is won: the next one opens, or the way to the next sector.</summary>
    public void HandleSectorUnlock()
    {
        currentSectorID = Progress.chapter;
        if (Progress.level < GameData.AllChapter[currentSectorID].totalLevel) OnUnlockLevel();
        else OnPreUnlockSector();
        RankingSDK.JoinChapterRanking(null);
    }

    public void OnUnlockLevel() => UserProgress.UnlockLevel();

    public void OnPreUnlockSector()
    {
        UserProgress.PreUnlockChapter();
        // The leaderboards pay whoever was first to finish a chapter.
        AgentSystem.Instance.RefreshAgent();
    }

    /// <summary>What a level's chest holds: the same in every chapter, but for the stars that open the gears' next levels.</summary>
    public List<RewardArgs> GetSectorChestReward(int chapterID, int levelID)
    {
        (int gems, int tokens) = levelID switch
        {
            1 or 2 => (20, 1),
            3 or 4 => (30, 2),
            5 => (50, 3),
            _ => (0, 0),
        };
        if (gems > 0)
        {
            List<RewardArgs> rewards = [new() { reward = ConstantItem.GEM, num = gems }, new() { reward = ConstantItem.TOKEN_TAVERN, num = tokens }];
            if (levelID > 3) rewards.Add(new() { reward = ConstantItem.TOKEN_STAR, num = chapterID });
            return rewards;
        }
        Log.Error($"=== SectorSystem: 星球宝箱奖励错误: {chapterID}-{levelID} ===");
        return [];
    }

    public bool IsChestReached(int chapterID, int levelID) =>
        chapterID < Progress.chapter || (chapterID == Progress.chapter && (levelID < Progress.level || Progress.isReadyToUnlockSector));

    public bool IsChestClaimed(int chapterID, int levelID) =>
        chapterID <= Progress.chapterRewarded || (chapterID == Progress.chapterRewarded + 1 && levelID <= Progress.levelRewarded);

    /// <summary>Pays all chests up to this one that the player hasn't had yet.</summary>
    public void OnClaimChest(int chapterID, int levelID, Action? onRewardClosed)
    {
        List<RewardArgs> total = [];
        for (int level = Progress.levelRewarded + 1; level <= levelID; level++)
        {
            foreach (RewardArgs reward in GetSectorChestReward(chapterID, level))
            {
                if (total.Find(sum => sum.reward == reward.reward) is { } sum) sum.num += reward.num;
                else total.Add(reward);
            }
        }
        // Granting saves the game, so the chests must count as taken before.
        Progress.levelRewarded = Math.Max(Progress.levelRewarded, levelID);
        if (levelID == GameData.AllChapter[chapterID].totalLevel) Progress.chapterRewarded = chapterID;
        if (total.Count > 0) RewardSystem.Instance.OnReward(total, RewardViewType.Overlay, onRewardClosed);
        ActionArgs.Raise(ActionType.ItemReward);
        OnRefreshUI();
        if (total.Count == 0) onRewardClosed?.Invoke();
    }

    /// <summary>Where the way leads from a sector that is won.</summary>
    public string GetWayOn() =>
        LocalizationUtility.GetLocalization(Progress.chapterRewarded >= totalSectorNum ? "feature/challenge" : "page/lobby/warp");

    /// <summary>On to the next sector; from the last one, to the harder modes of all.</summary>
    public void OnWarp()
    {
        if (currentSectorID >= totalSectorNum)
        {
            ChallengeSystem.Instance.Open();
            return;
        }
        // A second touch must not carry the player past the sector that the first has opened.
        if (!Progress.isReadyToUnlockSector) return;
        EventManager.TriggerEvent(EventNameSector.EVENT_SECTOR_WARP);
        OnUnlockSector();
        WarpSystem.Instance.OnOpen();
    }

    public void OnUnlockSector()
    {
        UserProgress.UnlockChapter();
        currentSectorID = Progress.chapter;
        Log.Info($"=== SectorSystem: 解锁星球: {Progress.chapter} ===");
        FeatureSystem.Instance.OnCheckFeatureUnlock();
        OnAddPlotToSequenceTask();
        // This saves, and what the new sector has to tell must be in it.
        ActionArgs.Raise(ActionType.UnlockChapter);
    }

    /// <summary>The new sector's story waits for the player's arrival.</summary>
    public void OnAddPlotToSequenceTask()
    {
        ChapterData chapter = GameData.AllChapter[currentSectorID];
        if (chapter.plotName.Length > 0) SequenceTaskSystem.Instance.AddPlot(chapter.plotName);
        else if (chapter.plotSequenceID.Length > 0) SequenceTaskSystem.Instance.AddPlotSeq(chapter.plotSequenceID);
    }

    /// <summary>The player has arrived: home, where the new sector's story begins.</summary>
    public void OnArrived()
    {
        OnBack();
        SequenceTaskSystem.Instance.OnStarTriggerSeq();
    }

    private async Task OpenPage()
    {
        await UIMain.Instance.OpenUI("sector", UIPageType.Normal);
        HeaderControl.OnShowUIHideHub("ui_sector", ["profile", "energy"]);
        OnInitUI();
        ModeHomeControl.OnHideCurrentPage();
    }
}

/// <summary>The chapter that the sector page shows.</summary>
public sealed class UISectorArgs : UIBaseArgs
{
    public int sectorID;
}
