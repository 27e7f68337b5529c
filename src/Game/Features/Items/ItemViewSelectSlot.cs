/*
 * Plays two roles, told apart by slotIndex. With -1 it is a tile to fill: a tap opens the
 * selection popup, and the choice comes back through Refresh. With an index from 0 it is a
 * candidate, and a tap hands that index to the callback.
 */
namespace Gridhold;

/// <summary>A tile to choose an item for, or a candidate among those to choose from.</summary>
public sealed class ItemViewSelectSlot : Component
{
    [Authored] private readonly SceneObject objEmpty = null!;
    [Authored] private readonly SceneObject objView = null!;
    [Authored] private readonly SceneObject objSelect = null!;
    [Authored] private readonly ItemViewSlot itemViewSlot = null!;

    private List<ItemViewSlotArgs> listItemViewSlotArgs = [];
    private int slotIndex = -1;
    private Action<int>? callbackSelect;

    public void Init(List<ItemViewSlotArgs> listItemViewSlotArgs)
    {
        this.listItemViewSlotArgs = listItemViewSlotArgs;
        slotIndex = -1;
        SetEmpty(true);
    }

    public void Init(ItemViewSlotArgs itemViewSlotArgs, int slotIndex, Action<int>? callbackSelect)
    {
        this.slotIndex = slotIndex;
        this.callbackSelect = callbackSelect;
        Refresh(itemViewSlotArgs);
    }

    /// <summary>
    /// Doubles as the popup's callback. It leaves slotIndex alone, so a filled tile opens the popup
    /// again at the next tap.
    /// </summary>
    public void Refresh(ItemViewSlotArgs itemViewSlotArgs)
    {
        SetEmpty(false);
        itemViewSlot.Init(itemViewSlotArgs.itemName, itemViewSlotArgs.num);
    }

    public void SetEmpty(bool isEmpty)
    {
        objEmpty.Active = isEmpty;
        objView.Active = !isEmpty;
        // Cleared in both cases, so a refreshed tile is unselected until SetSelect marks it.
        objSelect.Active = false;
    }

    public void SetSelect(bool isSelect) => objSelect.Active = isSelect;

    private void OnClick()
    {
        if (slotIndex >= 0) callbackSelect?.Invoke(slotIndex);
        else PopupManager.Instance.OnPopup(new PopupItemSelectInfoArgs { target = "popup_item_select_info", listItemViewSlotArgs = listItemViewSlotArgs, callbackSelect = Refresh });
    }
}
