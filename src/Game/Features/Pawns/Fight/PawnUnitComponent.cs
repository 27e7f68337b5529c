/*
 * Gives a pawn its weapon: Init turns the pawn's data into launch arguments and a target manager,
 * which the other methods then use. UpdateTarget looks for targets and points the view at the
 * first, PawnLaunch does the same and fires at all of them, and PawnLaunchAtActor fires at a given
 * actor without searching. gearTargetManager stays null until Init finds a launch, and while it is
 * null these calls do nothing.
 */
namespace Gridhold;

/// <summary>What a pawn launches, and at whom.</summary>
public sealed class PawnUnitComponent : Component
{
    private UnitLaunchArgs unitLaunchArgs;
    private PawnView pawnView = null!;
    private UnitBase self = null!;
    private string launchKey = "";

    /// <summary>None for a pawn without a weapon.</summary>
    private GearTargetManager? gearTargetManager;

    public void Init(PawnData pawnData)
    {
        self = GetComponent<UnitBase>()!;
        pawnView = Object.GetOrAddComponent<PawnView>();
        pawnView.ShowTeam(self);
        launchKey = pawnData.launchName;
        // An empty or unknown launch name ends the setup here, after the team's look has been
        // applied, and leaves the pawn unarmed.
        if (launchKey.Length == 0 || !GameData.allLaunch.TryGetValue(launchKey, out LaunchArgs? launch)) return;
        GearArgs gear = GameData.AllGear[GearType.Gear][pawnData.gearName];
        // The damage type comes from the gear, and so does the bullet speed unless the pawn has
        // one above zero.
        unitLaunchArgs = new UnitLaunchArgs
        {
            launchKey = launchKey,
            hitKey = pawnData.hitName,
            damageMultiplier = pawnData.damageShare,
            damageType = gear.damageType,
            effectRange = pawnData.effectRange,
            bulletSpeed = pawnData.bulletSpeed > 0f ? pawnData.bulletSpeed : gear.speed,
            summoneeNames = pawnData.summonName,
            summoneeType = pawnData.summonType,
            summonLimit = pawnData.summonLimit,
            summonRadius = pawnData.summonRadius,
            summoneeLevel = self.objectArgs.rowLevel,
        };
        gearTargetManager = new GearTargetManager();
        // The limit covers one launch, or the whole series if it doesn't retarget in between as
        // flagged: a count of 3 on 2 paths gives 6 with isRetargetPerLaunchCount and 2 without.
        // The team to hit is the one opposite to the pawn's own.
        gearTargetManager.Init(new GearTargetArgs
        {
            targetLimit = (launch.isRetargetPerLaunchCount ? launch.launchCount : 1) * launch.launchPathNum,
            startTrans = Object,
            range = self.dynamicArgs.currentAttackRange,
            targetingType = launch.targetingType,
            uniqueID = -1,
            hitTeamType = IBattleActor.PlayerSideToTeamType(!self.IsPlayerSide),
            targetingLayer = ActorLayerMask.Both,
        });
    }

    public void UpdateTarget()
    {
        if (gearTargetManager is null) return;
        gearTargetManager.UpdateTarget();
        if (HasValidTarget()) self.unitViewBasic.SetTarget(gearTargetManager.GetActiveTargetList()[0]);
    }

    public bool HasValidTarget() => gearTargetManager?.GetActiveTargetList().Count > 0;

    /// <summary>Fires at everyone it has in its sights at this moment.</summary>
    public void PawnLaunch()
    {
        if (gearTargetManager is null) return;
        UpdateTarget();
        if (!HasValidTarget()) return;
        // Hands over a copy of the targets, so a later search can't change the list this launch
        // was given.
        self.HandleLaunchAtTarget(
            unitLaunchArgs, [.. gearTargetManager.GetActiveTargetList()], pawnView.launchAudioStep, pawnView.launchAudioVolumeMulti);
    }

    public void PawnLaunchAtActor(IBattleActor targetActor)
    {
        if (gearTargetManager is null) return;
        self.HandleLaunchAtTarget(unitLaunchArgs, targetActor, pawnView.launchAudioStep, pawnView.launchAudioVolumeMulti);
    }

    public void CleanUp() => gearTargetManager?.ClearTarget();
}
