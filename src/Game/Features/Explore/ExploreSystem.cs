namespace Gridhold;

/// <summary>
/// The explore map: signals that the player scans one by one, each a chest, a fight or a lucky find. Only a seed is kept of
/// each; the rest follows from it. What a node brings is granted in the same call that marks it as cleared.
/// </summary>
public sealed partial class ExploreSystem : Singleton<ExploreSystem>
{
    private readonly List<Vector2> listExplorePosition = [];

    /// <summary>Its own, so that the battles of a seed don't depend on the maps that were drawn before them.</summary>
    private readonly Rng dice = new(~Rng.Rules.State);

    private UserExplore userExplore = null!;
    private List<ExploreData> currentExploreData = [];
    private int currentExploreIndex;
    private bool isReadyToLevelup;

    private UIExploreArgs Args => new() { exploreDataList = currentExploreData, currentExploreIndex = currentExploreIndex };

    public void Init()
    {
        userExplore = GameData.userData.userExplore;
        userExplore.exploreLevel = Math.Max(1, userExplore.exploreLevel);
        if (userExplore.listExplore.Count == 0) GenerateUserExplore();
        BuildNodes();
        EventManager.StartListening<TimeArgs>(EventNameTime.EVENT_TIME_TICK, OnTick);
        ApplyTime(TimeManager.Instance.secAFK);
    }

    public void Open() => OpenPage().Forget();

    public void RefreshUI() => EventManager.TriggerEvent(EventNameExplore.EVENT_EXPLORE_REFRESH_UI, Args);

    /// <summary>The signal has been scanned.</summary>
    public void OnExplore(int index)
    {
        currentExploreIndex = index;
        userExplore.listExplore[index].isExplored = true;
        ActionArgs.Raise(ActionType.ExploreUpdate);
    }

    /// <summary>Does what there is to do at a scanned node.</summary>
    public void OnPlayExplore(int index)
    {
        UserExploreData saved = userExplore.listExplore[index];
        if (saved.isClear) return;
        ExploreData node = currentExploreData[index];
        currentExploreIndex = index;
        switch (node.nodeType)
        {
            case ExploreNodeType.Chest when !saved.isReadyToClaim:
                saved.isCounting = true;
                saved.remainTimer = node.searchTime;
                UpdateTimer();
                break;
            case ExploreNodeType.Battle:
                LevelControl.OnPlayPawnBattle(new PawnBattleArgs
                {
                    pawmBattleType = PawnBattleType.Explore,
                    exploreArgs = new ExploreBattleArgs { exploreIndex = index, exploreData = node },
                });
                EventManager.TriggerEvent(EventNameExplore.EVENT_EXPLORE_CLOSE_UI);
                break;
            default:
                OnPassExplore();
                return;
        }
        ActionArgs.Raise(ActionType.ExploreUpdate);
    }

    /// <summary>Clears the current node. A fight is paid by its settlement, everything else here.</summary>
    public void OnPassExplore()
    {
        UserExploreData saved = userExplore.listExplore[currentExploreIndex];
        if (saved.isClear) return;
        // First the marks, then the goods: no save can hold the goods without the marks.
        saved.isClear = true;
        saved.isReadyToClaim = saved.isCounting = false;
        AddExp(1);
        ExploreData node = currentExploreData[currentExploreIndex];
        if (node.nodeType != ExploreNodeType.Battle) RewardSystem.Instance.OnReward(node.rewards, RewardViewType.Overlay, null);
        CheckLevelUp();
        EventManager.TriggerEvent(EventNameExplore.EVENT_EXPLORE_PASS_NODE, Args);
        ActionArgs.Raise(ActionType.ExploreUpdate);
    }

    public List<RewardArgs> GetCurrentEventReward() => currentExploreData[currentExploreIndex].rewards;

    /// <summary>Asks first, if something would be lost.</summary>
    public void OnPreExplore()
    {
        if (userExplore.exploreCount >= GetExploreDailyLimit(userExplore.exploreLevel)) return;
        if (userExplore.listExplore.TrueForAll(static node => node.isClear)) RefreshExplore();
        else PopupManager.Instance.OnPopup(new PopupExploreConfirmArgs { target = "popup_explore_confirm", onConfirm = RefreshExplore });
    }

    public void RefreshExplore()
    {
        userExplore.exploreCount++;
        userExplore.listExplore = [];
        GenerateUserExplore();
        BuildNodes();
        EventManager.TriggerEvent(EventNameExplore.EVENT_EXPLORE_EXPLORE, Args);
        ActionArgs.Raise(ActionType.ExploreUpdate);
    }

    public bool IsEventDone(int index) => userExplore.listExplore[index].isClear;

    /// <summary>The crew is still opening the chest.</summary>
    public bool IsEventCounting(int index) => userExplore.listExplore[index] is { isCounting: true, isReadyToClaim: false };

    private async Task OpenPage()
    {
        await UIMain.Instance.OpenUI("explore", UIPageType.Normal);
        HeaderControl.OnShowUIHideHub("ui_explore", ["gem"]);
        CheckLevelUp();
        RefreshUI();
    }
}
