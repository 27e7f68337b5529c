namespace Gridhold;

/// <summary>Anything that is counted: currencies, tokens, keys, shards and boxes.</summary>
public sealed class ItemData
{
    public string itemName = "";

    [TextRef]
    public string displayName = "";

    [SpriteRef]
    public string iconName = "";

    public bool isShard;

    /// <summary>Tells where the item is found.</summary>
    [TextRef]
    public string textSource = "";

    /// <summary>Tells what the item is good for.</summary>
    [TextRef]
    public string textUse = "";

    public Rarity rarity;
    public bool isChest;

    [Ref(typeof(ChestData))]
    public string chestName = "";

    public bool isReset;

    /// <summary>When the player's count is taken away.</summary>
    public TimeResetType timeResetType;

    public bool isShow;

    [SoundRef]
    public string sfxDrop = "";

    [SoundRef]
    public string sfxCollect = "";
}

/// <summary>The data asset "all_item".</summary>
public sealed class ItemDataCollection
{
    public List<ItemData> listItemData = [];
}

public sealed class AllItem
{
    public Dictionary<string, ItemData> dictItemData = [];

    public async Task Init() =>
        dictItemData = await DataCollection.Load<ItemDataCollection, string, ItemData>("all_item", all => all.listItemData, row => row.itemName);
}
