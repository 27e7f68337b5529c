/*
 * Carries the columns of one unit and, in Init, turns the joined text columns into lists. Init
 * also looks up the bullet and the race's resistances in GameData, so the fields it fills are
 * empty or null before that. Battle code finds the row by name in GameData.allUnit and shares it
 * among units; whoever wants to change resistances, tags or abilities takes GetCopy first.
 */
using System.Globalization;

namespace Gridhold;

/// <summary>A row of "unit_data": everything that is the same for all units of a name.</summary>
public sealed class UnitArgs
{
    public string unitName = "";

    [TextRef]
    public string displayName = "";

    public UnitRace unitRace;
    public UnitType unitType;
    public UnitBehaviorType unitBehaviorType;
    public ActorLayer motionType = ActorLayer.Land;
    public FacingType facingType;
    public UnitSize unitSize = UnitSize.Normal;
    public float armorBreak;
    public float armorPenetration;
    public int unlockWave;
    public float weight;
    public float weightIncrease;

    [TextRef]
    public string unitInfo = "";

    public bool isApplyGlobalBonus;
    public int maxLevel;
    public float minHealth;
    public float maxHealth;
    public AttributeValueType healthLevel;
    public float minArmor;
    public float maxArmor;
    public float minShield;
    public float maxShield;
    public float moveSpeed;
    public string immunityName = "";
    public List<ImmunityType> immunityTypeList = [];

    [Ref(typeof(GearArgs), Separator = '&')]
    public string _recommendedGearNameList = "";

    public List<string> recommendedGearNameList = [];
    public float range;
    public DamageType damageType;
    public float minDamage;
    public float maxDamage;
    public AttributeValueType damageLevel;
    public float damageToStructure;
    public float damageToShield;
    public float criticRate;
    public float criticDamage;
    public float attackSpeed;
    public int maxAmmo;
    public float reloadSpeed;
    public int comboTime;
    public float comboIntersect;
    public bool isRange;
    public ActorLayerMask attackLayer = ActorLayerMask.Both;

    [Ref(typeof(BulletArgs))]
    public string bullet = "";

    /// <summary>
    /// Null before Init, and after it for melee rows or an empty bullet column, so check before
    /// use.
    /// </summary>
    public BulletArgs? bulletArgs;
    public Dictionary<DamageType, float> resistanceDict = [];
    public List<string> optionalTags = [];
    public List<string> abilityList = [];

    [Ref(typeof(TagData), Separator = '&')]
    public string _optionalTags = "";

    [TemplateRef]
    public string _body = "";

    [Ref(typeof(AbilityArg), Separator = '&')]
    public string _abilityList = "";

    public bool isPlayDieAnimation;

    [Ref(typeof(UnitAudioArgs))]
    public string audioAssetKey = "";

    [Ref(typeof(UnitVFXArgs))]
    public string vfxAssetKey = "";

    public string displayType = "";
    public List<AttributeType> listDisplayType = [];

    public Vector2 health => new(minHealth, maxHealth);

    public Vector2 armor => new(minArmor, maxArmor);

    public Vector2 shield => new(minShield, maxShield);

    public Vector2 damage => new(minDamage, maxDamage);

    /// <summary>Fills what follows from the columns. Bullets and tags are loaded before units.</summary>
    public void Init()
    {
        listDisplayType = ListAssetsParser.ParseListedString(displayType, ListAssetsParser.DeserializeObject<AttributeType>);
        abilityList = ListAssetsParser.ParseListedString(_abilityList);
        optionalTags = ListAssetsParser.ParseListedString(_optionalTags);
        recommendedGearNameList = ListAssetsParser.ParseListedString(_recommendedGearNameList);
        // The column holds immunities as numbers, not names: 3 becomes CryoResistance. Text that
        // is no integer makes int.Parse throw.
        immunityTypeList = ListAssetsParser.ParseListedString(
            immunityName,
            static number => (ImmunityType)int.Parse(number, CultureInfo.InvariantCulture));
        bulletArgs = isRange && bullet.Length > 0 ? GameData.allBullet[bullet] : null;
        // Starts afresh, so that a second Init doesn't add the same resistances twice.
        resistanceDict = [];
        foreach (Resistance resistance in RaceResistances())
        {
            // Entries of one damage type add up, starting from 0: two Cryo entries of 0.1 and 0.2
            // give 0.3. A plain assignment would keep just the last.
            resistanceDict[resistance.damageType] =
                resistanceDict.GetValueOrDefault(resistance.damageType) + resistance.resistances;
        }
    }

    /// <summary>The lowest and the highest value of an attribute.</summary>
    public Vector2 GetAttribute(AttributeType attributeType)
    {
        switch (attributeType)
        {
            case AttributeType.Damage: return damage;
            case AttributeType.Health: return health;
            case AttributeType.Armor: return armor;
            case AttributeType.Shield: return shield;
            // Attributes with a single column give it as both ends, so callers can treat them like
            // a range: a moveSpeed of 3 becomes (3, 3).
            case AttributeType.Speed: return new Vector2(moveSpeed);
            case AttributeType.AttackRange: return new Vector2(range);
            case AttributeType.AttackSpeed: return new Vector2(attackSpeed);
            // An attribute that isn't listed, such as CritRate, is logged and answered with (0,
            // 0); nothing is thrown.
            default:
                Log.Error($"获取属性{attributeType}失败");
                return Vector2.Zero;
        }
    }

    /// <summary>
    /// The copy has its own resistances, tags and abilities. MemberwiseClone shares the rest:
    /// bulletArgs and the lists of immunities, recommended gears and display types are still the
    /// row's objects, so changing them in a copy changes the row.
    /// </summary>
    public UnitArgs GetCopy()
    {
        var copy = (UnitArgs)MemberwiseClone();
        copy.resistanceDict = new Dictionary<DamageType, float>(resistanceDict);
        copy.optionalTags = [.. optionalTags];
        copy.abilityList = [.. abilityList];
        return copy;
    }

    /// <summary>
    /// Goes from the race to its tag and from there to the tag's list. None is an ordinary case and
    /// stays silent; a race that RaceTag doesn't know, such as Strong, is logged and gets no
    /// resistances.
    /// </summary>
    private List<Resistance> RaceResistances()
    {
        if (unitRace == UnitRace.None) return [];
        if (UnitService.RaceTag(unitRace) is { } tag) return GameData.allTag.dictTagData[tag].resistanceList;
        Log.Warning("种族标签对应的TagKey 未定义 ！！！");
        return [];
    }
}
