/*
 * Opens its lid on pickup and, half a second later, shows a wheel filled by BattleDropSystem.
 * Skills and winning places are drawn only when the popup opens, not when the chest falls.
 */
namespace Gridhold;

/// <summary>A chest that spins the wheel of skills.</summary>
public sealed class BattleDrop_Chestbox : BattleDropBase
{
    [Authored]
    public Animator chestAnimator = null!;

    public override void OnPickUp(BattleDropPicker? picker)
    {
        // The chest stays on the field while its lid opens, so a second touch in that time must
        // not start another popup.
        if (isPicked) return;
        isPicked = true;
        EnableCollider(false);
        chestAnimator.SetTrigger("Open");
        OpenSoon().Forget();
    }

    public override void OnHandleBattleDrop()
    {
        base.OnHandleBattleDrop();
        PopupManager.Instance.OnPopup(new PopupBattleChestboxRewardArgs
        {
            target = "popup_battle_chestbox_rewardwheel",
            skillArgs = BattleDropSystem.Instance.GetSkillsFromDeck(PopupBattleChestboxRewardArgs.SKILLSLOT_AMOUNT),
            indexs = BattleDropSystem.Instance.GetSkillSelections(),
        });
    }

    private async Task OpenSoon()
    {
        await Delay.Game(0.5);
        // The level may have ended over the opening lid.
        if (Alive(this)) OnHandleBattleDrop();
    }
}
