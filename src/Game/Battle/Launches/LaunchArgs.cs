namespace Gridhold;

/// <summary>A row of launch_data: how bullets leave.</summary>
public sealed class LaunchArgs
{
    public TargetingType targetingType;
    public bool trackTargetIfCan;
    public bool isRetargetPerLaunch;
    public bool isRetargetPerLaunchCount;
    public TrajectoryType trajectoryType;

    /// <summary>Seconds before a delayed hit lands.</summary>
    public float delayTime;

    public string launchName = "";

    /// <summary>Commands per second.</summary>
    public float attackSpeed;

    public float range;

    /// <summary>Triggers per command.</summary>
    public int launchCount;

    /// <summary>Parallel bullets or beams per trigger.</summary>
    public int launchPathNum;

    /// <summary>Seconds between two triggers.</summary>
    public float interval;

    public int penetration;

    /// <summary>The launch that a moving launcher fires on its way.</summary>
    [Ref(typeof(LaunchArgs))]
    public string subLaunchName = "";

    /// <summary>Degrees between two paths, or the width of a sector.</summary>
    public int pathAngle;

    [Ref(typeof(BulletArgs))]
    public string bullet = "";

    [TemplateRef]
    public string vfxSummon = "";

    [TemplateRef]
    public string vfxLaunch = "";

    [TemplateRef]
    public string vfxLaunchImpact = "";

    [SoundRef]
    public string sfxLaunch = "";

    [SoundRef]
    public string sfxLaunchImpact = "";
}
