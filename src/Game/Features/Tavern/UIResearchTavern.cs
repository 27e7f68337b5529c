/*
 * Fills the research page from what TavernSystem sends and hands each press back to it. A refresh
 * event carries the whole state of one pool, and OnRefresh rewrites every part of the page from
 * it, so nothing of the pool shown before remains. A select event opens the wish panel on top,
 * which the next refresh closes. No draw is counted or paid for here.
 */
using System.Globalization;

namespace Gridhold;

/// <summary>The research: one of two pools, drawn from singly or by ten.</summary>
public sealed class UIResearchTavern : Component
{
    [Authored] private readonly Label textWishCount = null!;
    [Authored] private readonly Label textCount = null!;
    [Authored] private readonly Label textAdCount = null!;
    [Authored] private readonly TextTimerHandler textTimer = null!;
    [Authored] private readonly SceneObject objAd = null!;
    [Authored] private readonly SceneObject objCoinOne = null!;
    [Authored] private readonly Label textCostOne = null!;
    [Authored] private readonly Label textCostTen = null!;
    [Authored] private readonly SceneObject objTime = null!;
    [Authored] private readonly SlicedBar barWish = null!;
    [Authored] private readonly List<Image> imgPrizes = [];
    [Authored] private readonly TavernWishInfo wishInfo = null!;

    protected override void OnCreate()
    {
        EventManager.StartListening<UIReserchTavernArgs>(EventNameTavern.EVENT_RESEARCH_TAVERN_REFRESH_UI, OnRefresh);
        EventManager.StartListening<UITavernWishArgs>(EventNameTavern.EVENT_RESEARCH_TAVERN_SELECT_UI, OnSelect);
    }

    private void OnRefresh(UIReserchTavernArgs args)
    {
        // The wish panel belongs to the state before this refresh, so it is closed before the pool
        // may change under it.
        wishInfo.OnClose();
        objTime.Active = args.isLimit;
        // The limited pool alone runs out. The timer's callback asks for the limited pool again,
        // which leads to a new refresh.
        if (args.isLimit) textTimer.OnCount(args.remainSec, 0, "", static () => TavernSystem.Instance.OnSwitchResearch(true));
        int wish = args.isLimit ? args.tavernArgs.selfSelectTimes : TavernUtil.conventionSelectCount;
        // At least 1, because the remainder below is taken by it and a zero would throw.
        int guarantee = Math.Max(1, args.isLimit ? args.tavernArgs.guaranteeTimes : TavernUtil.conventionGuaranteeCount);
        textWishCount.Text = string.Create(CultureInfo.InvariantCulture, $"{args.researchSelectCount}/{wish}");
        // The cast keeps the fraction: 3 of 10 fills 0.3, where whole numbers would give 0.
        barWish.OnSetFill((float)args.researchSelectCount / wish, 0.3f);
        // Draws left until the guarantee. With a guarantee of 10 and 23 draws made it shows 10 - 3
        // = 7; after exactly 20 it starts over at 10 and never shows 0.
        textCount.Text = LocalizationUtility.GetLocalization("page/tavern/triple", $"{guarantee - (args.researchCount % guarantee)}");
        // The free draw and the paid single draw take turns: isAD means the free one is used, so
        // just one of the two objects is active.
        objAd.Active = !args.isAD;
        objCoinOne.Active = args.isAD;
        textAdCount.Text = args.isAD ? "(1/1)" : "(0/1)";
        textCostOne.SetNumber(args.isLimit ? TavernUtil.limitOneCost : TavernUtil.conventionOneCost);
        textCostTen.SetNumber(args.isLimit ? TavernUtil.limitTenCost : TavernUtil.conventionTenCost);
        // Mythic gears come before Legendary ones, because ShowPrizes cuts the list off where the
        // pictures end.
        ShowPrizes(args.isLimit ? TavernUtil.limitProbGearDict[Rarity.Arcane] : [.. TavernUtil.probGearDict[Rarity.Mythic], .. TavernUtil.probGearDict[Rarity.Legendary]]);
    }

    /// <summary>The best that the pool has.</summary>
    private void ShowPrizes(List<GearArgs> gears)
    {
        // Goes by the pictures, not the gears. With five pictures and three gears the last two are
        // hidden; with seven gears the last two aren't shown.
        for (int i = 0; i < imgPrizes.Count; i++)
        {
            imgPrizes[i].Object.Active = i < gears.Count;
            if (i < gears.Count) GameAssetsManager.Instance.AssignIcon("gear_set_" + gears[i].gearName, imgPrizes[i]);
        }
    }

    private void OnSelect(UITavernWishArgs args) => wishInfo.Init(args);

    private void OnClickOne() => TavernSystem.Instance.OnResearch(1);

    private void OnClickTen() => TavernSystem.Instance.OnResearch(10);

    private void OnClickPreview() => TavernSystem.Instance.OnPreview(false);

    private void OnClickSelect() => TavernSystem.Instance.OnSelect();
}
