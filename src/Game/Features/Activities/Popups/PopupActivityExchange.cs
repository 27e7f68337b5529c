/*
 * Lists what the event's tokens can buy, with the player's balance and the time left. OnOpen keeps
 * the args, which already hold the offers, and RefreshUI rebuilds the list from them. A purchase
 * goes to ActivitySystem with RefreshUI as its callback.
 */
namespace Gridhold;

/// <summary>Goods for the event's tokens.</summary>
public sealed class PopupActivityExchange : PopupBase
{
    [Authored] private readonly TimeViewBase timeViewBase = null!;
    [Authored] private readonly SceneObject container = null!;
    [Authored] private readonly ActivityExchangeSlot slotTemplate = null!;
    [Authored] private readonly Label textCount = null!;
    [Authored] private readonly Image imgToken = null!;

    private PopupActivityExchangeArgs args = new();

    public override void OnOpen<T>(T args)
    {
        base.OnOpen(args);
        this.args = (args as PopupActivityExchangeArgs)!;
        if (ActivitySystem.Instance.GetRecord((ActivityType)this.args.activityID) is { } record) timeViewBase.Refresh(ActivitySystem.GetSecondsLeft(record), null);
        RefreshUI();
    }

    private void RefreshUI()
    {
        // As the callback of a purchase, this can be reached when the popup is closed.
        if (!IsOpen) return;
        string token = ActivitySystem.GetTokenName(args.activityViewType);
        int haveCount = ItemSystem.Instance.GetItemNum(token);
        GameAssetsManager.Instance.AssignIcon(token, imgToken);
        textCount.SetNumber(haveCount);
        container.DestroyChildren();
        // False sorts before true, so sold-out offers go last. The sort is stable and otherwise
        // keeps the order given.
        foreach (ActivityExchangeSlotArgs slot in args.listActivityExchangeSlotArgs.OrderBy(static slot => slot.soldOut))
        {
            slotTemplate.Clone(container).Init(slot, haveCount, args.activityViewType, OnClickBuy);
        }
    }

    private void OnClickBuy(ActivityExchangeSlotArgs slot) => ActivitySystem.Instance.OnClickExchangeSlot(args.activityID, args.activityViewType, slot, RefreshUI);
}
