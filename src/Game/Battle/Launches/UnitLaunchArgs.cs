namespace Gridhold;

/// <summary>A launch that a unit makes by itself.</summary>
public struct UnitLaunchArgs
{
    public string launchKey;
    public string hitKey;

    /// <summary>The bullets' damage as a share of the unit's.</summary>
    public float damageMultiplier;

    public float preLaunchDelay;
    public DamageType damageType;
    public float effectRange;
    public float bulletSpeed;

    /// <summary>The launch points of the unit's view that are used.</summary>
    public int launchPointsLayer;

    public BattleActorType summoneeType;
    public string summoneeNames;
    public float summonRadius;
    public int summonLimit;

    /// <summary>0 leaves it to the gear that the unit is named after.</summary>
    public int summoneeLevel;
}
