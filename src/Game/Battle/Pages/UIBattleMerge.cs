/*
 * Runs the page between waves by listening to battle events and watching values in BattleData.
 * OnCreate notes the authored positions, on which the gear offer and the badges rest too, and
 * starts listening. OnInit sets the page up for a battle, while OnRegister and OnUnregister tie
 * the Show methods and the health bars to their sources and untie them. A token change redraws the
 * most, as ShowChip calls ShowExpandCost, which calls ShowHelp. Button presses go on to
 * BattleSystem, but a fight or a refresh may first be held back by a reminder.
 */
namespace Gridhold;

/// <summary>The page between the waves: the shop below the board, what tokens buy, and the button that starts the fight.</summary>
public sealed partial class UIBattleMerge : UIBase
{
    private const int MAX_EXPANSIONS = 10;
    private const float HIDDEN_DEPTH = 800f;

    private static readonly Rgba Red = new(1f, 0f, 0f, 1f);
    private static readonly Rgba Green = new(0f, 1f, 0f, 1f);

    [Authored] private readonly SceneObject transBottom = null!;
    [Authored] private readonly BattleBrickShopControl shopControl = null!;
    [Authored] private readonly SceneObject objExpandAd = null!;
    [Authored] private readonly SceneObject objRefreshAd = null!;
    [Authored] private readonly SceneObject objPreview = null!;
    [Authored] private readonly BattleBaseHealth battleBaseHealth = null!;
    [Authored] private readonly Label textExpandCost = null!;
    [Authored] private readonly Label textChip = null!;
    [Authored] private readonly Label textChipPerRefresh = null!;
    [Authored] private readonly Label textExpandCount = null!;
    [Authored] private readonly Label textLevel = null!;
    [Authored] private readonly Label textExp = null!;
    [Authored] private readonly Label textWave = null!;
    [Authored] private readonly SlicedBar barExp = null!;
    [Authored] private readonly SceneObject objBtnRefresh = null!;
    [Authored] private readonly SceneObject objBtnExpand = null!;

    /// <summary>
    /// Read from the scene in OnCreate, before any tween moves the shop, so that OnInit knows where
    /// to bring it back.
    /// </summary>
    private Vector2 bottomPosition;
    /// <summary>
    /// These three hold the last wave in which a reminder was given, with 0 for none yet.
    /// </summary>
    private int offersRemindedWave;
    private int fightRemindedWave;
    private int refreshRemindedWave;

    protected override void OnCreate()
    {
        bottomPosition = transBottom.Rect!.AnchoredPosition;
        rewardStartPosition = objADGear.Rect!.AnchoredPosition;
        hubBossElitePos = objHubBoss.Rect!.AnchoredPosition;
        EventManager.StartListening<UIBattleMergeArgs>(EventNameModeBattle.EVENT_BATTLE_MERGE_INIT_UI, OnInit);
        EventManager.StartListening<UIBattleMergeArgs>(EventNameModeBattle.EVENT_BATTLE_MERGE_REFRESH_UI, OnRefresh);
        EventManager.StartListening<UIBattleMergeArgs>(EventNameModeBattle.EVENT_BATTLE_MERGE_ON_REGISTER_EVENT_UI, OnRegister);
        EventManager.StartListening<UIBattleMergeArgs>(EventNameModeBattle.EVENT_BATTLE_MERGE_ON_UNREGISTER_EVENT_UI, OnUnregister);
        EventManager.StartListening<UIBattleMergeArgs>(EventNameModeBattle.EVENT_BATTLE_REFRESH_ITEM_UI, OnOfferADGear);
        EventManager.StartListening<UIBattleMergeArgs>(EventNameModeBattle.EVENT_BATTLE_SHOW_HEALTH_UI, OnShowHealth);
    }

    protected override void OnDestroy()
    {
        // The badge sequence loops without end and the countdown calls back into this page, so
        // both must stop before it goes.
        StopWarnings();
        countdown.Kill();
    }

    private void OnFight()
    {
        // The checks stop at the first that fails: a running fight ignores the press, a reminder
        // uses it up, and the badges rest only once OnWaveFight has returned true.
        if (!BattleData.isOnFight && !IsSomethingForgotten() && BattleSystem.Instance.OnWaveFight()) StopWarnings();
    }

    /// <summary>The fight clears the shop. Once a wave it points out what still has its use there, and what came off the deck.</summary>
    private bool IsSomethingForgotten()
    {
        int wave = BattleData.currentWave;
        // A group already pointed out in this wave stays empty, so it can't hold the fight back
        // again.
        List<BattleBrickObjectUI> gears = fightRemindedWave == wave ? [] : shopControl.GetGearsOffDeck();
        List<BattleBrickObjectUI> offers = offersRemindedWave == wave ? [] : shopControl.GetUsefulItems();
        if (!Remind([.. gears.Union(offers)], "tip/tip_battle_forgotten")) return false;
        // Offers count as seen after any reminder, gears only if some were among them. If the
        // first press in wave 3 finds useful items alone, a gear that comes off the deck later can
        // still cause one more reminder in that wave.
        offersRemindedWave = wave;
        if (gears.Count > 0) fightRemindedWave = wave;
        return true;
    }

    /// <summary>New offers are what the button is for, so the old ones may go without a word.</summary>
    private void OnRefreshItem()
    {
        int wave = BattleData.currentWave;
        // The wave is marked only if Remind showed something. With gears off the deck, the first
        // press highlights them and the next one refreshes.
        if (refreshRemindedWave != wave && Remind(shopControl.GetGearsOffDeck(), "tip/tip_battle_off_deck")) refreshRemindedWave = wave;
        else BattleSystem.Instance.OnRefreshBrick(false);
    }

    private static bool Remind(List<BattleBrickObjectUI> items, string text)
    {
        // False lets the caller go ahead and leaves its wave unmarked, so the opening battle and
        // the tutorial are not held up.
        if (items.Count == 0 || BattleData.IsOpening || TutSystem.Instance.isOnTutorial) return false;
        foreach (BattleBrickObjectUI item in items) item.ShowUpgradeGear();
        TipManager.Instance.OnTip(LocalizationUtility.GetLocalization(text));
        return true;
    }

    private void OnPause() => BattleSystem.Instance.OnPause();

    private void OnClickPreview() => PopupManager.Instance.OnPopup(new PopupArgs { target = "popup_battle_preview" });

    private void OnClickGetBrick() => BattleSystem.Instance.OnGetBrick();

    private void OnClickExpand() => BattleSystem.Instance.OnExpand();

    /// <summary>Once per battle, when the ship stands. The opening battle sends nothing along.</summary>
    private void OnInit(UIBattleMergeArgs? args)
    {
        HideADGear();
        // A mark left from an earlier battle would silence the reminder in the wave of the same
        // number.
        offersRemindedWave = fightRemindedWave = refreshRemindedWave = 0;
        shopControl.Remove();
        shopControl.Init();
        battleBaseHealth.Init();
        // An older slide would fight with the new one over the same position. The shop starts 800
        // below its place, waits 0.8 seconds and rises for 0.8, so it stands after 1.6.
        Tween.Kill(transBottom);
        transBottom.Rect!.AnchoredPosition = bottomPosition - new Vector2(0f, HIDDEN_DEPTH);
        transBottom.TweenAnchored(bottomPosition, 0.8f).SetDelay(0.8f).SetEase(Ease.OutSine);
        // Drawn directly, so the labels are right before any watched value changes.
        ShowWave(BattleData.currentWave);
        ShowExp(BattleData.inGameExp);
        ShowChip(BattleData.battleToken);
        ShowRefreshCost(BattleData.gearRefreshCost);
        ShowExpandCost(BattleData.expandCount);
        ShowWarnings(BattleData.uibattlePreviewArgs);
    }

    /// <summary>The first level brings in one thing after the other.</summary>
    private void OnRefresh(UIBattleMergeArgs args)
    {
        // In the first level the refresh button comes with wave 2 and the expand button with wave
        // 3; elsewhere both stand from the start.
        objBtnRefresh.Active = !BattleData.IsFirstLevel || BattleData.currentWave > 1;
        objBtnExpand.Active = !BattleData.IsFirstLevel || BattleData.currentWave > 2;
        HideADGear();
    }

    private void OnRegister(UIBattleMergeArgs args)
    {
        // Each subscription needs its match in OnUnregister, with the same method. The expand
        // count has none here: ShowChip redraws it when the tokens change.
        BattleData.currentWave.Subscribe(ShowWave);
        BattleData.inGameExp.Subscribe(ShowExp);
        BattleData.battleToken.Subscribe(ShowChip);
        BattleData.gearRefreshCost.Subscribe(ShowRefreshCost);
        BattleData.uibattlePreviewArgs.Subscribe(ShowWarnings);
        BattleData.battleWaveExpandCount.Subscribe(ShowHelp);
        BattleData.battleWaveRefreshCount.Subscribe(ShowHelp);
        BattleData.crewHelpCount.Subscribe(ShowHelp);
        // Without a base there is no health or mana to follow, but the values above stay
        // subscribed.
        if (BaseControl.Instance.BaseObject is not { } home) return;
        home.onHealthChange += battleBaseHealth.UpdateHealth;
        home.onManaChange += battleBaseHealth.UpdateMana;
    }

    private void OnUnregister(UIBattleMergeArgs args)
    {
        BattleData.currentWave.Unsubscribe(ShowWave);
        BattleData.inGameExp.Unsubscribe(ShowExp);
        BattleData.battleToken.Unsubscribe(ShowChip);
        BattleData.gearRefreshCost.Unsubscribe(ShowRefreshCost);
        BattleData.uibattlePreviewArgs.Unsubscribe(ShowWarnings);
        BattleData.battleWaveExpandCount.Unsubscribe(ShowHelp);
        BattleData.battleWaveRefreshCount.Unsubscribe(ShowHelp);
        BattleData.crewHelpCount.Unsubscribe(ShowHelp);
        HideADGear();
        if (BaseControl.Instance.BaseObject is not { } home) return;
        home.onHealthChange -= battleBaseHealth.UpdateHealth;
        home.onManaChange -= battleBaseHealth.UpdateMana;
    }

    /// <summary>A story wants the page to be still.</summary>
    private void OnShowHealth(UIBattleMergeArgs args) => battleBaseHealth.Object.Active = objPreview.Active = args.isShowHealthUI;

    private void ShowWave(int wave) =>
        textWave.Text = LocalizationUtility.GetLocalization("dynamic/wave_x_y", $"{wave}", $"{BattleData.totalWave}");

    private void ShowExp(int exp)
    {
        textLevel.SetNumber(BattleData.inGameLevel);
        // The cast keeps the fraction: 30 of 120 gives 0.25. Only the bar is clamped, so 150 of
        // 120 fills it while the text is handed 1.25.
        float share = BattleData.inGameExp / (float)BattleFormula.GetInGameLevelExpNeeded(BattleData.inGameLevel);
        barExp.OnSetFill(Math.Clamp(share, 0f, 1f));
        textExp.SetPercent(share);
    }

    private void ShowChip(int chips)
    {
        textChip.SetNumber(chips);
        // Having exactly the cost is enough: 20 tokens at a cost of 20 show green.
        bool isEnough = chips >= BattleData.gearRefreshCost;
        textChipPerRefresh.Color = isEnough ? Green : Red;
        // The expand cost is weighed against the same tokens, and this call also brings the crew's
        // signs up to date.
        ShowExpandCost(BattleData.expandCount);
    }

    private void ShowRefreshCost(int cost) => textChipPerRefresh.SetNumber(cost);

    private void ShowExpandCost(int count)
    {
        textExpandCost.SetNumber(BattleData.expandCost);
        textExpandCount.SetShare(count, MAX_EXPANSIONS, "/ ");
        // At 10 expansions both labels are red, however many tokens there are. At 9, with enough
        // tokens, the cost is green and the count white.
        bool isEnough = count < MAX_EXPANSIONS && BattleData.battleToken >= BattleData.expandCost;
        textExpandCost.Color = isEnough ? Green : Red;
        textExpandCount.Color = count < MAX_EXPANSIONS ? Rgba.White : Red;
        ShowHelp();
    }

    /// <summary>
    /// Fits the subscriptions, which hand over a number; it is ignored because the signs depend on
    /// several values at once.
    /// </summary>
    private void ShowHelp(int used) => ShowHelp();

    /// <summary>The crew's sign stands where it would help out: the scrap is short, and it has a hand free.</summary>
    private void ShowHelp()
    {
        // The wave's counters limit the help: the refresh sign goes at a count of 1, the expand
        // sign at 2, since 0 and 1 both pass. Tokens equal to the cost hide a sign too, as nothing
        // is short then.
        objRefreshAd.Active = CrewHelp.IsReady && BattleData.battleToken < BattleData.gearRefreshCost && BattleData.battleWaveRefreshCount < 1;
        objExpandAd.Active = CrewHelp.IsReady && BattleData.battleToken < BattleData.expandCost
            && BattleData.expandCount < MAX_EXPANSIONS && BattleData.battleWaveExpandCount <= 1;
    }
}
