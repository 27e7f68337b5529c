/*
 * Handles the triggers that bring a unit or construct instead of a bullet. DoSummon picks a raw
 * place, fills the SummonArgs, moves grounded summons clear of the ship and has BattleSummonManage
 * turn the place into a safe one before it creates anything. The level and modifiers come from the
 * gear, with the player's saved gear as the fallback for the level. No pool is used, so Clear in
 * the launch manager doesn't remove what was summoned.
 */
namespace Gridhold;

/// <summary>Launches that bring units and constructs.</summary>
public sealed partial class BattleLaunchManager
{
    /// <summary>Called by position, a summon comes down from above.</summary>
    private static readonly Vector2 DropHeight = new(0f, 40f);

    private const float UNIT_ROOM = 0.7f;
    private const float BUILDING_ROOM = 1.3f;

    private static bool DoSummon(BattleLaunchArgs launch)
    {
        // Once the wave is won, what was still to come stays at home.
        if (!BattleSummonManage.Instance.isActivated) return false;
        BattleGearArgs gear = launch.templateData.battleGearArgs;
        BattleBulletArgs bullet = launch.templateData.battleBulletArgs;
        Vector2 start = launch.GetLaunchPoint(launch.triggerCounter);
        Vector2 raw = gear.manualSummonPosition;
        // With a set position, start moves 40 above it and serves only the effect; otherwise the
        // place is drawn around the launch point, between 9 and 11 away for a radius of 10.
        if (gear.isManualSummonPosition) start = raw + DropHeight;
        else raw = GeometryUtil.RandomPointInCircle(start, 0.9f * gear.summonRadius, 1.1f * gear.summonRadius);
        var args = new SummonArgs
        {
            summonneeType = gear.summoneeType,
            summonnerID = launch.m_sourceID,
            summonneeName = gear.summoneeName ?? "",
            isEnemy = bullet.hitTeamType == BattleActorTeamType.PlayerSide,
            summonneeLevel = gear.summoneeLevel > 0 ? gear.summoneeLevel : SavedLevel(launch.templateData.gearName),
            summonLimit = gear.summonLimit,
            summonModifiers = Modifiers(launch.templateData.gearName, gear),
            damageStatsName = bullet.damageStatsName,
        };
        if (HitBattleEffectSystem.Instance.IsSummonneeGrounded(args.summonneeType, args.summonneeName))
        {
            raw = BesideShip(raw, args.summonneeType == BattleActorType.Construction ? BUILDING_ROOM : UNIT_ROOM);
        }
        // Comes after the push away from the ship and needs the filled args, as it is asked to
        // place this very summon.
        args.summonPosition = BattleSummonManage.Instance.RawPosToSafePos(raw, args);
        // A refused summon returns before the effect and without the success callback.
        if (BattleSummonManage.Instance.TryCreateSummon(args, false) is null) return false;
        if (launch.vfxSummon.Length > 0) VFXControl.Instance.OnCreateVFX(start, args.summonPosition, 1f, launch.vfxSummon, 0f);
        return true;
    }

    /// <summary>However large the deck has grown, nobody lands on the ship's walls.</summary>
    private static Vector2 BesideShip(Vector2 place, float room)
    {
        if (!BaseControl.Exists || BaseControl.Instance.BaseObject is not { } ship) return place;
        Vector2 away = (place - ship.aimCenter).Normalized();
        // A place right on the ship's centre has no direction, and the loop below would add zero
        // for ever.
        if (away == Vector2.Zero) away = Vector2.UnitY;
        while (Vector2.Distance(ship.GetClosestPointTo(place), place) < room) place += away * 0.25f;
        return place;
    }

    /// <summary>
    /// Saved gear is kept under the base name, so a branch shares its base's level. Gear the player
    /// doesn't own counts as level 1.
    /// </summary>
    private static int SavedLevel(string gearName) =>
        GameData.userData.userGear.dictGear.TryGetValue(GearUtil.GetBaseGearName(gearName), out UserGearArgs? owned) ? owned.level : 1;

    /// <summary>What the gear itself gives, then what its skills give, and those of the gear a branch grew from.</summary>
    private static List<SummonModifierArgs> Modifiers(string gearName, BattleGearArgs gear)
    {
        // Copied into a new list, since the rows added below must not end up in the gear's own
        // preSummonModifier.
        List<SummonModifierArgs> modifiers = gear.preSummonModifier is null ? [] : [.. gear.preSummonModifier];
        GearRows.AddSummonModifiers(gearName, modifiers);
        // Only gear at the top merge level whose name differs from its base adds the base's rows;
        // without the name test a base gear would add its own twice.
        if (gear.mergeLevel == BattleUtil.GetDefaultMaxLevel() && GearUtil.GetBaseGearName(gearName) is { } baseName && baseName != gearName)
        {
            GearRows.AddSummonModifiers(baseName, modifiers);
        }
        return modifiers;
    }
}
