/*
 * Lays out one slot for each item on offer, marks the one tapped last and hands its item to the
 * caller on confirmation. A slot's index is the position of its item in the args, and that index
 * is all that a tap reports.
 */
namespace Gridhold;

public sealed class PopupItemSelectInfoArgs : PopupArgs
{
    public List<ItemViewSlotArgs> listItemViewSlotArgs = [];
    public Action<ItemViewSlotArgs>? callbackSelect;
}

/// <summary>The player takes one of several items.</summary>
public sealed class PopupItemSelectInfo : PopupBase
{
    private readonly List<ItemViewSelectSlot> listItemViewSelectSlot = [];

    [Authored] private readonly SceneObject rectTransform = null!;
    [Authored] private readonly ItemViewSelectSlot slotTemplate = null!;

    private PopupItemSelectInfoArgs args = null!;
    private int slotIndex = -1;

    public override void OnOpen<T>(T args)
    {
        base.OnOpen(args);
        this.args = (args as PopupItemSelectInfoArgs)!;
        rectTransform.DestroyChildren();
        for (int i = 0; i < this.args.listItemViewSlotArgs.Count; i++)
        {
            ItemViewSelectSlot slot = slotTemplate.Clone(rectTransform);
            slot.Init(this.args.listItemViewSlotArgs[i], i, OnClickItem);
            listItemViewSelectSlot.Add(slot);
        }
    }

    public void OnClickItem(int slotIndex)
    {
        this.slotIndex = slotIndex;
        // Goes through all slots, since the mark must leave the former one as well.
        for (int i = 0; i < listItemViewSelectSlot.Count; i++) listItemViewSelectSlot[i].SetSelect(i == slotIndex);
    }

    private void OnSelect()
    {
        // The index is -1 until the first tap. Confirming before that does nothing and leaves the
        // popup open.
        if (slotIndex < 0) return;
        // The caller gets the item before the popup closes.
        args.callbackSelect?.Invoke(args.listItemViewSlotArgs[slotIndex]);
        OnClose();
    }
}
