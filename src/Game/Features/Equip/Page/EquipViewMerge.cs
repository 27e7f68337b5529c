/*
 * Draws the merge state of EquipSystem and passes its buttons back. Init builds a view for each
 * candidate and is needed whenever the candidate list itself changes; Refresh redraws the existing
 * views after a slot was filled or emptied. What is chosen isn't kept here but read from the
 * arguments each time.
 */
namespace Gridhold;

/// <summary>The anvil: an item, its equals, and what becomes of them.</summary>
public sealed class EquipViewMerge : Component
{
    [Authored] private readonly EquipViewSlotItem currentSlot = null!;
    [Authored] private readonly EquipViewSlotItem nextSlot = null!;
    [Authored] private readonly List<EquipViewSlotItem> listMergeSlot = [];
    [Authored] private readonly SceneObject objHint = null!;
    [Authored] private readonly SceneObject container = null!;
    [Authored] private readonly EquipViewSlotItem candidateTemplate = null!;
    [Authored] private readonly SceneObject objBtnMerge = null!;
    [Authored] private readonly SceneObject objBtnAuto = null!;
    [Authored] private readonly SceneObject objNoAuto = null!;

    private readonly List<EquipViewSlotItem> listItem = [];

    public void Init(UIEquipMergeArgs args)
    {
        listItem.Clear();
        container.DestroyChildren();
        foreach (UIEquipItemArgs _ in args.listEquipItemArgs) listItem.Add(candidateTemplate.Clone(container));
        Refresh(args);
        objBtnAuto.Active = args.canAutoMerge;
        objNoAuto.Active = !args.canAutoMerge;
    }

    public void Refresh(UIEquipMergeArgs args)
    {
        // Views and candidates are matched by position, so the list may not change its length or
        // order between Init and Refresh.
        for (int i = 0; i < listItem.Count; i++) listItem[i].InitByMerge(args.listEquipItemArgs[i]);
        bool hasMain = args.dictMergeSlot.Count > 0;
        objHint.Active = !hasMain;
        currentSlot.Object.Active = nextSlot.Object.Active = hasMain;
        if (hasMain)
        {
            // ConfigMergeSlot fills 0 and 1 together, so one entry means that both are there.
            currentSlot.InitByMergeSlot(args.dictMergeSlot[0], args.mergeData, 0);
            nextSlot.InitByMergeSlot(args.dictMergeSlot[1], args.mergeData, 1);
        }
        for (int i = 0; i < listMergeSlot.Count; i++)
        {
            // Key 2 belongs to the first view. A merge with one material leaves the others hidden.
            bool isUsed = args.dictMergeSlot.TryGetValue(i + 2, out UIEquipMergeSlotArgs? slot);
            listMergeSlot[i].Object.Active = isUsed;
            if (isUsed) listMergeSlot[i].InitByMergeSlot(slot!, args.mergeData, i + 2);
        }
        objBtnMerge.Active = args.IsReady;
    }

    private void OnClickBtnMerge() => EquipSystem.Instance.OnClickBtnMerge();

    private void OnClickBtnAuto() => EquipSystem.Instance.OnClickBtnAuto();

    private void OnClose()
    {
        Object.Active = false;
        // Before ShowShip, whose refresh shows only copies that aren't reserved.
        EquipSystem.Instance.ClearMerge();
        EquipSystem.Instance.ShowShip();
    }
}
