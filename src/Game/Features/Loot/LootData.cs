namespace Gridhold;

/// <summary>What a kind of box may hold.</summary>
public sealed class LootData
{
    public int lootIndex;

    /// <summary>In the order in which they are rolled.</summary>
    public List<LootDataEditor> listData = [];
}

public sealed class LootDataEditor
{
    public Rarity rarity;

    /// <summary>A few shards instead of a whole relic.</summary>
    public bool isShard;

    public float probability;
}

/// <summary>The data asset "all_loot".</summary>
public sealed class LootDataCollection
{
    public List<LootData> listLootData = [];
}

public sealed class AllLoot
{
    public Dictionary<int, LootData> dictLootData = [];

    public async Task Init() =>
        dictLootData = await DataCollection.Load<LootDataCollection, int, LootData>("all_loot", all => all.listLootData, row => row.lootIndex);
}
