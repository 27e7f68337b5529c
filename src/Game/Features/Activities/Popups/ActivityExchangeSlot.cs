/*
 * Shows one exchange offer: the goods, the price in the event's tokens and how many purchases
 * remain. Init fills the view from the args and keeps them together with the callback. A click on
 * buy hands the same args back, so the buying is done by whoever made the slot.
 */
using System.Globalization;

namespace Gridhold;

/// <summary>Something to get for tokens.</summary>
public sealed class ActivityExchangeSlot : Component
{
    [Authored] private readonly Label textName = null!;
    [Authored] private readonly ItemViewSlot itemViewSlot = null!;
    [Authored] private readonly Label textCost = null!;
    [Authored] private readonly Image imgCostIcon = null!;
    [Authored] private readonly SceneObject objHubCost = null!;
    [Authored] private readonly SceneObject objLimit = null!;
    [Authored] private readonly Label textLimit = null!;

    private ActivityExchangeSlotArgs args = new();
    private Action<ActivityExchangeSlotArgs>? onBuy;

    public void Init(ActivityExchangeSlotArgs args, int haveCount, ActivityViewType view, Action<ActivityExchangeSlotArgs> onBuy)
    {
        (this.args, this.onBuy) = (args, onBuy);
        ActivityExchangeSlotData slot = args.slotData;
        textName.Text = LocalizationUtility.GetLocalization(GameData.allItem.dictItemData[args.showItemName].displayName);
        itemViewSlot.Init(args.showItemName, slot.exchangeCount);
        textCost.Text = Utility.GetNumColor(slot.consumeCount, haveCount);
        // With a limit of 5 and 2 bought, the text is given "3" and "5".
        textLimit.Text = LocalizationUtility.GetLocalization("dynamic/remaining_x_y", Text(slot.limitCount - args.buyCount), Text(slot.limitCount));
        GameAssetsManager.Instance.AssignIcon(ActivitySystem.GetTokenName(view), imgCostIcon);
        // The price and the limit mark exclude each other, and soldOut is taken as given, not
        // worked out from the counts.
        objHubCost.Active = !args.soldOut;
        objLimit.Active = args.soldOut;
    }

    private static string Text(int num) => num.ToString(CultureInfo.InvariantCulture);

    private void OnClickBuy() => onBuy?.Invoke(args);
}
