/*
 * Turns equal items into one of the next rarity, by hand or all at once. OnClickMerge gathers the
 * candidates into a fresh uiEquipMergeArgs; the first item chosen lays out the merge slots,
 * further ones fill them, and OnClickBtnMerge takes the used copies off their counts and hands the
 * result to Receive. OnClickBtnAuto passes the slots by and works on the counts alone. What lies
 * in a slot is tracked by reserved and isLock on the shared item objects, so a slot must be
 * emptied through GiveBack, or its copy stays reserved.
 */
namespace Gridhold;

/// <summary>
/// Equal items become one of the next rarity. What lies in the merge slots is only reserved: the player's record changes
/// with the merge itself, at once.
/// </summary>
public sealed partial class EquipSystem
{
    private const int FIRST_MATERIAL = 2;

    public UIEquipMergeArgs uiEquipMergeArgs { get; private set; } = new();

    private Dictionary<int, UIEquipMergeSlotArgs> MergeSlots => uiEquipMergeArgs.dictMergeSlot;

    /// <summary>
    /// Empty slots have an entry too; they are left out here because RarityOf would fail on them.
    /// </summary>
    private IEnumerable<UIEquipItemArgs> Built => Slots.Values.Where(static item => item.userEquipArgs is not null);

    /// <summary>Begins merging, or begins again.</summary>
    public void OnClickMerge()
    {
        isMerge = true;
        // Comes before the candidates are gathered: Left leaves out reserved copies, so a stack
        // lying wholly in the slots would be missing.
        ClearMerge();
        List<UIEquipItemArgs> candidates = [.. Items.Where(static item => item.Left > 0), .. Built];
        foreach (UIEquipItemArgs item in candidates) item.isLock = false;
        uiEquipMergeArgs = new() { listEquipItemArgs = [.. candidates.Where(static item => Needed(item) > 0).OrderByDescending(RarityOf)] };
        uiEquipMergeArgs.canAutoMerge = uiEquipMergeArgs.listEquipItemArgs.Exists(CheckAutoMerge);
        RaiseMerge(EventNameEquip.EVENT_EQUIP_MERGE_REFRESH);
    }

    /// <summary>Whether the player has enough of it.</summary>
    public bool CheckAutoMerge(UIEquipItemArgs item)
    {
        // The built-in item counts as one copy itself. Below Mythic two are needed, so a built-in
        // item asks for one in the hold and a loose one for two; for Mythic it is two and three.
        int copies = Items.Find(item.IsSame)?.userEquipArgs!.count ?? 0;
        return Needed(item) is > 0 and var needed && copies >= needed - (item.isEquiped ? 1 : 0);
    }

    /// <summary>The first item is the one to be raised, the next ones are its material.</summary>
    public void OnClickMergeSlot(UIEquipItemArgs item)
    {
        if (MergeSlots.Count == 0)
        {
            ConfigMergeSlot(item);
            return;
        }
        if (FirstEmpty() is { } slot) Fill(slot, item);
        RaiseMerge(EventNameEquip.EVENT_EQUIP_MERGE_CHANGE_REFRESH);
    }

    public void OnClickSelected(int mergeSlotIndex)
    {
        if (mergeSlotIndex == 0)
        {
            // The other slots were laid out for the main item, so without it the merge begins
            // again.
            OnClickMerge();
            return;
        }
        if (!MergeSlots.TryGetValue(mergeSlotIndex, out UIEquipMergeSlotArgs? slot) || slot.isEmpty) return;
        GiveBack(slot);
        RaiseMerge(EventNameEquip.EVENT_EQUIP_MERGE_CHANGE_REFRESH);
    }

    /// <summary>Everything in the merge slots goes back to where it came from.</summary>
    public void ClearMerge()
    {
        foreach (UIEquipMergeSlotArgs slot in Sources()) GiveBack(slot);
        MergeSlots.Clear();
    }

    public void OnClickBtnMerge()
    {
        if (!uiEquipMergeArgs.IsReady) return;
        UIEquipItemArgs result = MergeSlots[1].uiEquipItemArgs!;
        // Read before ClearMerge, which empties the slots. A stack appears once for each copy
        // used, so three Mythic copies take its count from 3 to 0 in the loop below.
        UIEquipItemArgs[] used = [.. Sources().Select(static slot => slot.uiEquipItemArgs!)];
        ClearMerge();
        foreach (UIEquipItemArgs item in used.Where(static item => !item.isEquiped)) item.userEquipArgs!.count--;
        // If the built-in item was used in any place, the result takes its slot.
        Receive(result, Array.Exists(used, static item => item.isEquiped));
        GameSaver.Instance.OnSave();
        OnClickMerge();
    }

    /// <summary>Raises all that can be raised, each by one rarity.</summary>
    public void OnClickBtnAuto()
    {
        if (!uiEquipMergeArgs.canAutoMerge) return;
        ClearMerge();
        // Results wait here until the loops are done: adding them at once could change Items while
        // it is walked, and merge a result again in the same pass.
        List<(UIEquipItemArgs Item, bool IsBuilt)> results = [];
        foreach (UIEquipItemArgs item in Built.Where(CheckAutoMerge))
        {
            Items.Find(item.IsSame)!.userEquipArgs!.count -= Needed(item) - 1;
            results.Add((GetMergeResult(item), true));
        }
        foreach (UIEquipItemArgs item in Items)
        {
            // With 5 copies and 2 needed this runs twice and leaves 1.
            while (CheckAutoMerge(item))
            {
                item.userEquipArgs!.count -= Needed(item);
                results.Add((GetMergeResult(item), false));
            }
        }
        foreach ((UIEquipItemArgs item, bool isBuilt) in results) Receive(item, isBuilt);
        GameSaver.Instance.OnSave();
        OnClickMerge();
    }

    private static UIEquipItemArgs GetMergeResult(UIEquipItemArgs item)
    {
        UIEquipItemArgs result = item.Clone();
        result.isEquiped = false;
        result.userEquipArgs!.rarity++;
        result.userEquipArgs.count = 1;
        return result;
    }

    /// <summary>How many become one of the next rarity; 0 for the highest.</summary>
    private static int Needed(UIEquipItemArgs item) => (Rarity)RarityOf(item) switch
    {
        < Rarity.Mythic => 2,
        Rarity.Mythic => 3,
        _ => 0,
    };

    private static void Fill(UIEquipMergeSlotArgs slot, UIEquipItemArgs item)
    {
        (slot.uiEquipItemArgs, slot.isEmpty) = (item, false);
        item.reserved++;
        // There is just one of it, so it can't be chosen twice; a stack is held back by Left
        // instead.
        if (item.isEquiped) item.isLock = true;
    }

    private static void GiveBack(UIEquipMergeSlotArgs slot)
    {
        if (slot.uiEquipItemArgs is not { } item) return;
        item.reserved--;
        if (item.isEquiped) item.isLock = false;
        (slot.uiEquipItemArgs, slot.isEmpty) = (null, true);
    }

    private void ConfigMergeSlot(UIEquipItemArgs item)
    {
        MergeSlots[0] = new();
        Fill(MergeSlots[0], item);
        MergeSlots[1] = new() { uiEquipItemArgs = GetMergeResult(item), isEmpty = false };
        UserEquipArgs main = item.userEquipArgs!;
        uiEquipMergeArgs.mergeData = new() { itemName = item.equipArgs!.equipName, rarity = main.rarity, count = Needed(item) - 1 };
        // A Mythic item gets slots 2 and 3, a lesser one only slot 2.
        for (int i = 0; i < uiEquipMergeArgs.mergeData.count; i++) MergeSlots[FIRST_MATERIAL + i] = new();
        uiEquipMergeArgs.listEquipItemArgs.RemoveAll(other => other.equipArgs!.slotType != item.equipArgs.slotType);
        // The lock that Fill may have set on the main item is kept by the |=.
        foreach (UIEquipItemArgs other in uiEquipMergeArgs.listEquipItemArgs) other.isLock |= !other.IsSame(item);
        RaiseMerge(EventNameEquip.EVENT_EQUIP_MERGE_REFRESH);
    }

    private UIEquipMergeSlotArgs? FirstEmpty() => Sources().FirstOrDefault(static slot => slot.isEmpty);

    private IEnumerable<UIEquipMergeSlotArgs> Sources() => MergeSlots.Where(static slot => slot.Key != 1).OrderBy(static slot => slot.Key).Select(static slot => slot.Value);

    private void Receive(UIEquipItemArgs result, bool isBuilt)
    {
        if (isBuilt) BuildIn(result);
        else AddEquip(result, 1);
    }

    private void RaiseMerge(string eventName) => EventManager.TriggerEvent(eventName, uiEquipMergeArgs);
}
