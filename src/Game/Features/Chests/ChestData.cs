/*
 * Holds the chest table, loaded from its asset and keyed by chestName. The dictionary is empty
 * until Init has been awaited, so lookups before that find no chest.
 */
namespace Gridhold;

public sealed class ChestData
{
    public string icon = "";
    public string chestName = "";
    public string displayName = "";
    public List<ItemDataSlot> listRewardSlot = [];
}

/// <summary>The data asset "all_chest".</summary>
public sealed class ChestDataCollection
{
    public List<ChestData> listChestData = [];
}

public sealed class AllChest
{
    public Dictionary<string, ChestData> dictChestData = [];

    public async Task Init() =>
        dictChestData = await DataCollection.Load<ChestDataCollection, string, ChestData>("all_chest", all => all.listChestData, row => row.chestName);
}
