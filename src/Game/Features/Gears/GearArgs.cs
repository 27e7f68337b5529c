namespace Gridhold;

/// <summary>A row of gear_data: everything about a gear that doesn't depend on levels.</summary>
public sealed class GearArgs
{
    public bool isAbandoned;
    public string gearName = "";

    [TextRef]
    public string displayInfoShort = "";

    [TextRef]
    public string displayInfoLong = "";

    public GearShape shape;
    public GearType type;

    /// <summary>The brick works between waves too, as <see cref="gearFunctionType"/> tells.</summary>
    public bool hasCustomFunction;

    public GearFunctionType gearFunctionType;

    [TemplateRef]
    public string customFuncVFXKey = "";

    public bool isADRequired;
    public Rarity rarity;
    public DamageType damageType;
    public float damage;

    /// <summary>How damage grows with the player's level of the gear: this much by level to the power of 1.7.</summary>
    public float damageGrowthCurve;

    /// <summary>And this much with every level alike. Branches grow as the gear they came from.</summary>
    public int damageGrowthPerLevel;

    public float cure;
    public float shieldRecovery;
    public float manaRecovery;
    public float shieldBonus;
    public float pawnHealthBonus;
    public float critRate;
    public float critDamage;
    public float armorBreak;
    public float armorPenetration;
    public float speed;
    public float effectRange;
    public ActorLayerMask attackLayer;

    [Ref(typeof(TagData), Separator = '&')]
    public string _staticTags = "";

    public bool requireTargetToLaunch;
    public float healthBonus;
    public BattleActorType summoneeType;
    public string summoneeNames = "";
    public float summonRadius;
    public int summonLimit;
    public string displayType = "";

    [TextRef]
    public string displaySpecialKey = "";

    public string displaySpecialValue = "";

    /// <summary>Launch rows, one for each merge level.</summary>
    [Ref(typeof(LaunchArgs), Separator = '&')]
    public string launchName = "";

    [Ref(typeof(HitArgs))]
    public string hitName = "";

    public List<string>? staticTags { get; private set; }

    public List<string>? launchList { get; private set; }

    public List<string>? summoneeList { get; private set; }

    public List<AttributeType> listDisplayType { get; private set; } = [];

    /// <summary>Reads the listed cells, once after loading.</summary>
    public void Init()
    {
        staticTags = Listed(_staticTags);
        launchList = Listed(launchName);
        summoneeList = Listed(summoneeNames);
        listDisplayType = ListAssetsParser.ParseListedString(displayType, Enum.Parse<AttributeType>);
    }

    public string GetLaunchName(int mergeLevel) => Entry(launchList, mergeLevel);

    public string GetSummoneeName(int mergeLevel) => Entry(summoneeList, mergeLevel);

    /// <summary>A value at the player's level and stars and a merge level, and whether it grows with them.</summary>
    public (float value, bool growsWithLevel) GetValueByType(AttributeType type, int level, int star, int mergeLevel)
    {
        string baseName = mergeLevel == 5 ? GearUtil.GetBaseGearName(gearName) : gearName;
        return type switch
        {
            AttributeType.Damage => (MetaFormula.GetGearDamage(baseName, damage, mergeLevel, level, star), true),
            AttributeType.Health => (MetaFormula.GetGearHealthBonus(baseName, healthBonus, mergeLevel, level, star), true),
            AttributeType.AttackRange or AttributeType.AttackSpeed => (GetLaunchValueByType(type, mergeLevel), false),
            AttributeType.EffectRange => (effectRange, false),
            AttributeType.Shield => (MetaFormula.GetGearShieldBonus(baseName, shieldBonus, mergeLevel, level, star), true),
            AttributeType.SummonLimit => (summonLimit, false),
            AttributeType.Cure => (MetaFormula.GetGearHealHealth(baseName, cure, mergeLevel, level, star), true),
            AttributeType.ShieldRecovery => (MetaFormula.GetGearHealShield(baseName, shieldRecovery, mergeLevel, level, star), true),
            AttributeType.ManaRecovery => (MetaFormula.GetGearManaRecovery(baseName, manaRecovery, mergeLevel, level, star), true),
            _ => (0f, false),
        };
    }

    /// <summary>Attack speed or range of the merge level's launch row.</summary>
    public float GetLaunchValueByType(AttributeType type, int mergeLevel)
    {
        if (launchList is not { Count: > 0 } || !GameData.allLaunch.TryGetValue(GetLaunchName(type == AttributeType.AttackSpeed ? mergeLevel - 1 : 0), out LaunchArgs? launch)) return 0f;
        return type switch
        {
            AttributeType.AttackSpeed => launch.attackSpeed,
            AttributeType.AttackRange => launch.range,
            _ => 0f,
        };
    }

    private static List<string>? Listed(string cell) => cell.Length == 0 ? null : ListAssetsParser.ParseListedString(cell);

    private static string Entry(List<string>? list, int mergeLevel) => list is { Count: > 0 } ? list[mergeLevel % list.Count] : "";
}
