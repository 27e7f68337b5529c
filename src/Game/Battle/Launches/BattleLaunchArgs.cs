/*
 * Describes one launch order: its bullet, targets, launch points, triggers left and callbacks. A
 * constructor or SetLaunchPoints gives the origin, SetLaunch takes the row, and AssignTargets or
 * AssignTargetPoses sets the aim. While it fires, PerLaunchSuccess and AllLaunchComplete raise the
 * callbacks. The templateData must be set before the trajectory properties are read, since they
 * look into it.
 */
namespace Gridhold;

/// <summary>One launch in the queue: some triggers, an interval apart.</summary>
public class BattleLaunchArgs
{
    public BattleGearArgsTemplate templateData = null!;
    public bool trackTargetIfCan;
    public string bullet = "";

    /// <summary>Seconds to the next trigger; at first the delay before the first one.</summary>
    public float triggerIntervalTimer;

    /// <summary>Triggers left. During a trigger it is that trigger's index, counting down to 0.</summary>
    public int triggerCounter;

    public string vfxSummon = "";
    public float delayTime;
    public string vfxDelay = "";
    public string sfxDelay = "";
    public bool isExcuted;
    public SceneObject[]? launchTranses;
    public Vector2 backupLaunchPos;
    public Vector2 backupLaunchDir;

    protected List<IBattleActor>? targetActorList;
    protected List<Vector2>? targetPosList;
    protected string sourceID = "";

    private Action<int>? onPerLaunchComplete;
    private Action? onLaunchExcute;
    private Action? onLaunchComplete;

    public BattleLaunchArgs()
    {
    }

    /// <summary>
    /// Copies the array, so later changes to the caller's array do not reach this launch;
    /// SetLaunchPoints called directly keeps the array it is given.
    /// </summary>
    public BattleLaunchArgs(SceneObject[] launchTranses, string sourceID) => SetLaunchPoints([.. launchTranses], sourceID);

    /// <summary>
    /// Leaves launchTranses null, so the point and direction stay fixed at these values.
    /// </summary>
    public BattleLaunchArgs(Vector2 launchPos, Vector2 launchDir, string sourceID)
    {
        this.sourceID = sourceID;
        backupLaunchPos = launchPos;
        backupLaunchDir = launchDir;
    }

    public BattleLaunchArgs(SceneObject launchTrans, string sourceID) : this([launchTrans], sourceID)
    {
    }

    public string m_sourceID => sourceID;

    public List<IBattleActor>? m_targetActorList => targetActorList;

    public List<Vector2>? m_targetPosList => targetPosList;

    public TrajectoryType trajectoryType => templateData.battleGearArgs.trajectoryType;

    /// <summary>
    /// Lists the exceptions, so a new trajectory type needs a target actor unless it is added here.
    /// IsMultiPathSupportable works the other way round and refuses a type until it is named.
    /// </summary>
    public bool IsTargetActorRequired => trajectoryType is not (TrajectoryType.Summon or TrajectoryType.CircularSpread
        or TrajectoryType.Landmine or TrajectoryType.Castle or TrajectoryType.MissilePos);

    public bool IsMultiPathSupportable => trajectoryType is TrajectoryType.Projectile or TrajectoryType.Missile
        or TrajectoryType.Parabola or TrajectoryType.Delay or TrajectoryType.Laser or TrajectoryType.Landmine;

    /// <summary>Whether the launch may still fire.</summary>
    public virtual bool LaunchValidation() => true;

    public BattleLaunchArgs OnPerLaunchComplete(Action<int>? callback)
    {
        onPerLaunchComplete = callback;
        return this;
    }

    public BattleLaunchArgs OnLaunchExcute(Action? callback)
    {
        onLaunchExcute = callback;
        return this;
    }

    public BattleLaunchArgs OnLaunchComplete(Action? callback)
    {
        onLaunchComplete = callback;
        return this;
    }

    public BattleLaunchArgs Delay(float delay)
    {
        // Uses the same timer that SetLaunch fills with the row's interval, so call it after
        // SetLaunch or the delay is overwritten. The row's delayTime is a separate field and stays
        // as it is.
        triggerIntervalTimer = delay;
        return this;
    }

    /// <summary>Takes what a launch row says about the order itself; the template holds the rest.</summary>
    public void SetLaunch(LaunchArgs row)
    {
        trackTargetIfCan = row.trackTargetIfCan;
        bullet = row.bullet;
        triggerCounter = row.launchCount;
        triggerIntervalTimer = row.interval;
        delayTime = row.delayTime;
        vfxSummon = row.vfxSummon;
        vfxDelay = row.vfxLaunchImpact;
        sfxDelay = row.sfxLaunchImpact;
    }

    public void AssignTargets(List<IBattleActor> targets)
    {
        targetActorList = targets;
        (targetPosList ??= []).Clear();
        // Notes where each target is now; the positions do not follow a target that moves later,
        // while the actor list still leads to the live one.
        foreach (IBattleActor target in targets) targetPosList.Add(target.aimCenter);
    }

    /// <summary>
    /// Keeps the caller's list, and a later AssignTargets clears and refills that same list, so
    /// hand over one that nobody else uses.
    /// </summary>
    public void AssignTargetPoses(List<Vector2> targetPoses) => targetPosList = targetPoses;

    public void PerLaunchSuccess(int launchIndex)
    {
        // Only the first successful trigger raises onLaunchExcute, and it does so before its own
        // onPerLaunchComplete. The flag is set first, so a callback that comes back here does not
        // raise it twice.
        if (!isExcuted)
        {
            isExcuted = true;
            onLaunchExcute?.Invoke();
        }
        onPerLaunchComplete?.Invoke(launchIndex);
    }

    public void AllLaunchComplete() => onLaunchComplete?.Invoke();

    /// <summary>The queue ends the launch at its next pass.</summary>
    public void AbortLaunch() => triggerCounter = -1;

    /// <summary>
    /// Goes round the points: with 3 of them, index 4 gives the second. The index must not be
    /// negative, because -1 % 3 is -1 in C# and the access would throw; so triggerCounter is no
    /// valid index after AbortLaunch.
    /// </summary>
    public SceneObject? GetLaunchTrans(int index) =>
        launchTranses is { Length: > 0 } ? launchTranses[index % launchTranses.Length] : null;

    /// <summary>
    /// A destroyed launch point gives way to the stored position, so a queued launch can still fire
    /// after its launcher is gone.
    /// </summary>
    public Vector2 GetLaunchPoint(int index) => GetLaunchTrans(index) is { IsDestroyed: false } point ? point.Position : backupLaunchPos;

    public Vector2 GetLaunchDir(int index) => GetLaunchTrans(index) is { IsDestroyed: false } point ? point.Up : backupLaunchDir;

    /// <summary>Takes the array itself; the first point is the one to fall back on.</summary>
    public void SetLaunchPoints(SceneObject[] launchTranses, string sourceID)
    {
        this.sourceID = sourceID;
        this.launchTranses = launchTranses;
        // An empty array still replaces the old points but leaves the fallback position and
        // direction unchanged.
        if (launchTranses.Length == 0) return;
        backupLaunchPos = launchTranses[0].Position;
        backupLaunchDir = launchTranses[0].Up;
    }
}
