/*
 * Holds the state of the player's equipment and changes it on behalf of the views. Init pairs the
 * saved record with the loaded item rows; Open brings up the page and sends it the state by
 * events. Taps arrive at OnClickItem, which goes on to merging or opens the details, and the item
 * opened there is what OnEquip, OnRemove and the level methods act on. Slots and Items share their
 * UserEquipArgs objects with the saved record, so a changed count reaches both, while entries have
 * to be added and removed in both places.
 */
namespace Gridhold;

/// <summary>
/// The ship's equipment: six slots with levels of their own, and what can be built into them. It isn't part of the game
/// yet; nothing starts it.
/// </summary>
public sealed partial class EquipSystem : Singleton<EquipSystem>
{
    private const int TIER_LEVELS = 10;
    private const int HIGHEST_TIER = 9;

    /// <summary>
    /// Decides what a tap means in OnClickItem; OnClickMerge turns it on, ShowShip off.
    /// </summary>
    private bool isMerge;

    public UIEquipArgs uiEquipArgs { get; private set; } = new();

    /// <summary>The item whose details are open.</summary>
    public UIEquipItemArgs? uiEquipSlotArgs { get; private set; }

    private static UserEquip userEquip => GameData.userData.userEquip;

    private Dictionary<EquipSlotType, UIEquipItemArgs> Slots => uiEquipArgs.dictEquipSlot;

    private List<UIEquipItemArgs> Items => uiEquipArgs.listEquipItem;

    /// <summary>
    /// Tier 0 allows level 10, tier 9 level 100.
    /// </summary>
    public static int GetLevelCap(int advancedLevel) => (advancedLevel + 1) * TIER_LEVELS;

    public async Task Init()
    {
        Dictionary<string, EquipArgs> rows = await DataCollection.Load<EquipDataCollection, string, EquipArgs>("all_equip", static all => all.listEquipData, static row => row.equipName);
        // No item has a skill so far.
        GameData.allEquipSkill ??= [];
        uiEquipArgs = new();
        foreach (EquipSlotType slot in Enum.GetValues<EquipSlotType>())
        {
            // Adds a slot only where the record has none, so saved levels stay.
            userEquip.dictEquipSlot.TryAdd((int)slot, new() { level = 1 });
            UserEquipSlotArgs saved = Saved(slot);
            // An unknown name gives no row, and the slot is then shown as empty.
            EquipArgs? row = saved.equipArgs is { } item ? rows.GetValueOrDefault(item.equipName) : null;
            Slots[slot] = new() { isEquiped = row is not null, level = saved.level, advancedLevel = saved.advancedLevel, equipArgs = row, userEquipArgs = row is null ? null : saved.equipArgs };
        }
        // An item that this game doesn't know stays in the player's record.
        foreach (UserEquipArgs item in userEquip.listEquip)
        {
            if (rows.TryGetValue(item.equipName, out EquipArgs? row)) Items.Add(new() { equipArgs = row, userEquipArgs = item });
        }
    }

    public void Open() => OpenPage().Forget();

    /// <summary>Back from merging to the ship.</summary>
    public void ShowShip()
    {
        isMerge = false;
        uiEquipArgs.equipSortType = EquipSortType.Quality;
        SortEquip();
        Raise(EventNameEquip.EVENT_EQUIP_REFRESH_UI);
    }

    /// <summary>
    /// Makes a new list and raises nothing, so callers have to tell the views. Equal entries keep
    /// their order, as the sort is stable.
    /// </summary>
    public void SortEquip() => uiEquipArgs.listEquipItem = uiEquipArgs.equipSortType == EquipSortType.Quality
        ? [.. Items.OrderByDescending(RarityOf)]
        : [.. Items.OrderBy(static item => item.equipArgs!.slotType).ThenByDescending(RarityOf)];

    public void OnClickFilter()
    {
        uiEquipArgs.equipSortType = uiEquipArgs.equipSortType == EquipSortType.Quality ? EquipSortType.SlotType : EquipSortType.Quality;
        SortEquip();
        Raise(EventNameEquip.EVENT_EQUIP_FILTER_REFRESH);
    }

    /// <param name="mergeSlotIndex">The merge slot that shows the item, or -1.</param>
    public void OnClickItem(UIEquipItemArgs item, int mergeSlotIndex)
    {
        // The result of a merge is only a picture until it is made.
        if (item.userEquipArgs is null || (mergeSlotIndex < 0 && !Items.Contains(item) && !Slots.ContainsValue(item))) return;
        if (mergeSlotIndex < 0 && (item.Left < 1 || item.isLock)) return;
        // While merging, a negative index is a candidate being chosen, 0 or 2 and up is an item
        // taken back from its merge slot, and 1, the result, only opens its details.
        if (isMerge && mergeSlotIndex < 0) OnClickMergeSlot(item);
        else if (isMerge && mergeSlotIndex != 1) OnClickSelected(mergeSlotIndex);
        else OpenInfo(item);
    }

    /// <summary>Builds the opened item in; what was there comes back.</summary>
    public void OnEquip()
    {
        if (uiEquipSlotArgs is not { } item || item.isEquiped || Slots[item.equipArgs!.slotType].IsSame(item)) return;
        // The old item has to leave first, as BuildIn overwrites the slot.
        TakeOut(item.equipArgs.slotType);
        UIEquipItemArgs built = item.Clone();
        built.userEquipArgs!.count = 1;
        // Takes one copy from the stack: of 3 in the hold, 2 remain and the built one counts 1.
        RemoveEquip(item);
        BuildIn(built);
        Changed();
    }

    public void OnRemove()
    {
        if (uiEquipSlotArgs is not { } item) return;
        TakeOut(item.equipArgs!.slotType);
        Changed();
    }

    public void OnUpgrade() => SetLevel(static slot => slot.level + 1);

    public void OnQuickUpgrade() => SetLevel(static slot => GetLevelCap(slot.advancedLevel));

    public void OnAdvanced()
    {
        // At tier 9 nothing happens; from 8 the slot still moves up to 9.
        if (uiEquipSlotArgs is not { } item || Saved(item.equipArgs!.slotType) is not { advancedLevel: < HIGHEST_TIER } slot) return;
        slot.advancedLevel++;
        ShowLevels(item);
    }

    private static int RarityOf(UIEquipItemArgs item) => item.userEquipArgs!.rarity;

    private static UserEquipSlotArgs Saved(EquipSlotType slot) => userEquip.dictEquipSlot[(int)slot];

    private async Task OpenPage()
    {
        // The page is awaited first, since it is what listens to these events. EVENT_EQUIP_INIT
        // then makes the slot views that the refresh in ShowShip fills.
        await UIMain.Instance.OpenUI("equip", UIPageType.Normal);
        HeaderControl.OnShowUIHideHub("ui_equip", ["gem", "coin"]);
        Raise(EventNameEquip.EVENT_EQUIP_INIT);
        ShowShip();
    }

    private void OpenInfo(UIEquipItemArgs item)
    {
        // Items in the hold don't follow the level changes of their slot, so the levels are copied
        // anew here.
        uiEquipSlotArgs = item;
        (item.level, item.advancedLevel) = (Saved(item.equipArgs!.slotType).level, Saved(item.equipArgs.slotType).advancedLevel);
        EventManager.TriggerEvent(EventNameEquip.EVENT_EQUIP_INFO_REFRESH, new UIEquipInfoArgs { uiEquipItemArgs = item, isMerge = isMerge });
    }

    private void SetLevel(Func<UserEquipSlotArgs, int> next)
    {
        // One step from below the cap can't pass it: at tier 0 level 9 becomes 10, and the next
        // call returns here.
        if (uiEquipSlotArgs is not { } item || Saved(item.equipArgs!.slotType) is not { } slot || slot.level >= GetLevelCap(slot.advancedLevel)) return;
        slot.level = next(slot);
        ShowLevels(item);
    }

    private static void ShowLevels(UIEquipItemArgs item)
    {
        UserEquipSlotArgs slot = Saved(item.equipArgs!.slotType);
        (item.level, item.advancedLevel) = (slot.level, slot.advancedLevel);
        GameSaver.Instance.OnSave();
        EventManager.TriggerEvent(EventNameEquip.EVENT_EQUIP_UPGRADE_REFRESH, item);
    }

    /// <summary>
    /// What the slot held is lost unless the caller has taken it out or used it up.
    /// </summary>
    private void BuildIn(UIEquipItemArgs item)
    {
        UserEquipSlotArgs slot = Saved(item.equipArgs!.slotType);
        (item.isEquiped, item.level, item.advancedLevel) = (true, slot.level, slot.advancedLevel);
        slot.equipArgs = item.userEquipArgs;
        Slots[item.equipArgs.slotType] = item;
    }

    private void TakeOut(EquipSlotType type)
    {
        UIEquipItemArgs built = Slots[type];
        if (built.userEquipArgs is null) return;
        UIEquipItemArgs item = built.Clone();
        item.isEquiped = false;
        AddEquip(item, 1);
        Saved(type).equipArgs = null;
        Slots[type] = new() { level = built.level, advancedLevel = built.advancedLevel };
    }

    /// <summary>
    /// Keeps one entry for each name and rarity. If there is one already, even with a count of 0,
    /// only its count grows and the given object is dropped.
    /// </summary>
    private void AddEquip(UIEquipItemArgs item, int count)
    {
        if (Items.Find(item.IsSame) is { } same)
        {
            same.userEquipArgs!.count += count;
            return;
        }
        item.userEquipArgs!.count = count;
        Items.Add(item);
        userEquip.listEquip.Add(item.userEquipArgs);
    }

    private void RemoveEquip(UIEquipItemArgs item)
    {
        // The count goes down within the condition; at 0 the entry leaves both the list and the
        // record.
        if (Items.Find(item.IsSame) is not { } same || --same.userEquipArgs!.count > 0) return;
        Items.Remove(same);
        userEquip.listEquip.Remove(same.userEquipArgs);
    }

    private void Changed()
    {
        GameSaver.Instance.OnSave();
        Raise(EventNameEquip.EVENT_EQUIP_REFRESH_UI);
    }

    private void Raise(string eventName) => EventManager.TriggerEvent(eventName, uiEquipArgs);
}
