namespace Gridhold;

/// <summary>What a battle effect needs to know, by its kind.</summary>
public interface IBattleEffectParam;

public sealed class BattleEffectParam_Spawn : IBattleEffectParam
{
    /// <summary>The spawn key of a unit that splits into copies of itself.</summary>
    public const string SPLIT_KEY = "self";

    public int spawnAmount;

    /// <summary>Added to the shooter's level.</summary>
    public int spawnLevelAdjust;

    /// <summary>How many of one summoner may live at once.</summary>
    public int spawnLimit;

    public string spawnKey = "";
    public float spawnInnerRadius;
    public float spawnOutterRadius;
    public BattleActorType spawnType;

    /// <summary>The launch points of the unit's view that are used.</summary>
    public int spawnLayer;

    public static bool IsSplit(BattleEffectParam_Spawn spawnParam) => spawnParam.spawnKey == SPLIT_KEY;
}

public sealed class BattleEffectParam_Resize : IBattleEffectParam
{
    public float scaleIncrease;
}

public sealed class BattleEffectParam_AddAbility : IBattleEffectParam
{
    public string[] abilities = [];
}

public sealed class BattleEffectParam_Launch : IBattleEffectParam
{
    public UnitLaunchArgs unitLaunchArgs;

    public string launchKey => unitLaunchArgs.launchKey;

    public string hitKey => unitLaunchArgs.hitKey;

    public float damageMultiplier => unitLaunchArgs.damageMultiplier;

    public DamageType damageType => unitLaunchArgs.damageType;

    public float effectRange => unitLaunchArgs.effectRange;

    public float bulletSpeed => unitLaunchArgs.bulletSpeed;
}

public sealed class BattleEffectParam_Windup : IBattleEffectParam
{
    public float seconds;

    /// <summary>The strength of the shield, as a share of the unit's health.</summary>
    public float shield;

    /// <summary>The ability that comes when the time is over.</summary>
    public string release = "";

    /// <summary>The ability that comes when the shield breaks before.</summary>
    public string broken = "";

    /// <summary>What the crew calls out, once in a battle.</summary>
    public string plot = "";

    /// <summary>It comes down on the other side of the ship, where a light shows.</summary>
    public bool leaps;
}

public sealed class BattleEffectParam_Teleport : IBattleEffectParam
{
    public float teleportRadius;
}
