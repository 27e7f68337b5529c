/*
 * Turns a bullet's hit into a further launch that goes on using the bullet's own values. Both
 * entry points take the same steps: TryPrepare decides whether the row may fire and readies the
 * bullet, Mark notes the bullet's ID on the actors to be spared, and Launch picks targets and
 * queues the launch. The order matters, because TryPrepare gives out the ID that Mark records and
 * Launch searches with. The bullet is changed in place and kept by the launch, so callers pass a
 * copy that the hit can give away.
 */
using System.Diagnostics.CodeAnalysis;

namespace Gridhold;

/// <summary>Starts a new launch where a bullet hit: bullets that bounce, split or throw shards.</summary>
public sealed class HitRelaunchEffectSystem : Singleton<HitRelaunchEffectSystem>
{
    public void OnRelaunch(HitRelaunchArgs hitRelaunchArgs, IBattleActor targetActor, BattleBulletArgs bulletAttrData)
    {
        if (!TryPrepare(hitRelaunchArgs, bulletAttrData, out LaunchArgs? launch)) return;
        Mark(targetActor, bulletAttrData.uniqueID);
        Launch(launch, targetActor.aimCenter, bulletAttrData);
    }

    /// <summary>From an explosion. Those it is about to hit are spared by what flies out of it.</summary>
    public void OnRelaunch(
        HitRelaunchArgs hitRelaunchArgs, Vector2 relaunchPos, BattleBulletArgs bulletAttrData, List<IBattleActor>? effectedTargets)
    {
        if (!TryPrepare(hitRelaunchArgs, bulletAttrData, out LaunchArgs? launch)) return;
        foreach (IBattleActor actor in effectedTargets ?? []) Mark(actor, bulletAttrData.uniqueID);
        Launch(launch, relaunchPos, bulletAttrData);
    }

    /// <summary>Counts the attempt, which travels with the bullets, and gives them the row's modifiers.</summary>
    private static bool TryPrepare(
        HitRelaunchArgs row, BattleBulletArgs bullet, [NotNullWhen(true)] out LaunchArgs? launch)
    {
        if (!GameData.allLaunch.TryGetValue(row.launchName, out launch)) return false;
        bullet.relaunchCount++;
        // The count is raised before the check, so a limit of 2 lets counts 1 and 2 through and
        // refuses 3. Rows of one hit share the bullet, so each row with a known launch uses up a
        // count.
        if (row.relaunchLimit < bullet.relaunchCount) return false;
        foreach (string name in row.listModiferName)
        {
            if (GameData.allModifer.TryGetValue(name, out ModiferArgs? modifer)) (bullet.listModiferArgs ??= []).Add(modifer);
        }
        // A bullet that has an ID keeps it, so actors marked by earlier relaunches stay marked for
        // this one.
        if (bullet.uniqueID <= 0) bullet.uniqueID = UtilityUniqueID.GetNextUniqueID();
        return true;
    }

    private static void Mark(IBattleActor actor, int bulletID) => actor.gameObject.GetOrAddComponent<HitEffected>().AddHitEffected(bulletID);

    private void Launch(LaunchArgs row, Vector2 position, BattleBulletArgs bullet)
    {
        if (row.bullet.Length > 0) bullet.bulletArgs = GameData.allBullet[row.bullet];
        var launch = new BattleLaunchArgs(position, Vector2.UnitY, Object.Name)
        {
            bullet = row.bullet,
            trackTargetIfCan = row.trackTargetIfCan,
            delayTime = row.delayTime,
            vfxSummon = row.vfxSummon,
            vfxDelay = row.vfxLaunchImpact,
            sfxDelay = row.sfxLaunchImpact,
            triggerIntervalTimer = row.interval,
            triggerCounter = row.launchCount,
            templateData = new BattleGearArgsTemplate
            {
                battleGearArgs = new BattleGearArgs
                {
                    attackSpeed = row.attackSpeed,
                    range = row.range,
                    launchCount = row.launchCount,
                    interval = row.interval,
                    launchPathNum = row.launchPathNum,
                    trajectoryType = row.trajectoryType,
                    delay = row.delayTime,
                    trackTargetIfCan = row.trackTargetIfCan,
                },
                battleBulletArgs = bullet,
            },
        };
        // With 3 launches of 2 paths each, retargeting asks for 6 targets; without it, 2 are asked
        // for and serve all launches.
        int count = (row.isRetargetPerLaunchCount ? row.launchCount : 1) * row.launchPathNum;
        launch.AssignTargets(BattleActorScanSystem.Instance.SearchActor<IBattleActor>(
            position, row.range, row.targetingType, bullet.hitTeamType, count, bullet.uniqueID, bullet.attackLayer));
        BattleSystem.Instance.launchManager.AddLaunch(launch);
    }
}
