namespace Gridhold;

/// <summary>
/// Summons gears: three slots that change every half hour, and two pools for research. The pages only draw what they are
/// sent.
/// </summary>
public sealed partial class TavernSystem : Singleton<TavernSystem>
{
    public const int slotNumber = 3;
    public const int refreshTime = 1800;

    private const string LackTip = "tip/tip_lack_item";
    private const int AUTO_SUMMON_COUNT = 100;
    private const int MAX_TOKENS = 99;

    /// <summary>Leads a new player to the first summon.</summary>
    private const string LESSON = "tut_t1006";

    private readonly UITavernArgs uiTavernArgs = new();

    private UserTavern userTavern = null!;
    private bool showRatioAndSkip;

    /// <summary>Something was summoned since the page opened.</summary>
    private bool isSummon;

    public void Init()
    {
        AddComponent<TavernPinHandler>().Init();
        userTavern = GameData.userData.userTavern;
        TavernUtil.Init();
        InitBasicData();
        InitResearchData();
        EventManager.StartListening<TimeArgs>(EventNameTime.EVENT_TIME_TICK, OnTick);
    }

    public void Open() => OpenPage().Forget();

    public void OnCloseUI()
    {
        if (isSummon) EventManager.TriggerEvent(EventNamePromo.EVENT_PROMO_ACTION, new UIPromoArgs { unlockType = PromoUnlockType.Tavern });
    }

    /// <summary>Several summons at once and skipped presentations are for players who know the tavern.</summary>
    public bool GetShowRatioAndSkip() => showRatioAndSkip;

    public void OnClickWishItem(string gearName) => GearSystem.Instance.OnClickGearInfo(gearName);

    /// <summary>Coins for the next round.</summary>
    public void OnBuyToken() => PopupManager.Instance.OnPopup(new PopupBuyItemArgs
    {
        target = "popup_buy_item",
        rewardItemName = ConstantItem.TOKEN_TAVERN,
        costItemName = ConstantItem.COIN,
        costItemCount = TavernUtil.tokenCost,
        limitCount = Math.Clamp(ItemSystem.Instance.GetItemNum(ConstantItem.COIN) / TavernUtil.tokenCost, 1, MAX_TOKENS),
        action = _ => SendBasic(EventNameTavern.EVENT_BASIC_TAVERN_RATIO_UI),
    });

    public void OnOpenAutoSummon() =>
        EventManager.TriggerEvent(EventNameTavern.EVENT_BASIC_TAVERN_AUTO_SUMMON_UI, new TavernAutoSummonArgs { autoSummonCount = AUTO_SUMMON_COUNT });

    /// <summary>The panel gathers the player's choice; nothing follows from it so far.</summary>
    public void OnStartAutoSummon(Rarity rarity, int ratio) { }

    /// <summary>For the developers' menu.</summary>
    public void OnGetToken()
    {
        RewardSystem.Instance.OnReward([new() { reward = ConstantItem.TOKEN_TAVERN, num = 15 }], RewardViewType.Overlay, null);
        SendBasic(EventNameTavern.EVENT_BASIC_TAVERN_RATIO_UI);
    }

    /// <summary>The slots have aged while the game was in the background. The next tick changes them if their time is up.</summary>
    public void OnApplyBackendTime()
    {
        userTavern.tavernTimer = (int)Math.Max(1, userTavern.tavernTimer - TimeManager.Instance.secTempAFK);
        SendBasic(EventNameTavern.EVENT_BASIC_TAVERN_RATIO_UI);
    }

    private async Task OpenPage()
    {
        await UIMain.Instance.OpenUI("tavern", UIPageType.Normal);
        HeaderControl.OnShowUIHideHub("ui_tavern", ["tavern", "coin", "gem"]);
        EventManager.TriggerEvent(EventNameTavern.EVENT_TAVERN_INIT);
        isSummon = isSummoning = false;
        showRatioAndSkip = GameData.ChapterID > 1;
        if (TutSystem.Instance.currentTutName == LESSON) SetTutorial();
        RefreshUI();
        SendBasic(EventNameTavern.EVENT_BASIC_TAVERN_INIT);
    }

    private void InitBasicData()
    {
        userTavern.ratio = Math.Max(1, userTavern.ratio);
        userTavern.tavernTimer = (int)Math.Max(0, userTavern.tavernTimer - Math.Max(0, TimeManager.Instance.secAFK));
        if (userTavern.userTavernSlotList is null || userTavern.tavernTimer == 0) OnRefreshItem();
    }

    private void OnTick(TimeArgs args)
    {
        if (--userTavern.tavernTimer > 0) return;
        // While a summon is shown, its slots stay.
        if (isSummoning) isNeedRefresh = true;
        else OnRefreshItem();
    }

    private void SendBasic(string eventName)
    {
        UIBasicTavernArgs basic = uiTavernArgs.basicArgs;
        basic.remainSec = userTavern.tavernTimer;
        basic.tavernSlotsList = tavernSlotList;
        basic.ratio = userTavern.ratio;
        basic.luckyPoint = userTavern.luckyPoint;
        basic.luckyTier = userTavern.luckyTier;
        EventManager.TriggerEvent(eventName, uiTavernArgs);
    }
}
