namespace Gridhold;

/// <summary>An item, and the two lesser ones that it would fall back to. There is no rule for it yet, so nothing is taken apart.</summary>
public sealed class EquipViewDowngrade : Component
{
    [Authored] private readonly EquipViewSlotItem equipItem = null!;
    [Authored] private readonly List<EquipViewSlotItem> listItemSlot = [];

    private SceneObject obj = null!;

    /// <param name="details">Closes with the downgrade, as its item is no more.</param>
    public void Init(UIEquipResetArgs args, SceneObject details)
    {
        obj = details;
        equipItem.Init(args.uiEquipItemArgs, true, false);
        listItemSlot[0].Init(args.downgradeOneArgs, false, true);
        listItemSlot[1].Init(args.downgradeTwoArgs, false, true);
    }

    private void OnClickDowngrade()
    {
        obj.Active = false;
        OnClose();
    }

    private void OnClose() => Object.Active = false;
}
