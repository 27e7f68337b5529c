/*
 * Turns one trigger of a queued launch into bullets, hits or units. Trigger lowers the launch's
 * triggerCounter and calls DoLaunch, which picks a method by trajectory type. Most of these
 * methods go through Make, which takes a pooled behaviour and fills its own values, and then call
 * Create to set it going. Each returns whether the trigger counts as fired, and only then is the
 * launch's success callback run. The counter also serves as the index for launch points,
 * directions and targets, so these run from high to low.
 */
namespace Gridhold;

/// <summary>What one trigger makes, for each kind of trajectory.</summary>
public sealed partial class BattleLaunchManager
{
    /// <summary>
    /// Immediate hits use this template whatever bullet the launch names.
    /// </summary>
    private const string ImmediateHitBullet = "immediate_hit";
    /// <summary>
    /// Length of the beams from DoLaser, which doesn't look at the gear's range; DoLaserSabre does.
    /// </summary>
    private const float LaserLength = 30f;
    private const int MINES_PER_NODE = 2;

    /// <summary>
    /// Expects triggerCounter to be lowered already: a counter that stood at 3 gives the indices 2,
    /// 1 and 0 over three triggers.
    /// </summary>
    public void DoLaunch(BattleLaunchArgs launch)
    {
        // The methods below read the target list without a null check, so a kind that uses it
        // relies on this test.
        if (launch.IsTargetActorRequired && launch.m_targetActorList is not { Count: > 0 }) return;
        bool isFired = launch.trajectoryType switch
        {
            TrajectoryType.Projectile => DoProjectile(launch),
            TrajectoryType.Missile => DoMissile(launch),
            TrajectoryType.Immediate => DoImmediate(launch),
            TrajectoryType.Summon => DoSummon(launch),
            TrajectoryType.Parabola => DoParabola(launch),
            TrajectoryType.Laser => DoLaser(launch),
            TrajectoryType.Landmine => DoLandmine(launch),
            TrajectoryType.CircularSpread => DoCircularSpread(launch),
            TrajectoryType.Castle => DoCastle(launch),
            TrajectoryType.MissilePos => DoMissilePos(launch),
            TrajectoryType.LaserSabre => DoLaserSabre(launch),
            TrajectoryType.LaserFocus => DoLaserFocus(launch),
            TrajectoryType.MovingLauncher => DoMovingLauncher(launch),
            TrajectoryType.Sector => DoSector(launch),
            TrajectoryType.WaveImpulse => DoWaveImpulse(launch),
            TrajectoryType.Delay => DoDelay(launch),
            _ => false,
        };
        // A trigger that made nothing is spent all the same, since the counter was lowered before;
        // it only goes without the callback.
        if (isFired) launch.PerLaunchSuccess(launch.triggerCounter);
    }

    /// <summary>
    /// Fires one bullet per path, fanned around the launch direction. It needs no target, so it
    /// always counts as fired.
    /// </summary>
    private bool DoProjectile(BattleLaunchArgs launch)
    {
        BattleGearArgs gear = launch.templateData.battleGearArgs;
        Vector2 direction = launch.GetLaunchDir(launch.triggerCounter);
        for (int path = 0; path < gear.launchPathNum; path++)
        {
            Make<Projectile>(launch, out BattleBulletArgs values)
                .Create(values, GetOffsetDirectionByPathIndex(path, direction, gear.pathAngle), gear.range, gear.penetration);
        }
        return true;
    }

    private bool DoMissile(BattleLaunchArgs launch)
    {
        IBattleActor target = Target(launch, launch.triggerCounter);
        // Tested before Make, so that no bullet is taken from the pool for a target that is gone.
        if (IBattleActor.IsUntrackable(target)) return false;
        Missile missile = Make<Missile>(launch, out BattleBulletArgs values);
        Vector2 direction = launch.GetLaunchDir(launch.triggerCounter);
        // Either the missile is given the actor itself, or just a point scattered around where the
        // actor is now, which doesn't move with it.
        if (launch.trackTargetIfCan) missile.Create(values, target, direction);
        else missile.Create(values, GetProximatePosByAimRadius(target.aimCenter, values), direction);
        return true;
    }

    private bool DoMissilePos(BattleLaunchArgs launch)
    {
        if (launch.m_targetPosList is not { Count: > 0 } goals) return false;
        // Goals are reused in turn when there are fewer than triggers: with 2 goals, the counters
        // 2, 1 and 0 give goals 0, 1 and 0.
        Vector2 goal = goals[launch.triggerCounter % goals.Count];
        // Make runs before Create's arguments are worked out, so values is already filled when the
        // scatter reads its aim radius.
        Make<Missile>(launch, out BattleBulletArgs values)
            .Create(values, GetProximatePosByAimRadius(goal, values), launch.GetLaunchDir(launch.triggerCounter));
        return true;
    }

    /// <summary>
    /// Hits every trackable target in the one trigger, all from the same launch point. It counts as
    /// fired even if each target was skipped.
    /// </summary>
    private bool DoImmediate(BattleLaunchArgs launch)
    {
        Vector2 start = launch.GetLaunchPoint(launch.triggerCounter);
        foreach (IBattleActor target in launch.m_targetActorList!)
        {
            if (IBattleActor.IsUntrackable(target)) continue;
            pool.Take<ImmediateHit>(GetBulletObject(ImmediateHitBullet), objBullet, start, launch.templateData.battleBulletArgs,
                out BattleBulletArgs values).Create(values, target.aimCenter);
        }
        return true;
    }

    private bool DoParabola(BattleLaunchArgs launch)
    {
        int paths = launch.templateData.battleGearArgs.launchPathNum;
        // The index moves on by the number of paths per trigger: with 3 paths and 4 targets, the
        // counters 2, 1 and 0 give targets 2, 3 and 0. All paths of one trigger share that target,
        // but each draws its own scatter.
        IBattleActor target = Target(launch, launch.triggerCounter * paths);
        if (IBattleActor.IsUntrackable(target)) return false;
        for (int path = 0; path < paths; path++)
        {
            Make<Parabola>(launch, out BattleBulletArgs values).Create(values, GetProximatePosByAimRadius(target.aimCenter, values));
        }
        return true;
    }

    private bool DoLaser(BattleLaunchArgs launch)
    {
        BattleGearArgs gear = launch.templateData.battleGearArgs;
        IBattleActor target = Target(launch, launch.triggerCounter);
        if (IBattleActor.IsUntrackable(target)) return false;
        Vector2 start = launch.GetLaunchPoint(0);
        for (int path = 0; path < gear.launchPathNum; path++)
        {
            // Path 0 points at the target itself; the others at that point turned about the start,
            // at the same distance from it.
            Make<Laser>(launch, out BattleBulletArgs values)
                .Create(values, GetOffsetPointByPathIndex(path, start, target.aimCenter, gear.pathAngle), LaserLength);
        }
        return true;
    }

    /// <summary>
    /// One beam for each trackable target, as long as the gear's range. Create also gets the launch
    /// object itself, not only its position.
    /// </summary>
    private bool DoLaserSabre(BattleLaunchArgs launch)
    {
        foreach (IBattleActor target in launch.m_targetActorList!)
        {
            if (IBattleActor.IsUntrackable(target)) continue;
            Make<Laser>(launch, out BattleBulletArgs values).Create(
                values, target.aimCenter, launch.templateData.battleGearArgs.range, launch.GetLaunchTrans(launch.triggerCounter));
        }
        return true;
    }

    /// <summary>
    /// Chooses no target here: each beam gets the range and targeting type instead. They hang under
    /// objContinuousBullet, so ClearContinuous takes them off the field as well as Clear.
    /// </summary>
    private bool DoLaserFocus(BattleLaunchArgs launch)
    {
        BattleGearArgs gear = launch.templateData.battleGearArgs;
        for (int path = 0; path < gear.launchPathNum; path++)
        {
            Make<LaserFocus>(launch, out BattleBulletArgs values, isContinuous: true).Create(values, gear.range, gear.targetingType);
        }
        return true;
    }

    /// <summary>
    /// Tries one spot per path and counts as fired if at least one mine was laid, so a launch amid
    /// full nodes runs no success callback.
    /// </summary>
    private bool DoLandmine(BattleLaunchArgs launch)
    {
        bool isFired = false;
        for (int path = 0; path < launch.templateData.battleGearArgs.launchPathNum; path++)
        {
            Vector2 spot = GeometryUtil.RandomPointInCircle(launch.GetLaunchPoint(launch.triggerCounter), 3f, 6f);
            // Snapped to the grid before the count is read, so that the node tested is the one
            // where the mine will lie.
            spot = MapNodeControl.Instance.GetClosestAvailableGridAtPos(spot);
            // Where mines lie close already, there is no room for more.
            if (MapNodeControl.Instance.GetNodeFromWorldPos(spot) is { mineCount: >= MINES_PER_NODE }) continue;
            // A spot without a node also gets here, because the pattern above doesn't match null.
            Make<Landmine>(launch, out BattleBulletArgs values).Create(values, spot);
            isFired = true;
        }
        return isFired;
    }

    private bool DoCircularSpread(BattleLaunchArgs launch)
    {
        Make<CircularSpread>(launch, out BattleBulletArgs values).Create(values);
        return true;
    }

    /// <summary>
    /// Makes no bullet and so needs no pool: the hit is dealt at the launch point at once, with a
    /// clone that keeps the template's values apart from it.
    /// </summary>
    private static bool DoCastle(BattleLaunchArgs launch)
    {
        BattleHitManage.Instance.DoHitCastle(
            launch.templateData.battleBulletArgs.Clone(), launch.GetLaunchPoint(launch.triggerCounter));
        return true;
    }

    /// <summary>
    /// Sends one launcher towards the present position of each trackable target; the launcher fires
    /// the gear's subLaunchName.
    /// </summary>
    private bool DoMovingLauncher(BattleLaunchArgs launch)
    {
        BattleGearArgs gear = launch.templateData.battleGearArgs;
        foreach (IBattleActor target in launch.m_targetActorList!)
        {
            if (IBattleActor.IsUntrackable(target)) continue;
            // Launches on the way may outlive their launcher, so its values can't be the pooled ones.
            Make<MovingLauncher>(launch, out _)
                .Create(launch.templateData.battleBulletArgs.Clone(), gear.subLaunchName, target.gameObject.Position, gear.range);
        }
        return true;
    }

    private bool DoSector(BattleLaunchArgs launch)
    {
        // Here pathAngle is the width of the one sector, not a step between paths.
        Make<Sector>(launch, out BattleBulletArgs values)
            .Create(values, launch.GetLaunchDir(launch.triggerCounter), launch.templateData.battleGearArgs.pathAngle);
        return true;
    }

    private bool DoWaveImpulse(BattleLaunchArgs launch)
    {
        BattleGearArgs gear = launch.templateData.battleGearArgs;
        Vector2 direction = launch.GetLaunchDir(launch.triggerCounter);
        for (int path = 0; path < gear.launchPathNum; path++)
        {
            Make<WaveImpulse>(launch, out BattleBulletArgs values)
                .Create(values, GetOffsetDirectionByPathIndex(path, direction, gear.pathAngle), gear.range);
        }
        return true;
    }

    /// <summary>
    /// Waits at the target's position without a template of its own. Create gets the actor only if
    /// the launch tracks; otherwise it gets null.
    /// </summary>
    private bool DoDelay(BattleLaunchArgs launch)
    {
        IBattleActor target = Target(launch, launch.triggerCounter);
        if (IBattleActor.IsUntrackable(target)) return false;
        pool.Take<DelayedBullet>(null, objContinuousBullet, target.position, launch.templateData.battleBulletArgs, out BattleBulletArgs values)
            .Create(values, launch.GetLaunchPoint(launch.triggerCounter), launch.trackTargetIfCan ? target : null,
                launch.vfxDelay, launch.sfxDelay, launch.delayTime);
        return true;
    }

    /// <summary>
    /// Wraps around, so a short list serves many triggers. The list must hold at least one actor,
    /// or the remainder divides by zero.
    /// </summary>
    private static IBattleActor Target(BattleLaunchArgs launch, int index) =>
        launch.m_targetActorList![index % launch.m_targetActorList.Count];

    /// <summary>A bullet of the launch's template at its launch point, and the bullet's copy of the launcher's values.</summary>
    private T Make<T>(BattleLaunchArgs launch, out BattleBulletArgs values, bool isContinuous = false) where T : BattleBehaviour, new() =>
        pool.Take<T>(GetBulletObject(launch.bullet), isContinuous ? objContinuousBullet : objBullet,
            launch.GetLaunchPoint(launch.triggerCounter), launch.templateData.battleBulletArgs, out values);
}
