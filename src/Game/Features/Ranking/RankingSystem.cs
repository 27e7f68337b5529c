namespace Gridhold;

/// <summary>The leaderboards: sends the player's scores, loads a board when it is first looked at, and gives likes.</summary>
public sealed class RankingSystem : Singleton<RankingSystem>
{
    private const int LIKES_PER_DAY = 3;
    private const int GEMS_PER_STAGE = 10;

    /// <summary>The boards that were loaded since the page was opened.</summary>
    private readonly List<RankingType> rankingTypeList = [];

    private RankingType rankingType;
    private bool hasJoined;

    private static Dictionary<string, List<string>> Likes => GameData.userData.userRanking.dictRankingLike;

    public void Init()
    {
        AddComponent<RankingPinControl>().Init();
        EventManager.StartListening<UIFeatureArgs>(EventNameFeature.EVENT_FEATURE_UNLOCK_TRIGGER_UI, OnFeatureUnlocked);
        EventManager.StartListening<ActionArgs>(EventNameAction.EVENT_ON_ACTION, OnAction);
        HVRWebRequestMgr.Instance.WentAway = TellAbsence;
    }

    public void Open() => OpenPage().Forget();

    public void RefreshUI()
    {
        if (GameConfig.main.productMode == ProductMode.DevOffline)
        {
            TipManager.Instance.OnTip("开发模式下无法加载排行榜");
            return;
        }
        rankingTypeList.Clear();
        EventManager.TriggerEvent(EventNameRanking.EVENT_RANKING_INIT);
    }

    public RankingType GetRankingType() => rankingType;

    /// <summary>Chooses a board. One that is here already is shown by the callback, another by an event once it has come.</summary>
    public void ChangeRankingType(RankingType type, Action callback)
    {
        rankingType = type;
        if (type == RankingType.Tower || rankingTypeList.Contains(type))
        {
            callback();
            return;
        }
        MessageManager.Instance.OnLoading();
        rankingTypeList.Add(type);
        RankingData.SetPlayer(type, null);
        if (type == RankingType.Chapter) RankingSDK.JoinChapterRanking(() => Load(type, RankingSDK.GetChapterRanking));
        else RankingSDK.JoinPowerRanking(() => Load(type, RankingSDK.GetPowerRanking));
    }

    /// <summary>Likes a captain of the current board. The callback runs when the like has reached them.</summary>
    public void OnClickLike(string userID, Action action)
    {
        if (!CheckCanLike(userID))
        {
            TipManager.Instance.OnTip(LocalizationUtility.GetLocalization("page/ranking/page_ranking_liked"));
            return;
        }
        if (Likes.Values.Sum(static liked => liked.Count) >= LIKES_PER_DAY)
        {
            TipManager.Instance.OnTip(LocalizationUtility.GetLocalization("page/ranking/page_ranking_liked_count"));
            return;
        }
        GetLiked().Add(userID);
        ActionArgs.Raise(ActionType.RankingLike);
        if (rankingType == RankingType.Power) RankingSDK.OnClickPowerLike(userID, action);
        else if (rankingType == RankingType.Chapter) RankingSDK.OnClickChapterLike(userID, action);
    }

    /// <summary>Whether this captain hasn't been liked today on the current board.</summary>
    public bool CheckCanLike(string userID) => !GetLiked().Contains(userID);

    /// <summary>Pays each of them that wasn't paid yet.</summary>
    public static void ClaimStages(IEnumerable<UserRankStageData> stages)
    {
        UserRankStageData[] open = [.. stages.Where(static stage => !stage.isClaimed)];
        if (open.Length == 0) return;
        // The reward is saved as it is granted, and must be crossed off by then.
        foreach (UserRankStageData stage in open) stage.isClaimed = true;
        RewardSystem.Instance.OnReward([new RewardArgs { reward = ConstantItem.GEM, num = GEMS_PER_STAGE * open.Length }], RewardViewType.Overlay, null);
        ActionArgs.Raise(ActionType.RankUpdate);
    }

    private List<string> GetLiked()
    {
        string board = rankingType.ToString().ToLowerInvariant();
        if (!Likes.TryGetValue(board, out List<string>? liked)) Likes[board] = liked = [];
        return liked;
    }

    private void Load(RankingType type, Action<Action<bool>> fetch)
    {
        RankingData.GetList(type).Clear();
        fetch(isSuccess =>
        {
            // The next look at the tab is another try.
            if (!isSuccess) rankingTypeList.Remove(type);
            MessageManager.Instance.CloseLoading();
            EventManager.TriggerEvent(EventNameRanking.EVENT_RANKING_REFRESH_UI);
        });
    }

    private static async Task OpenPage()
    {
        await UIMain.Instance.OpenUI("ranking", UIPageType.Normal);
        HeaderControl.OnShowUIHideHub("ui_ranking", null);
        Instance.RefreshUI();
    }

    /// <summary>The game goes on without its leaderboards, and says so.</summary>
    private static void TellAbsence()
    {
        if (TipManager.Exists) TipManager.Instance.OnTip(LocalizationUtility.GetLocalization("ranking/no_answer"));
    }

    private static void Join()
    {
        RankingSDK.JoinPowerRanking(null);
        RankingSDK.JoinChapterRanking(null);
    }

    private static void OnFeatureUnlocked(UIFeatureArgs args)
    {
        if (args.featureType == FeatureType.Ranking) Join();
    }

    /// <summary>Sends the scores once in each start: at home, when the power is known.</summary>
    private void OnAction(ActionArgs args)
    {
        if (hasJoined || args.action != ActionType.OnBackToLobby) return;
        hasJoined = true;
        if (GlobalFeatureData.CheckIsUnlock(FeatureType.Ranking)) Join();
    }
}
