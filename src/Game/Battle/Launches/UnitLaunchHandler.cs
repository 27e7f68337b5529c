/*
 * Builds a unit's launch from its launch row and its current stats, then hands it to the battle's
 * launch queue. Both ways in, with a search or with given targets, meet in Queue, which calls
 * PrepareBattleLaunchArgs and attaches the callbacks for effects, sound and the unit's view.
 * Bullets are made later, when the queue triggers the launch. Init must come first, because
 * everything else but the sound settings reads the unit or its view.
 */
namespace Gridhold;

/// <summary>Turns a unit's launches into launches of the battle's queue, and keeps their sounds from piling up.</summary>
public sealed class UnitLaunchHandler : Component
{
    /// <summary>
    /// Set by launchKey but read by the row's launchName, so the two must be equal for a setting to
    /// take hold; the same goes for launchSFXStep.
    /// </summary>
    private readonly Dictionary<string, float> launchVolume = [];
    private readonly Dictionary<string, float> launchSFXStep = [];
    private readonly Dictionary<string, double> launchAudioTimer = [];
    private UnitViewBasic unitView = null!;
    private UnitBase self = null!;

    private BattleActorTeamType Opponents => IBattleActor.PlayerSideToTeamType(!self.IsPlayerSide);

    public void Init(UnitBase unit)
    {
        self = unit;
        unitView = unit.unitViewBasic;
    }

    /// <summary>Fires at targets that it looks for itself.</summary>
    public void Launch(UnitLaunchArgs args)
    {
        LaunchArgs launch = GameData.allLaunch[args.launchKey];
        // Retargeting per launch count needs targets for all triggers at once: 3 triggers of 2
        // paths ask for 6, otherwise for 2.
        int count = (launch.isRetargetPerLaunchCount ? launch.launchCount : 1) * launch.launchPathNum;
        Queue(args, BattleActorScanSystem.Instance.SearchActor<IBattleActor>(
            self.aimCenter,
            launch.range,
            launch.targetingType,
            Opponents,
            count,
            0,
            ActorLayerMask.Both));
    }

    public void Launch(UnitLaunchArgs args, IBattleActor target) => Launch(args, [target]);

    /// <summary>
    /// Copies the array, so later changes to it by the caller don't reach the queued launch.
    /// </summary>
    public void Launch(UnitLaunchArgs args, IBattleActor[] battleActors) => Queue(args, [.. battleActors]);

    /// <summary>A volume of 1 is the usual one and isn't kept.</summary>
    public void SetLaunchVolume(string launchKey, float volume)
    {
        if (volume < 1f) launchVolume[launchKey] = volume;
    }

    /// <summary>The least seconds between two sounds of a launch.</summary>
    public void SetLaunchAudioStep(string launchKey, float step)
    {
        if (step > 0f) launchSFXStep[launchKey] = step;
    }

    public void TryPlayLaunchAudio(LaunchArgs launch)
    {
        if (launchSFXStep.TryGetValue(launch.launchName, out float step))
        {
            // With a step of 0.2, a sound at 5.0 silences one at 5.1 but not one at 5.3. A skipped
            // sound leaves the timer alone, so steady fire can't put off the next sound for ever.
            if (GameTime.Now - launchAudioTimer.GetValueOrDefault(launch.launchName) < step) return;
            launchAudioTimer[launch.launchName] = GameTime.Now;
        }
        AudioControl.Instance.PlaySFX(launch.sfxLaunch, launchVolume.GetValueOrDefault(launch.launchName, 1f));
    }

    /// <summary>
    /// The index has no effect here: the view alone decides which point is returned.
    /// </summary>
    public SceneObject GetLaunchTrans(int launchIndex) => unitView.GetLaunchTrans();

    private void Queue(UnitLaunchArgs args, List<IBattleActor> actors)
    {
        LaunchArgs launch = GameData.allLaunch[args.launchKey];
        UnitBattleLaunchArgs order = PrepareBattleLaunchArgs(args, launch, actors);
        // Told as the launch is queued, before preLaunchDelay is set on it, while the effect and
        // sound below wait for the callback.
        unitView.OnLaunchSend();
        BattleSystem.Instance.launchManager.AddLaunch(order)
            .OnPerLaunchComplete(index =>
            {
                SceneObject point = unitView.GetAdditionalLaunchTrans(index, args.launchPointsLayer);
                // Position and rotation are read when the callback runs, so the effect appears
                // where the point is by then.
                VFXControl.Instance.OnCreateVFX(point.Position, launch.vfxLaunch, point.Rotation);
                TryPlayLaunchAudio(launch);
            })
            .Delay(args.preLaunchDelay)
            .OnLaunchComplete(unitView.OnLaunchComplete);
    }

    /// <summary>
    /// Turns the launch points and takes the unit's stats as they are at this moment; it doesn't
    /// queue anything itself.
    /// </summary>
    private UnitBattleLaunchArgs PrepareBattleLaunchArgs(
        UnitLaunchArgs args,
        LaunchArgs launch,
        List<IBattleActor> actors)
    {
        SceneObject[] points = unitView.GetAdditionalLaunchTranses(launch.launchCount, args.launchPointsLayer);
        // Every point turns to the first target, even when the launch has several. Without targets
        // they keep the rotation they had.
        if (actors.Count > 0)
        {
            // A body itself keeps its bearing.
            foreach (SceneObject point in points)
            {
                if (point != unitView.Object) point.Rotation = (actors[0].aimCenter - point.Position).ToRotation();
            }
        }
        var bullet = new BattleBulletArgs(IBattleActor.PlayerSideToTeamType(self.IsPlayerSide))
        {
            bulletArgs = string.IsNullOrEmpty(launch.bullet) ? new BulletArgs() : GameData.allBullet[launch.bullet],
            damageStatsName = self.damageStatsName,
            hitTeamType = Opponents,
            uniqueID = UtilityUniqueID.GetNextUniqueID(),
            damage = args.damageMultiplier * self.dynamicArgs.currentDamage,
            critRate = self.dynamicArgs.currentCriticRate,
            critDamage = self.dynamicArgs.currentCriticDamage,
            armorBreak = self.dynamicArgs.currentArmorBreak,
            armorPenetration = self.dynamicArgs.currentArmorPenetration,
            speed = args.bulletSpeed,
            effectRange = args.effectRange,
            damageType = args.damageType,
            attackLayer = self.attackLayer,
        };
        // The hit key is optional; a key that is given must exist in allHit, or the lookup throws.
        if (!string.IsNullOrEmpty(args.hitKey)) (bullet.listHitArgs ??= []).Add(GameData.allHit[args.hitKey]);
        var order = new UnitBattleLaunchArgs(this, points, Object.Name)
        {
            templateData = new BattleGearArgsTemplate
            {
                gearName = self.UnitKey,
                battleGearArgs = new BattleGearArgs(launch)
                {
                    summoneeName = args.summoneeNames ?? "",
                    summoneeType = args.summoneeType,
                    summonLimit = args.summonLimit,
                    summoneeLevel = args.summoneeLevel,
                    summonRadius = args.summonRadius,
                },
                battleBulletArgs = bullet,
            },
        };
        order.SetLaunch(launch);
        order.AssignTargets(actors);
        return order;
    }
}
