/*
 * Shows one codex entry as unlocked or locked and handles its click. A click on a locked unit
 * gives a tip and ends there; otherwise a waiting reward is claimed through HandbookSystem and
 * then the page's callback is invoked with the entry.
 */
namespace Gridhold;

/// <summary>A unit in the handbook. Of those not met yet only the outline is known.</summary>
public sealed class HandbookItem : Component
{
    [Authored] private readonly Image icon = null!;
    [Authored] private readonly Image outline = null!;
    [Authored] private readonly Label textName = null!;
    [Authored] private readonly SceneObject objLock = null!;
    [Authored] private readonly SceneObject objReward = null!;

    private UIHandbookItemArgs args = null!;
    private Action<UIHandbookItemArgs>? onClick;

    public void Init(UIHandbookItemArgs args, Action<UIHandbookItemArgs> onClick)
    {
        (this.args, this.onClick) = (args, onClick);
        GameAssetsManager.Instance.AssignIcon(args.unitArgs.unitName, args.isUnlock ? icon : outline);
        icon.Object.Active = args.isUnlock;
        textName.Text = LocalizationUtility.GetLocalization(args.unitArgs.displayName);
        textName.Object.Active = args.isUnlock;
        objLock.Active = !args.isUnlock;
        objReward.Active = args.haveReward;
    }

    private void OnClickItem()
    {
        if (!args.isUnlock)
        {
            TipManager.Instance.OnTip(LocalizationUtility.GetLocalization("page/handbook/locked"));
            return;
        }
        // GetReward clears haveReward on the entry in the shown list, which is this same object,
        // so a second click does not ask again.
        if (args.haveReward) HandbookSystem.Instance.GetReward(args.unitArgs.unitName);
        objReward.Active = false;
        // Comes after the claim because the page's handler marks the tabs anew, and HasReward must
        // by then see the new state.
        onClick?.Invoke(args);
    }
}
