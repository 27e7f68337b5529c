namespace Gridhold;

/// <summary>A relic as the player has it.</summary>
public sealed class RelicSlotViewArgs : UIBaseArgs
{
    public required RelicData relicData;

    /// <summary>The player's shards of it.</summary>
    public int count;

    /// <summary>-1 while it is locked.</summary>
    public int star;

    /// <summary>Unlocked since the game began, and not looked at yet.</summary>
    public bool isNew;

    /// <summary>The shards for the next step.</summary>
    public int needCount;

    public bool isLocked => star == RelicSystem.LOCKED;

    public bool isReady => star < EventNameRelic.RELIC_STAR_MAX && count >= needCount;

    public string shardName => RelicSystem.GetShardName(relicData.relicName);
}

/// <summary>What the page of the relics shows.</summary>
public sealed class UIRelicArgs : UIBaseArgs
{
    /// <summary>From the highest rarity down.</summary>
    public Dictionary<Rarity, List<RelicSlotViewArgs>> dictRelicSlotViewArgs = [];

    /// <summary>The page has just been opened and begins at the top.</summary>
    public bool needRefresh;
}
