/*
 * Carries out a battle effect according to the type of its parameter. OnBattleEffect works on a
 * unit that was hit, OnBattleEffectByPos on a bare place, where only spawning is possible. Both
 * ways of spawning choose a spot with FindPlace and then go through HandleSummon, which asks
 * BattleSummonManage for the actor. They differ in whose side the newcomers join: that of the unit
 * hit, or the bullet's hitTeamType.
 */
namespace Gridhold;

/// <summary>Changes who takes part in the battle: spawns and splits units, makes them grow, launch, learn, gather strength or blink away.</summary>
public sealed class HitBattleEffectSystem : Singleton<HitBattleEffectSystem>
{
    public static bool IsBattleEffectByPosition(BattleEffectType type) => type == BattleEffectType.SpawnActor;

    public void OnBattleEffect(BattleEffectArgs battleEffectArgs, BattleBulletArgs self, UnitBase target)
    {
        // Cases that return take care of their own visuals; those that break share the one shown
        // after the switch.
        switch (battleEffectArgs.battleEffectParam)
        {
            case BattleEffectParam_Spawn spawn:
                SpawnAround(battleEffectArgs, spawn, self, target);
                return;
            case BattleEffectParam_Teleport teleport:
                Teleport(battleEffectArgs, teleport, target);
                return;
            case BattleEffectParam_Windup windup:
                // A unit has one Windup at most, and a further hit calls Begin on it again.
                target.Object.GetOrAddComponent<Windup>().Begin(target, windup, battleEffectArgs.vfxName);
                return;
            case BattleEffectParam_Resize resize:
                target.ChangeSize(resize.scaleIncrease);
                break;
            case BattleEffectParam_AddAbility learn:
                // AddAbility skips what the unit already has, so repeated hits don't double an
                // ability.
                foreach (string key in learn.abilities) target.unitAbilityControl.AddAbility(key);
                break;
            case BattleEffectParam_Launch launch:
                target.HandleLaunchAuto(launch.unitLaunchArgs, 0f, 1f);
                break;
            default:
                return;
        }
        VFXControl.Instance.OnCreateVFX(target.aimCenter, target, battleEffectArgs.vfxName, 0f);
    }

    public void OnBattleEffectByPos(BattleEffectArgs battleEffectArgs, BattleBulletArgs self, Vector2 pos)
    {
        if (battleEffectArgs.battleEffectParam is not BattleEffectParam_Spawn spawn)
        {
            Log.Warning($"Effect {battleEffectArgs._battleEffectType} requires a target unit, Skipped.");
            return;
        }
        // A split copies the unit that was hit, and a place offers none to copy.
        if (BattleEffectParam_Spawn.IsSplit(spawn))
        {
            Log.Error($"Effect {battleEffectArgs._battleEffectType} can not spawn self when targeting pos, Skipped.");
            return;
        }
        for (int i = 0; i < spawn.spawnAmount; i++)
        {
            Vector2 place = FindPlace(spawn, pos, spawn.spawnType, spawn.spawnKey);
            // The zero direction leaves the newcomer's facing alone, and false leaves its
            // generation as it is.
            IBattleActor? born = HandleSummon(SummonerOf(self), spawn.spawnKey, spawn.spawnType, place, Vector2.Zero, spawn.spawnLimit,
                self.hitTeamType == BattleActorTeamType.OpponentSide, self.damageStatsName, false, 0, self.hostLevel + spawn.spawnLevelAdjust);
            // Nothing is shown for a spawn that was refused.
            if (born is not null) VFXControl.Instance.OnCreateVFX(pos, place, 1f, battleEffectArgs.vfxName, 0f);
        }
    }

    /// <summary>
    /// Only a unit whose row names another motion type than Land counts as not grounded; other
    /// actor types and unknown keys count as grounded.
    /// </summary>
    public bool IsSummonneeGrounded(BattleActorType spawnType, string spawnKey) =>
        spawnType != BattleActorType.Unit || !GameData.allUnit.TryGetValue(spawnKey, out UnitArgs? row) || row.motionType == ActorLayer.Land;

    /// <summary>Spawns one actor, or none when its summoner has enough or the wave is over.</summary>
    public IBattleActor? HandleSummon(
        string spawnnerID, string spawnKey, BattleActorType spawnType, Vector2 pos, Vector2 faceDir, int spawnLimit, bool isEnemy,
        string damageStatsName, bool updateGeneration, int spawnerGeneration, int levelAdjustment)
    {
        // A bullet may hit after the wave is won.
        if (!BattleSummonManage.Instance.isActivated) return null;
        // The id joins spawner and key, so one spawner has a different id for each kind it spawns.
        // The level is at least 1: host level 2 with an adjustment of -3 gives -1 and is raised to
        // 1.
        ISummonnee? born = BattleSummonManage.Instance.TryCreateSummon(new SummonArgs
        {
            summonneeType = spawnType,
            summonnerID = spawnnerID + spawnKey,
            summonneeName = spawnKey,
            summonPosition = pos,
            isEnemy = isEnemy,
            summonneeLevel = Math.Max(levelAdjustment, 1),
            summonLimit = spawnLimit,
            damageStatsName = damageStatsName,
        }, false);
        // Generation and facing belong to units; another actor is returned as it is, and a refused
        // spawn as null.
        if (born is not UnitBase unit) return born as IBattleActor;
        if (updateGeneration) unit.dynamicArgs.generation = spawnerGeneration + 1;
        // A direction of almost no length has no usable angle, so it is left out; the limit is on
        // the squared length.
        if (unit.facingType == FacingType.AlignVelocity && faceDir.LengthSquared() >= 1e-10f) unit.unitViewBasic.AlignOrientationToDir(faceDir);
        return unit;
    }

    /// <summary>The newcomers join the side of the one who was hit.</summary>
    private void SpawnAround(BattleEffectArgs row, BattleEffectParam_Spawn spawn, BattleBulletArgs bullet, UnitBase target)
    {
        bool isSplit = BattleEffectParam_Spawn.IsSplit(spawn);
        int generation = target.dynamicArgs.generation;
        // Only generation 0 splits. Its copies get generation 1 and are stopped here, or each hit
        // could multiply them without end.
        if (spawn.spawnAmount < 1 || (isSplit && generation > 0)) return;
        (string key, BattleActorType type) = isSplit ? (target.UnitKey, target.battleActorType) : (spawn.spawnKey, spawn.spawnType);
        SceneObject[] points = target.unitViewBasic.GetAdditionalLaunchTranses(spawn.spawnAmount, spawn.spawnLayer);
        for (int i = 0; i < spawn.spawnAmount; i++)
        {
            // Goes round the points when there are more newcomers than points: five on two points
            // use 0, 1, 0, 1, 0.
            SceneObject point = points[i % points.Length];
            Vector2 place = FindPlace(spawn, point.Position, type, key);
            // Only a split passes its generation on; other newcomers aren't marked and may split
            // when hit later.
            IBattleActor? born = HandleSummon(SummonerOf(bullet), key, type, place, point.Up, spawn.spawnLimit, !target.IsPlayerSide,
                bullet.damageStatsName, isSplit, generation, bullet.hostLevel + spawn.spawnLevelAdjust);
            if (born is not null) VFXControl.Instance.OnCreateVFX(target.aimCenter, place, 1f, row.vfxName, 0f);
        }
    }

    /// <summary>
    /// A bullet without a host name is counted under its damage stats name.
    /// </summary>
    private static string SummonerOf(BattleBulletArgs bullet) => bullet.hostName.Length > 0 ? bullet.hostName : bullet.damageStatsName;

    /// <summary>
    /// Picks a random point between the inner and outer radius, then lets BattleSummonManage
    /// correct it, for which it must know whether the newcomer is grounded.
    /// </summary>
    private Vector2 FindPlace(BattleEffectParam_Spawn spawn, Vector2 around, BattleActorType type, string key) =>
        BattleSummonManage.Instance.RawPosToSafePos(
            GeometryUtil.RandomPointInCircle(around, spawn.spawnInnerRadius, spawn.spawnOutterRadius), IsSummonneeGrounded(type, key));

    /// <summary>
    /// The angle is random but the distance fixed: with a radius of 3 the unit lands 3 away from
    /// where it stood.
    /// </summary>
    private static void Teleport(BattleEffectArgs row, BattleEffectParam_Teleport teleport, UnitBase target)
    {
        Vector2 direction = Vector2.UnitX.Rotate(Rng.Rules.Range(0f, 360f));
        // Shown before the move, as aimCenter is still at the old place; the second effect marks
        // the arrival.
        VFXControl.Instance.OnCreateVFX(target.aimCenter, row.vfxName, 0f);
        Vector2 place = target.position + (direction * teleport.teleportRadius);
        target.TeleportToPoint(place);
        VFXControl.Instance.OnCreateVFX(place, row.vfxName, 0f);
    }
}
