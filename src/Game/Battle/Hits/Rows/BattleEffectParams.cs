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

public sealed class BattleEffectParam_Teleport : IBattleEffectParam
{
    public float teleportRadius;
}
