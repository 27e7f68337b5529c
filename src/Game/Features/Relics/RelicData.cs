namespace Gridhold;

/// <summary>A relic: a lasting bonus that grows with its stars.</summary>
public sealed class RelicData
{
    [SpriteRef("icon_")]
    public string relicName = "";

    [TextRef]
    public string displayName = "";

    public Rarity rarity;

    [TextRef]
    public string description = "";

    /// <summary>It raises an attribute of gears; otherwise it has a passive.</summary>
    public bool isGearEnhance;

    public DamageType effectDamageType;
    public AttributeType effectAttributeType;
    public RelicPassiveType passiveType;
    public float value;
}

public enum RelicPassiveType
{
    BossDamage = 0,
    BattleToken = 1,
    SupplyToken = 2,
    AdvancedSkill = 3,
    AdvancedGear = 4,
}

/// <summary>The data asset "all_relic".</summary>
public sealed class RelicDataCollection
{
    public List<RelicData> listRelicData = [];
}

public sealed class AllRelic
{
    public Dictionary<string, RelicData> dictRelicData = [];

    public async Task Init() =>
        dictRelicData = await DataCollection.Load<RelicDataCollection, string, RelicData>("all_relic", all => all.listRelicData, row => row.relicName);
}
