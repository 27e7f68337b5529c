/*
 * Holds how a launcher aims, times and spreads its shots, and what it summons. SetLaunch fills the
 * firing part from a launch row, and the constructor adds tracking and delay; the summon settings
 * and the health and shield bonuses come from neither and are set separately. GetGearValue and
 * SetGearValue show nine of the fields to modifiers as floats. The setter replaces the value,
 * unlike the additive one of BattleBulletArgs, so a caller reads, computes and writes back.
 */
namespace Gridhold;

/// <summary>How a launcher fires at the moment: its row's values with everything that changed them.</summary>
public sealed class BattleGearArgs
{
    public int mergeLevel;
    public TargetingType targetingType;
    public bool trackTargetIfCan;
    public bool isRetargetPerLaunch;
    public bool isRetargetPerLaunchCount;
    public float delay;

    /// <summary>Commands per second; 0 or less means one command when the gear is reset.</summary>
    public float attackSpeed;

    public float range;
    public int launchCount;
    public float interval;
    public int launchPathNum;
    public TrajectoryType trajectoryType;
    public string? subLaunchName;
    public float healthBonus;
    public float shieldBonus;
    public BattleActorType summoneeType;
    public float summonRadius;
    public string? summoneeName;
    public int summonLimit;

    /// <summary>0 for the level that the player has given to the gear.</summary>
    public int summoneeLevel;
    public bool isManualSummonPosition;
    public Vector2 manualSummonPosition;

    /// <summary>Given to every new summon of the gear.</summary>
    public List<SummonModifierArgs>? preSummonModifier;

    public int penetration;
    public float pathAngle;

    public BattleGearArgs()
    {
    }

    public BattleGearArgs(LaunchArgs launchArgs)
    {
        SetLaunch(launchArgs);
        // Set only here, so a later SetLaunch with another row leaves tracking and delay as they
        // were.
        trackTargetIfCan = launchArgs.trackTargetIfCan;
        delay = launchArgs.delayTime;
    }

    /// <summary>Takes what a launch row says about firing; tracking and delay travel with the launch itself.</summary>
    public void SetLaunch(LaunchArgs launchArgs)
    {
        // Writes the plain row values over the present ones, so modifiers of these fields must be
        // applied again afterwards. Fields that the row does not fill, such as summonLimit and
        // healthBonus, keep what they had.
        targetingType = launchArgs.targetingType;
        isRetargetPerLaunch = launchArgs.isRetargetPerLaunch;
        isRetargetPerLaunchCount = launchArgs.isRetargetPerLaunchCount;
        attackSpeed = launchArgs.attackSpeed;
        range = launchArgs.range;
        launchCount = launchArgs.launchCount;
        launchPathNum = launchArgs.launchPathNum;
        interval = launchArgs.interval;
        trajectoryType = launchArgs.trajectoryType;
        subLaunchName = launchArgs.subLaunchName;
        penetration = launchArgs.penetration;
        pathAngle = launchArgs.pathAngle;
    }

    /// <summary>
    /// A shallow copy: numbers are independent, but both records share the preSummonModifier list.
    /// Assign a new list to change it for one of them alone.
    /// </summary>
    public BattleGearArgs Clone() => (BattleGearArgs)MemberwiseClone();

    public float GetGearValue(GearAttributeType attributeType) => attributeType switch
    {
        GearAttributeType.AttackSpeed => attackSpeed,
        GearAttributeType.Range => range,
        GearAttributeType.LaunchCount => launchCount,
        GearAttributeType.LaunchPathNum => launchPathNum,
        GearAttributeType.Interval => interval,
        GearAttributeType.SummonLimit => summonLimit,
        GearAttributeType.HealthBonus => healthBonus,
        GearAttributeType.Penetration => penetration,
        GearAttributeType.ShieldBonus => shieldBonus,
        _ => Unknown(attributeType),
    };

    public void SetGearValue(GearAttributeType attributeType, float value)
    {
        switch (attributeType)
        {
            case GearAttributeType.AttackSpeed: attackSpeed = value; break;
            case GearAttributeType.Range: range = value; break;
            // The cast cuts toward zero, here and for the other whole numbers: 3 launches raised
            // by half give 4.5 and are stored as 4. The fraction is lost, so adding 0.4 again and
            // again to 3 leaves it at 3.
            case GearAttributeType.LaunchCount: launchCount = (int)value; break;
            case GearAttributeType.LaunchPathNum: launchPathNum = (int)value; break;
            case GearAttributeType.Interval: interval = value; break;
            case GearAttributeType.SummonLimit: summonLimit = (int)value; break;
            case GearAttributeType.HealthBonus: healthBonus = value; break;
            case GearAttributeType.Penetration: penetration = (int)value; break;
            case GearAttributeType.ShieldBonus: shieldBonus = value; break;
            default: Unknown(attributeType); break;
        }
    }

    /// <summary>
    /// Logs the missing case and answers 0, which a caller of GetGearValue cannot tell from a real
    /// 0.
    /// </summary>
    private static float Unknown(GearAttributeType attributeType)
    {
        Log.Error($"未实现的属性修改: {attributeType}请检查武器技能的modifier资源");
        return 0f;
    }
}
