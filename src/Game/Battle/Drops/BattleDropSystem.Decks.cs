/*
 * Deals the random contents of drops: item keys, skills and winning places for the chest wheel,
 * and hero upgrades. SortShards fills the shard lists by rarity when the system is initialised,
 * and DealDecks builds the upgrade deck and the wheel places when a level starts. Until then both
 * arrays are empty, and the methods that read them return empty results. The upgrade deck keeps
 * its position between calls, so successive drops go on through the same deck.
 */
namespace Gridhold;

/// <summary>What chests, supplies and shards are dealt from.</summary>
public sealed partial class BattleDropSystem
{
    private readonly Dictionary<Rarity, List<string>> rarityGearShardDict = new()
    {
        [Rarity.Common] = [],
        [Rarity.Uncommon] = [],
        [Rarity.Rare] = [],
    };

    private int[] chestboxRewardSelection = [];
    private int[] heroUpgradeDeck = [];
    private int heroUpgradeDeckCounter;

    /// <summary>
    /// Shard types roll anew on each call, so two drops of one type can carry different keys. The
    /// lists must have been filled by SortShards before.
    /// </summary>
    public string GetItemKey(BattleDropItemType itemType) => itemType switch
    {
        BattleDropItemType.Coin => "item_coin",
        BattleDropItemType.Tavern => "item_token_tavern",
        BattleDropItemType.Shard_Common => Rng.Rules.Pick(rarityGearShardDict[Rarity.Common]),
        BattleDropItemType.Shard_Uncommon => Rng.Rules.Pick(rarityGearShardDict[Rarity.Uncommon]),
        BattleDropItemType.Shard_Rare => Rng.Rules.Pick(rarityGearShardDict[Rarity.Rare]),
        _ => "",
    };

    /// <summary>Skills for the wheel of a chest; where there are few, they repeat.</summary>
    public SkillArgs[] GetSkillsFromDeck(int requestAmount)
    {
        // What is held already would be won for nothing.
        IEnumerable<string> gearSkills = BattleData.dictGearSkillPool.Values.SelectMany(static skills => skills);
        // Only basic skills have to pass IsUseful; IsAvailable is asked of basic and gear skills
        // alike.
        List<string> pool = [.. BattleData.listBasicSkillPool.Where(BattleSkillManager.IsUseful).Concat(gearSkills).Where(BattleSkillManager.IsAvailable)];
        // An empty pool gives an empty result, which also keeps the modulo in the loop from
        // dividing by zero.
        var skills = new SkillArgs[pool.Count == 0 ? 0 : requestAmount];
        for (int i = 0; i < skills.Length; i++)
        {
            // A new pass through the pool starts here. With 3 skills and 8 places it shuffles at i
            // = 0, 3 and 6, so a skill repeats only after the others of its pass have come.
            if (i % pool.Count == 0) ShuffleHelper.Shuffle(pool);
            skills[i] = GameData.AllSkill[pool[i % pool.Count]];
        }
        return skills;
    }

    /// <summary>The places of the wheel that win: one, seldom two or three.</summary>
    public List<int> GetSkillSelections()
    {
        ShuffleHelper.Shuffle(chestboxRewardSelection);
        int luck = Rng.Rules.Range(0, 100);
        // A luck below 10 gives three places, 10 to 39 two, and the rest one. The places differ
        // from each other because the array holds each index once.
        return [.. chestboxRewardSelection.Take(luck < 10 ? 3 : luck < 40 ? 2 : 1)];
    }

    /// <summary>Each kind of upgrade comes once before any comes again.</summary>
    public HeroUpgradeData[] GetHeroUpgradesFromDeck(int requestAmount)
    {
        // Deal must not get an empty deck, so before DealDecks has run nothing is dealt.
        var upgrades = new HeroUpgradeData[heroUpgradeDeck.Length == 0 ? 0 : requestAmount];
        for (int i = 0; i < upgrades.Length; i++)
        {
            HeroUpgradeType type = HeroUpgradeService.IndexToUpgradeType[Deal(heroUpgradeDeck, ref heroUpgradeDeckCounter)];
            upgrades[i] = new HeroUpgradeData
            {
                displayName = HeroUpgradeService.UpgradeTypeToDisplayName.GetValueOrDefault(type, "Upgrade Info"),
                upgradeLevel = HeroUpgradeService.GetUpgradeLevel(Rng.Rules.Value()),
                heroUpgradeType = type,
            };
        }
        return upgrades;
    }

    private void DealDecks()
    {
        heroUpgradeDeck = [.. Enumerable.Range(0, HeroUpgradeService.UPGRADE_TYPE_COUNT)];
        ShuffleHelper.Shuffle(heroUpgradeDeck);
        heroUpgradeDeckCounter = 0;
        chestboxRewardSelection = [.. Enumerable.Range(0, PopupBattleChestboxRewardArgs.SKILLSLOT_AMOUNT)];
    }

    /// <summary>
    /// Clearing first lets this run again without doubling entries. A gear whose shard item is
    /// missing is logged; one whose rarity has no list is passed over silently.
    /// </summary>
    private void SortShards()
    {
        foreach (List<string> shards in rarityGearShardDict.Values) shards.Clear();
        if (!GameData.AllGear.TryGetValue(GearType.Gear, out Dictionary<string, GearArgs>? gears)) return;
        foreach (string gearName in gears.Keys)
        {
            string itemName = "item_shard_gear_" + gearName;
            if (!GameData.allItem.dictItemData.TryGetValue(itemName, out ItemData? item)) Log.Error($"=== BattleDropSystem: {itemName} is missing ===");
            else if (rarityGearShardDict.TryGetValue(item.rarity, out List<string>? shards)) shards.Add(itemName);
        }
    }

    /// <summary>
    /// Reshuffles as soon as the last card is out, so the counter is a valid index at the next
    /// call. With 3 cards and a counter of 2, it takes deck[2], reshuffles and returns to 0.
    /// </summary>
    private static T Deal<T>(T[] deck, ref int counter)
    {
        T card = deck[counter++];
        if (counter < deck.Length) return card;
        ShuffleHelper.Reshuffle(deck);
        counter = 0;
        return card;
    }
}
