/*
 * Fills the gem and ticket sections with one slot per offer, each from its own template, and shows
 * the time left in the week. Slots are drawn in the order they are sent.
 */
namespace Gridhold;

/// <summary>Gems, and vouchers for the crew's help.</summary>
public sealed class ShopViewTopUp : Component
{
    [Authored] private readonly SceneObject containerGem = null!;
    [Authored] private readonly SceneObject containerTicket = null!;
    [Authored] private readonly ShopViewTopUpSlot gemTemplate = null!;
    [Authored] private readonly ShopViewTopUpSlot ticketTemplate = null!;

    [Authored] private readonly TimeViewBase timeView = null!;

    public void Refresh(UIShopTopUpArgs args)
    {
        timeView.Refresh(args.time, null);
        // Both containers are emptied first, as each refresh clones all slots again.
        containerGem.DestroyChildren();
        containerTicket.DestroyChildren();
        foreach (UIShopSlotArgs slot in args.listGemSlotArgs) gemTemplate.Clone(containerGem).Init(slot);
        foreach (UIShopSlotArgs slot in args.listTicketSlotArgs) ticketTemplate.Clone(containerTicket).Init(slot);
    }
}
