namespace Gridhold;

/// <summary>The rotations: what is rolled into the three slots, and when.</summary>
public sealed partial class TavernSystem
{
    private const int MAX_GEAR_LEVEL = 100;
    private const int FIRST_MYTHIC_REFRESH = 3;

    private static readonly string[] tutorialGears = ["101_gatling", "108_flamethrower", "104_frost"];

    /// <summary>A roll is due when the running summon has been shown.</summary>
    private bool isNeedRefresh;

    /// <summary>While set, every roll holds a Mythic gear.</summary>
    private bool isSpecialRefresh;

    /// <summary>The next summon is the one of the lesson.</summary>
    private bool isTut => userTavern.totalSummonCount == 0 && tavernSlotList.Select(static slot => slot.itemName).SequenceEqual(tutorialGears);

    private List<TavernSlot> tavernSlotList => userTavern.userTavernSlotList ?? [];

    private static Dictionary<string, GearArgs> Gears => GameData.allGear[GearType.Gear];

    /// <summary>Looks the slots over before they are shown, and rolls new ones if these are spent.</summary>
    public void RefreshUI()
    {
        foreach (TavernSlot slot in tavernSlotList) slot.isNew = IsNew(slot.itemName);
        if (isNeedRefresh || tavernSlotList.TrueForAll(static slot => slot.isReceived) || tavernSlotList.Exists(IsUseless)) OnRefreshItem();
    }

    public void OnRefreshItem()
    {
        isSpecialRefresh = false;
        RefreshItem(TavernUtil.baseProbDict);
    }

    /// <summary>The player has paid for new slots.</summary>
    public void OnRefreshItemForced()
    {
        userTavern.dailyRefresh++;
        RefreshItem(TavernUtil.paidProbDict);
    }

    public void OnOpenRefresh() => PopupManager.Instance.OnPopup(
        new PopupTavernRefreshArgs { target = "popup_tavern_refresh", cost = TavernUtil.GetRefreshCost(userTavern.dailyRefresh) });

    /// <summary>The lesson always meets the same gears, and the second of them is summoned. Nothing is laid out twice.</summary>
    public void SetTutorial()
    {
        if (isTut || userTavern.totalSummonCount > 0) return;
        userTavern.recruitStage = 0;
        userTavern.userTavernSlotList =
        [
            .. tutorialGears.Select(name => new TavernSlot
            {
                itemName = name,
                rarity = Gears[name].rarity,
                isNew = IsNew(name),
                shardNum = TavernUtil.Roll(TavernUtil.GetTutorialShards(Gears[name].rarity)),
            }),
        ];
    }

    private void RefreshItem(RarityChance[] table)
    {
        isNeedRefresh = false;
        userTavern.totalRefresh++;
        userTavern.recruitStage = 0;
        userTavern.tavernTimer = refreshTime;
        userTavern.ratio = 1;
        Rarity[] rarities = new Rarity[slotNumber];
        for (int i = 0; i < slotNumber; i++) rarities[i] = TavernUtil.GetRarity(table, Rng.Rules.Value());
        HandleSpecialCases(rarities);
        List<TavernSlot> slots = [];
        foreach (Rarity rarity in rarities) slots.Add(CreateSlot(rarity, slots));
        userTavern.userTavernSlotList = slots;
        ActionArgs.Raise(ActionType.TavernRefresh);
        SendBasic(EventNameTavern.EVENT_BASIC_TAVERN_REFRESH_UI);
    }

    /// <summary>Each rule may overrule the ones before.</summary>
    private void HandleSpecialCases(Rarity[] rarities)
    {
        if (userTavern.totalRefresh == FIRST_MYTHIC_REFRESH) rarities[0] = Rarity.Mythic;
        if (Array.TrueForAll(rarities, static rarity => rarity == Rarity.Common))
        {
            rarities[Rng.Rules.Range(0, slotNumber)] = Rng.Rules.Value() < 0.5f ? Rarity.Rare : Rarity.Uncommon;
        }
        HandleLuckyValue(rarities);
        if (isSpecialRefresh && !rarities.Contains(Rarity.Mythic)) rarities[Rng.Rules.Range(0, slotNumber)] = Rarity.Mythic;
    }

    private void HandleLuckyValue(Rarity[] rarities)
    {
        (int points, Rarity forced) = TavernUtil.GetLucky(userTavern.luckyTier);
        if (userTavern.luckyPoint < points) return;
        Log.Info($"=== TavernSystem : 触发幸运值刷新:{userTavern.luckyTier}");
        rarities[Rng.Rules.Range(0, slotNumber)] = forced;
        if (forced == Rarity.Mythic) isSpecialRefresh = true;
        userTavern.luckyPoint = 0;
        userTavern.luckyTier = userTavern.luckyTier >= 7 ? 0 : userTavern.luckyTier + 1;
    }

    private static TavernSlot CreateSlot(Rarity rarity, List<TavernSlot> placed)
    {
        GearArgs gear = DrawGear(rarity, placed);
        Log.Info($"=== TavernSystem: 刷新出道具:{gear.gearName} ===");
        return new TavernSlot
        {
            itemName = gear.gearName,
            rarity = gear.rarity,
            isNew = IsNew(gear.gearName),
            shardNum = TavernUtil.Roll(TavernUtil.GetSlotShards(gear.rarity)),
        };
    }

    /// <summary>
    /// A gear of the rarity that can still grow and isn't in another slot. Where there is none, the next lower rarity steps
    /// in, then the next higher; when all gears are grown, they come again.
    /// </summary>
    private static GearArgs DrawGear(Rarity rarity, List<TavernSlot> placed)
    {
        List<GearArgs> free = [.. Gears.Values.Where(gear => !placed.Exists(slot => slot.itemName == gear.gearName))];
        List<GearArgs> growing = free.FindAll(static gear => !IsGrown(gear.gearName));
        if (growing.Count > 0) free = growing;
        Rarity nearest = free.Select(static gear => gear.rarity).MinBy(other => other <= rarity ? rarity - other : 10 + (other - rarity));
        return Rng.Rules.Pick(free.FindAll(gear => gear.rarity == nearest));
    }

    /// <summary>Its gear is grown or gone from the game, and another could stand here.</summary>
    private bool IsUseless(TavernSlot slot) =>
        !Gears.ContainsKey(slot.itemName)
        || (!slot.isReceived && IsGrown(slot.itemName) && Gears.Keys.Any(name => !IsGrown(name) && !tavernSlotList.Exists(other => other.itemName == name)));

    private static bool IsNew(string gearName) => LevelOf(gearName) == 0;

    private static bool IsGrown(string gearName) => LevelOf(gearName) >= MAX_GEAR_LEVEL;

    private static int LevelOf(string gearName) => GameData.userData.userGear.dictGear.GetValueOrDefault(gearName)?.level ?? 0;
}
