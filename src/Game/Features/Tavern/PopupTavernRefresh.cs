/*
 * Shows the price of new tavern slots in gems and, on a tap, pays and rolls them.
 */
namespace Gridhold;

public sealed class PopupTavernRefreshArgs : PopupArgs
{
    /// <summary>In gems.</summary>
    public int cost;
}

/// <summary>New slots for gems.</summary>
public sealed class PopupTavernRefresh : PopupBase
{
    [Authored] private readonly Label textCost = null!;

    private PopupTavernRefreshArgs popupArgs = null!;

    public override void OnOpen<T>(T args)
    {
        base.OnOpen(args);
        popupArgs = (args as PopupTavernRefreshArgs)!;
        textCost.Text = "x" + Utility.GetNumColor(popupArgs.cost, ItemSystem.Instance.GetItemNum(ConstantItem.GEM));
    }

    /// <summary>
    /// The roll and the closing sit in the callback, not after the call, so neither happens unless
    /// UseItem invokes it.
    /// </summary>
    private void OnClick() => ItemSystem.Instance.UseItem(ConstantItem.GEM, popupArgs.cost, () =>
    {
        TavernSystem.Instance.OnRefreshItemForced();
        OnClose();
    }, null, "tip/tip_lack_item");
}
