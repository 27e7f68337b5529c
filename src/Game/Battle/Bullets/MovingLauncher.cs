/*
 * Moves in a straight line and, at a steady rate, adds launches from its present position to the
 * launch manager. Create looks up the launch by name and builds the template that the launches
 * share. BattleUpdate moves first and then fires, and BattleLateUpdate releases the object when
 * its range is used up or it can't do its work.
 */
namespace Gridhold;

/// <summary>Flies straight and fires launches of its own on the way.</summary>
public sealed class MovingLauncher : BattleBehaviour
{
    private BattleBulletArgs bulletAttrData = null!;
    private BattleGearArgsTemplate template = null!;
    private LaunchArgs? subLaunchArgs;
    private Vector2 direction;
    private float distanceTraveled;
    private float range;
    private float cdTimer;

    public void Create(BattleBulletArgs bulletAttrData, string? subLaunchName, Vector2 targetPos, float range)
    {
        this.bulletAttrData = bulletAttrData;
        this.range = range;
        direction = (targetPos - Object.Position).Normalized();
        distanceTraveled = 0f;
        // The cooldown is a share, not seconds: it runs from 1 to 0 at the rate of attackSpeed.
        // With an attackSpeed of 4 it is over in 0.25 seconds, and the first launch also waits for
        // it.
        cdTimer = 1f;
        if (direction != Vector2.Zero) Object.Rotation = direction.ToRotation();
        subLaunchArgs = GameData.allLaunch.GetValueOrDefault(subLaunchName ?? "");
        if (subLaunchArgs is null) Log.Error($"Moving launcher {Object.Name}: no launch is named {subLaunchName}");
        else
        {
            // The launches get this bullet's own values, so their hits carry the same side, unique
            // id and stats name.
            template = new BattleGearArgsTemplate
            {
                gearName = bulletAttrData.damageStatsName,
                battleGearArgs = new BattleGearArgs(subLaunchArgs),
                battleBulletArgs = bulletAttrData,
            };
        }
        if (bulletAttrData.speed > 0f) return;
        Log.Error($"Moving launcher {Object.Name} of {bulletAttrData.damageStatsName} has no speed");
        // Counts the whole range as flown, so the next late update releases it.
        distanceTraveled = range;
    }

    public override void BattleUpdate()
    {
        if (subLaunchArgs is null) return;
        if (direction != Vector2.Zero)
        {
            float step = bulletAttrData.speed * GameTime.Delta;
            distanceTraveled += step;
            Object.Position += direction * step;
        }
        cdTimer -= GameTime.Delta * subLaunchArgs.attackSpeed;
        if (cdTimer > 0f) return;
        // Restarts whether or not Launch finds a target, and drops any time left over, so one
        // update fires at most once.
        cdTimer = 1f;
        Launch(subLaunchArgs);
    }

    public override void BattleLateUpdate()
    {
        // One that has nowhere to go or nothing to fire would stay for the whole wave.
        if (distanceTraveled >= range || direction == Vector2.Zero || subLaunchArgs is null) BulletPool.Release(Object);
    }

    private void Launch(LaunchArgs row)
    {
        List<IBattleActor> targets = BattleActorScanSystem.Instance.SearchActor<IBattleActor>(Object.Position, row.range,
            row.targetingType, bulletAttrData.hitTeamType, row.launchPathNum, bulletAttrData.uniqueID, ActorLayerMask.Both);
        if (targets.Count == 0) return;
        var launch = new BattleLaunchArgs(Object.Position, Vector2.UnitY, Object.Name) { templateData = template };
        launch.SetLaunch(row);
        launch.AssignTargets(targets);
        BattleSystem.Instance.launchManager.AddLaunch(launch);
    }
}
