/*
 * Keeps one gear of a construct firing. Init turns the gear's row, its launch and its bullet into
 * a template and sets up the target search from the same values. UpdateGear counts down and calls
 * OnLaunch, which finds targets, turns the gun and hands an order to the launch manager; OnShot is
 * the callback for that order's shots. Init has to come before the first UpdateGear, which reads
 * the template.
 */
namespace Gridhold;

/// <summary>Fires a gear from a construct.</summary>
public sealed class ConstructGearHandler : Component
{
    public string gearName = "";
    private readonly GearTargetManager targetManager = new();
    private BattleGearArgsTemplate templateData = null!;
    private SceneObject launchPoint = null!;
    private LaunchArgs? launch;
    private SceneObject? gun;
    private float cdTimer = 1f;

    public string m_gearName => gearName;

    public void Init(bool IsPlayerSide, SceneObject _launchPoint, string _gearName)
    {
        gearName = _gearName;
        launchPoint = _launchPoint;
        cdTimer = 1f;
        ConstructBase? construct = GetComponent<ConstructBase>();
        gun = construct?.gun;
        GearArgs gear = GameData.allGear[GearType.Gear][_gearName];
        // A gear may name no launch. The field then stays null, and the gear works with default
        // args and without effects in OnShot.
        if (gear.GetLaunchName(0) is { Length: > 0 } launchName) launch = GameData.allLaunch[launchName];
        BattleGearArgs gearArgs = launch is null ? new BattleGearArgs() : new BattleGearArgs(launch);
        gearArgs.mergeLevel = 1;
        gearArgs.summoneeName = gear.GetSummoneeName(0);
        gearArgs.summonLimit = gear.summonLimit;
        gearArgs.healthBonus = gear.healthBonus;
        // Damage is credited to the construct's Credit, or to the gear when that is empty. The
        // bullet belongs to the construct's side and hits the other one. Without a construct the
        // level counts as 1.
        var bullet = new BattleBulletArgs(IBattleActor.PlayerSideToTeamType(IsPlayerSide))
        {
            damageStatsName = construct is { Credit.Length: > 0 } ? construct.Credit : gear.gearName,
            bulletArgs = GameData.AllBullet.GetValueOrDefault(launch?.bullet ?? "") ?? new BulletArgs(),
            hitTeamType = IBattleActor.PlayerSideToTeamType(!IsPlayerSide),
            damageType = gear.damageType,
            damage = MetaFormula.GetGearDamage(gear.gearName, gear.damage, gearArgs.mergeLevel, construct?.currentLevel ?? 1, 0),
            critRate = gear.critRate,
            critDamage = gear.critDamage,
            speed = gear.speed,
            effectRange = gear.effectRange,
        };
        if (gear.hitName.Length > 0) (bullet.listHitArgs ??= []).Add(GameData.allHit[gear.hitName]);
        templateData = new BattleGearArgsTemplate
        {
            gearName = gear.gearName,
            battleGearArgs = gearArgs,
            battleBulletArgs = bullet,
        };
        // Comes last, as it reads the range from gearArgs and the id and layer from the bullet.
        targetManager.Init(new GearTargetArgs
        {
            targetLimit = gearArgs.launchPathNum,
            startTrans = _launchPoint,
            range = gearArgs.range,
            targetingType = gearArgs.targetingType,
            uniqueID = bullet.uniqueID,
            hitTeamType = bullet.hitTeamType,
            targetingLayer = bullet.attackLayer,
        });
    }

    public void UpdateGear()
    {
        // Counts from 1 down to 0 at attackSpeed per second, so a speed of 2 fires about every 0.5
        // seconds.
        cdTimer -= GameTime.Delta * templateData.battleGearArgs.attackSpeed;
        if (cdTimer > 0f) return;
        OnLaunch();
        cdTimer = 1f;
    }

    /// <summary>Fires whether or not there is a target; some launches need none.</summary>
    public void OnLaunch()
    {
        targetManager.UpdateTarget();
        // Turns toward the first target before the order is placed; without one the last direction
        // stays.
        if (targetManager.listTargetActor is [var target, ..])
        {
            SceneObject turning = gun ?? launchPoint;
            turning.Rotation = (target.aimCenter - turning.Position).ToRotation();
        }
        var order = new BattleLaunchArgs(launchPoint, Object.Name) { templateData = templateData };
        if (launch is not null) order.SetLaunch(launch);
        order.AssignTargets(targetManager.listTargetActor);
        BattleSystem.Instance.launchManager.AddLaunch(order).OnPerLaunchComplete(OnShot);
    }

    private void OnShot(int index)
    {
        // A shot may be reported after the construct is gone, so launchPoint is checked before its
        // place is read.
        if (launch is null || !Alive(launchPoint)) return;
        VFXControl.Instance.OnCreateVFX(launchPoint.Position, launch.vfxLaunch, launchPoint.Rotation);
        AudioControl.Instance.PlaySFX(launch.sfxLaunch, 1f);
    }
}
