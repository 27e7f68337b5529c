/*
 * Shows the single tile of the latest draw; OnOpen hides that tile until OnDraw, so nothing from
 * the previous chest is seen.
 */
namespace Gridhold;

/// <summary>The thing that has just come out.</summary>
public sealed class ChestViewDisplay : Component
{
    [Authored] private readonly ChestViewSlot displayChestSlotView = null!;

    public void OnOpen()
    {
        Object.Active = true;
        displayChestSlotView.OnHide();
    }

    public void OnClose() => Object.Active = false;

    public void OnDraw(UIChestItemViewArgs item) => displayChestSlotView.OnDraw(item);
}
