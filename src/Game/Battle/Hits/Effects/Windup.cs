namespace Gridhold;

/// <summary>
/// A boss gathers strength behind a shield, for all to see. Whoever breaks the shield in time spoils the blow; otherwise
/// it falls.
/// </summary>
public sealed class Windup : BattleBehaviour
{
    /// <summary>The light over the place where the unit will come down.</summary>
    private const string MARK = "vfx_battle_windup_mark";

    /// <summary>It comes down a little nearer than it left.</summary>
    private const float LEAP = 0.85f;

    private UnitBase self = null!;
    private BattleEffectParam_Windup param = new();
    private float shield;
    private float timer;
    private Vector2 landing;
    private SceneObject? sign;
    private SceneObject? mark;

    public bool IsOn { get; private set; }

    /// <summary>Some boss of the enemy's gathers strength right now.</summary>
    public static bool IsAnyOn()
    {
        if (!UnitSystem.Exists) return false;
        foreach (UnitBase unit in UnitSystem.Instance.GetEnemyList())
        {
            if (unit.IsBoss && unit.GetComponent<Windup>() is { IsOn: true }) return true;
        }
        return false;
    }

    /// <summary>One at a time: whoever gathers strength already goes on.</summary>
    public void Begin(UnitBase unit, BattleEffectParam_Windup args, string vfxName)
    {
        if (IsOn) return;
        (self, param, timer, IsOn) = (unit, args, args.seconds, true);
        shield = unit.dynamicArgs.currentMaxHealth * args.shield;
        unit.dynamicArgs.ChangeMaxShield(shield);
        unit.dynamicArgs.currentShield = unit.dynamicArgs.currentMaxShield;
        ShowShield();
        sign = VFXControl.Instance.OnCreateVFX(unit.aimCenter, unit, vfxName, 0f);
        if (args.leaps)
        {
            landing = BattleSummonManage.Instance.RawPosToSafePos(unit.position * -LEAP, unit.actorLayer == ActorLayer.Land);
            mark = VFXControl.Instance.OnCreateVFX(landing, MARK);
        }
        if (!string.IsNullOrEmpty(args.plot)) BattleSystem.TellOnce(args.plot);
    }

    public override void BattleUpdate()
    {
        if (!IsOn) return;
        if (self.IsDead)
        {
            End();
            return;
        }
        timer -= GameTime.Delta;
        bool isBroken = self.dynamicArgs.currentShield <= 0f;
        if (!isBroken && timer > 0f) return;
        End();
        if (!isBroken && param.leaps) self.TeleportToPoint(landing);
        AbilityExcutionManager.Instance.Fire(isBroken ? param.broken : param.release, self);
    }

    protected override void OnDestroy()
    {
        if (IsOn) End();
        base.OnDestroy();
    }

    private void End()
    {
        IsOn = false;
        self.dynamicArgs.ChangeMaxShield(-shield);
        ShowShield();
        Stop(ref sign);
        Stop(ref mark);
    }

    private void ShowShield()
    {
        if (self.IsBoss) BattleData.bossShield.Value = (int)self.dynamicArgs.currentShield;
    }

    private static void Stop(ref SceneObject? effect)
    {
        if (Alive(effect) && VFXControl.Exists) VFXControl.Instance.StopLoopVFX(effect);
        effect = null;
    }
}
