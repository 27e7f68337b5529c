/*
 * Shows one talent and passes the player's tap on to TalentSystem. UITalent calls RefreshLevel
 * when the page is set up, when this talent rises and after a new rank, and RefreshCost alone when
 * just the coins have changed. RefreshCost relies on the price and the footer that RefreshLevel
 * left behind, so RefreshLevel has to come first.
 */
using System.Collections;

namespace Gridhold;

/// <summary>One talent: what it gives, what the next level adds, and its price.</summary>
public sealed class TalentViewSlot : Component
{
    private const float BreathSeconds = 0.3f;
    private const float BreathSize = 0.2f;

    public int slotIndex;

    [Authored] private readonly Label textLevel = null!;
    [Authored] private readonly Label textTotal = null!;
    [Authored] private readonly Label textValue = null!;
    [Authored] private readonly Label textStep = null!;
    [Authored] private readonly Label textCost = null!;
    [Authored] private readonly SceneObject objMaxBg = null!;
    [Authored] private readonly SceneObject objMaxTitle = null!;
    [Authored] private readonly SceneObject objMaxFooter = null!;
    [Authored] private readonly SceneObject objCostFooter = null!;
    [Authored] private readonly SceneObject objBtnInfo = null!;
    [Authored] private readonly SceneObject objPin = null!;

    private Routine? breathing;
    private Vector2 restingScale;
    private int cost;

    /// <summary>Where the token of an upgrade sets out.</summary>
    public Vector2 TokenStart => objMaxTitle.Rect!.WorldCenter;

    public void RefreshLevel(UITalentItemArgs args)
    {
        objMaxBg.Active = objMaxTitle.Active = objMaxFooter.Active = args.isMaxLevel;
        textLevel.Object.Active = objCostFooter.Active = !args.isMaxLevel;
        // Only the remainder is shown: if SLOT_LEVELS were 10, level 23 would read as 3. A full
        // multiple gives 0, which is seen only while isMaxLevel is off.
        textLevel.Text = LocalizationUtility.GetDynamicLevelText(args.level % TalentUtil.SLOT_LEVELS);
        textTotal.Text = TalentSystem.Instance.ShowTotalAddition(slotIndex);
        textValue.Text = "+" + TalentUtil.GetAdditionText(slotIndex, args.attrValue);
        textStep.Text = "+" + TalentUtil.GetAdditionText(slotIndex, args.stepValue);
        cost = args.cost;
        RefreshCost();
    }

    public void RefreshCost()
    {
        int coins = ItemSystem.Instance.GetItemNum(ConstantItem.COIN);
        // At the maximum the footer is off, so the pin stays off however many coins there are.
        // Coins equal to the price are enough.
        objPin.Active = objCostFooter.Active && coins >= cost;
        if (objCostFooter.Active) textCost.Text = Utility.GetNumColor(cost, coins);
    }

    protected override void OnCreate() => restingScale = Object.LocalScale;

    /// <summary>
    /// A slot disabled in mid-breath would otherwise come back enlarged.
    /// </summary>
    protected override void OnDisable() => Object.LocalScale = restingScale;

    private void OnClickUpgrade()
    {
        TalentSystem.Instance.UpgradeTalent(slotIndex);
        // A quick second tap must end the running breath, or two routines would write the scale by
        // turns.
        breathing?.Stop();
        breathing = StartRoutine(Breathe());
    }

    /// <summary>
    /// The info texts are numbered from 1, so slotIndex 0 reads page_talent_slot_info_1.
    /// </summary>
    private void OnClickSlotAttr() => TooltipManager.Instance.ShowTooltipText(
        [
            LocalizationUtility.GetLocalization($"page/talent/page_talent_slot_info_{slotIndex + 1}"),
            LocalizationUtility.GetLocalization("page/talent/page_talent_all_bonus", TalentSystem.Instance.ShowTotalAddition(slotIndex)),
        ],
        objBtnInfo, objBtnInfo.Position, Direction.Top);

    private IEnumerator Breathe()
    {
        for (float time = 0f; time < BreathSeconds; time += GameTime.Delta)
        {
            // Half a sine wave: the scale rises from 1 to 1.2 at 0.15 seconds and is back near 1
            // at 0.3.
            Object.LocalScale = restingScale * (1f + (BreathSize * MathF.Sin(MathF.PI * time / BreathSeconds)));
            yield return null;
        }
        Object.LocalScale = restingScale;
    }
}
