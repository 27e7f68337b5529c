/*
 * Draws the tavern's counter from the events that TavernSystem sends, and passes presses back to
 * it. OnInit brings the views in one by one, OnRefresh changes their slots in place, and OnRatio
 * updates only progress, price and numbers. The first two hide the summon button through
 * OnRefreshUI, and OnAnimationShowEnd brings it back once the views have reported. View i stands
 * for slot i, which the presentation of a summon needs to find its result.
 */
using System.Collections;

namespace Gridhold;

/// <summary>The counter: three slots, the price of a summon, and the luck that gathers.</summary>
public sealed partial class UIBasicTavern : Component
{
    [Authored] private readonly Label textCost = null!;
    [Authored] private readonly Label textPoint = null!;
    [Authored] private readonly SceneObject objSummon = null!;
    [Authored] private readonly SceneObject objGiveUp = null!;
    [Authored] private readonly SceneObject objHubSkip = null!;
    [Authored] private readonly SceneObject objAutoSummon = null!;
    [Authored] private readonly SceneObject objRatio = null!;
    [Authored] private readonly Image imgBarFill = null!;
    [Authored] private readonly Image imgCard = null!;
    [Authored] private readonly Image imgCost = null!;
    [Authored] private readonly List<TavernRatioSlot> tavernRatioSlots = [];
    [Authored] private readonly TextTimerHandler textTimer = null!;
    [Authored] private readonly SlicedBar bar = null!;
    [Authored] private readonly Toggle skipToggle = null!;
    [Authored] private readonly TavernAutoSummon tavernAutoSummon = null!;
    [Authored] private readonly List<TavernSlotView> tavernSlotViews = [];
    [Authored] private readonly ClipPlayer anim = null!;

    /// <summary>
    /// Copied from the toggle. StopActing clears it, and the next UpdateProgress reads the toggle
    /// again.
    /// </summary>
    private bool isSkipAnimation;
    private int showEndCount;
    private Routine? showing;

    private static int RecruitStage => GameData.userData.userTavern.recruitStage;

    protected override void OnCreate()
    {
        for (int i = 0; i < tavernRatioSlots.Count; i++) tavernRatioSlots[i].curIndex = i;
        foreach (TavernSlotView view in tavernSlotViews) view.callback = OnAnimationShowEnd;
        EventManager.StartListening<UITavernArgs>(EventNameTavern.EVENT_BASIC_TAVERN_INIT, OnInit);
        EventManager.StartListening<UITavernArgs>(EventNameTavern.EVENT_BASIC_TAVERN_REFRESH_UI, OnRefresh);
        EventManager.StartListening<UITavernArgs>(EventNameTavern.EVENT_BASIC_TAVERN_RATIO_UI, OnRatio);
        EventManager.StartListening<UITavernSummonArgs>(EventNameTavern.EVENT_BASIC_TAVERN_SUMMON_UI, OnSummon);
        EventManager.StartListening<TavernAutoSummonArgs>(EventNameTavern.EVENT_BASIC_TAVERN_AUTO_SUMMON_UI, OnAutoSummon);
    }

    /// <summary>The countdown stands still behind another tab.</summary>
    protected override void OnEnable() => textTimer.OnCount(GameData.userData.userTavern.tavernTimer, 0, "", null);

    private void OnInit(UITavernArgs args)
    {
        tavernAutoSummon.Object.Active = objAutoSummon.Active = false;
        objHubSkip.Active = TavernSystem.Instance.GetShowRatioAndSkip();
        OnRefreshUI(args.basicArgs);
        for (int i = 0; i < tavernSlotViews.Count; i++)
        {
            tavernSlotViews[i].Object.Active = false;
            tavernSlotViews[i].Init(args.basicArgs.tavernSlotsList[i], args.basicArgs.ratio);
        }
        // The page may be opened again while the last entrance still runs; two at once would both
        // switch the views on and close them.
        showing?.Stop();
        showing = StartRoutine(ShowSlots());
    }

    /// <summary>The slots come in no order.</summary>
    private IEnumerator ShowSlots()
    {
        // Shuffles a copy, because tavernSlotViews must keep the order of the slots.
        List<TavernSlotView> views = [.. tavernSlotViews];
        Rng.Looks.Shuffle(views);
        foreach (TavernSlotView view in views)
        {
            view.Object.Active = true;
            yield return Pause.Game(0.05);
            view.SetClosed();
        }
    }

    private void OnAnimationShowEnd()
    {
        // With three views, the first two reports return here and the third shows the buttons.
        // OnRefreshUI sets the count back to zero for the next round.
        if (++showEndCount < tavernSlotViews.Count) return;
        objSummon.Active = true;
        objGiveUp.Active = RecruitStage != 0;
    }

    private void OnRefresh(UITavernArgs args)
    {
        // A hidden page skips the animation and its sound but still takes the new slots below.
        if (Object.ActiveInHierarchy)
        {
            anim.Play("animation_ui_tavern_refresh");
            AudioControl.Instance.PlaySFX("sfx_ui_tavern_refresh", 1f);
        }
        OnRefreshUI(args.basicArgs);
        for (int i = 0; i < tavernSlotViews.Count; i++) tavernSlotViews[i].ChangeSlot(args.basicArgs.tavernSlotsList[i], args.basicArgs.ratio);
    }

    private void OnRatio(UITavernArgs args)
    {
        UpdateProgress(args.basicArgs);
        RefreshCost(args.basicArgs.ratio);
        foreach (TavernSlotView view in tavernSlotViews) view.ChangeNum(args.basicArgs.ratio);
    }

    private void OnRefreshUI(UIBasicTavernArgs args)
    {
        LightUp(null);
        showEndCount = 0;
        RefreshCost(args.ratio);
        // Must follow RefreshCost, which shows the give-up button whenever the stage isn't 0; both
        // buttons have to wait for the views.
        objSummon.Active = objGiveUp.Active = false;
        UpdateProgress(args);
    }

    private void UpdateProgress(UIBasicTavernArgs args)
    {
        textTimer.OnCount(args.remainSec, 0, "", null);
        int threshold = TavernUtil.GetLucky(args.luckyTier).Points;
        string rarity = TavernUtil.GetLuckyShown(args.luckyTier).ToString().ToLowerInvariant();
        // The cast avoids an integer division: 6 of 15 points fill 0.4 of the bar, where whole
        // numbers would give 0.
        bar.OnSetFill((float)args.luckyPoint / threshold, 0.3f);
        textPoint.Text = $"{args.luckyPoint}/{threshold}";
        isSkipAnimation = skipToggle.IsOn;
        GameAssetsManager.Instance.AssignSpriteUI("ui_tavern_bar_fill_" + rarity, imgBarFill);
        GameAssetsManager.Instance.AssignIcon("shared_shard_" + rarity, imgCard);
    }

    /// <summary>Once a rotation has begun, its ratio stands.</summary>
    private void RefreshCost(int ratio)
    {
        // Stage 3, reached by the third summon, is priced as 2 below, since GetSummonCost logs an
        // error for anything higher.
        int stage = RecruitStage;
        objGiveUp.Active = stage != 0;
        objRatio.Active = TavernSystem.Instance.GetShowRatioAndSkip();
        // At stage 0 each slot offers its own ratio and the chosen one is marked. Later only the
        // first remains and shows the ratio in force, so at ratio 3 it reads 3 instead of 1.
        for (int i = 0; i < tavernRatioSlots.Count; i++)
        {
            if (stage == 0) tavernRatioSlots[i].Show(i + 1, ratio == i + 1);
            else if (i == 0) tavernRatioSlots[i].Show(ratio, true);
            else tavernRatioSlots[i].Object.Active = false;
        }
        // After the last summon the slots change; until then its price stands.
        (string item, int num) = TavernUtil.GetSummonCost(Math.Min(stage, 2), ratio);
        textCost.Text = "x" + Utility.GetNumColor(num, ItemSystem.Instance.GetItemNum(item));
        GameAssetsManager.Instance.AssignIcon(item, imgCost);
    }

    private void OnAutoSummon(TavernAutoSummonArgs args) => tavernAutoSummon.Init(args);

    private void OnRefreshSlot() => TavernSystem.Instance.OnOpenRefresh();

    private void OnRecruit()
    {
        // A press within a second after StopActing is dropped. Before the first summon
        // priceShownAt is double.MinValue, so nothing is held back.
        if (IsPriceRead) TavernSystem.Instance.OnSummon();
    }

    private void OnGiveUp() => TavernSystem.Instance.OnGiveUp();

    private void OnInfo() => TavernSystem.Instance.OnPreview(true);

    /// <summary>
    /// Summon reads the flag once, at its start, so a change while the light is running doesn't cut
    /// it short.
    /// </summary>
    private void OnSkipAnimation() => isSkipAnimation = skipToggle.IsOn;

    /// <summary>
    /// Takes the way through TavernSystem, whose event comes back to the overload above with the
    /// count.
    /// </summary>
    private void OnAutoSummon() => TavernSystem.Instance.OnOpenAutoSummon();
}
