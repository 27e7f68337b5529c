/*
 * Extends UnitBase with ammunition, upgrades and a drop picker. UB_Controlable drives it: DoReload
 * is called while a reload is needed, and each executed attack arrives at AttackAtActor, which
 * strikes directly or fires a fan through Fire. HandleUpgrade raises the totals in
 * dynamicUpgradeArgs, and damage, bullet speed, fan size, reload and maximum ammunition read them
 * at each use. OnInit creates heroUpgradeHandler, so RestoreHeroUpgrade must come after it. The
 * ammo bar is optional until Show is called, and it is destroyed with the hero.
 */
namespace Gridhold;

/// <summary>The hero: it fires fans of bullets, picks up drops and grows through upgrades.</summary>
public sealed class Unit_Hero : UnitBase, IUpgradable
{
    /// <summary>Degrees between every other bullet of a fan.</summary>
    public const float SPREAD_ANGLE = 10f;

    /// <summary>How near a drop must be to be picked up.</summary>
    public const float PICK_RANGE = 1.5f;

    private HeroUpgradeArgs dynamicUpgradeArgs = HeroUpgradeArgs.defaultArg;
    private Vector2 targetPos;
    private BattleAmmoBar? ammoBar;

    public HeroUpgradeHandler heroUpgradeHandler { get; private set; } = null!;

    public HeroUpgradeArgs m_dynamicUpgradeArgs => dynamicUpgradeArgs;

    public Vector2 m_targetPos => targetPos;

    /// <summary>
    /// A raised maximum fills only at the next reload, since an upgrade leaves currentAmmo alone.
    /// </summary>
    public int HeroMaxAmmo => dynamicUpgradeArgs.MaxAmmoIncrease + dynamicArgs.currentMaxAmmo;

    /// <summary>Shows his ammunition for as long as he is there.</summary>
    public void Show(BattleAmmoBar bar)
    {
        ammoBar = bar;
        bar.IncreaseAmmo(dynamicArgs.currentAmmo);
    }

    public void HandleUpgrade(HeroUpgradeData upgradeData, Action<HeroUpgradeData>? callback)
    {
        switch (upgradeData.heroUpgradeType)
        {
            case HeroUpgradeType.Damage:
                dynamicUpgradeArgs.bulletDamageMultiplier += 0.5f;
                break;
            case HeroUpgradeType.BulletSpeed:
                dynamicUpgradeArgs.bulletSpeedMultiplier += 0.5f;
                break;
            case HeroUpgradeType.AttackSpeed:
                dynamicUpgradeArgs.attackSpeedMultiplier += 0.5f;
                // Attack speed is the one total that is followed by a refresh; the others are read
                // when used.
                RefreshAttackSpeed();
                break;
            case HeroUpgradeType.SpreadCount:
                dynamicUpgradeArgs.MaxSpreadCount++;
                break;
            case HeroUpgradeType.ReloadSpeed:
                dynamicUpgradeArgs.ReloadSpeed += 0.15f;
                break;
            case HeroUpgradeType.MaxAmmo:
                dynamicUpgradeArgs.MaxAmmoIncrease += 4;
                break;
        }
        // Called last, so the callback sees the hero with the upgrade applied.
        callback?.Invoke(upgradeData);
    }

    /// <summary>Gives a rebuilt hero back what the run has earned.</summary>
    public void RestoreHeroUpgrade(Stack<HeroUpgradeData>? stack)
    {
        if (stack is null) return;
        // A Stack is walked from the latest to the earliest; each upgrade adds a fixed amount, so
        // the totals do not depend on the order. It must not be the handler's own stack, because
        // pushing while it is walked throws.
        foreach (HeroUpgradeData upgrade in stack) heroUpgradeHandler.PushUpgrade(upgrade, null);
    }

    public void DoReload()
    {
        // A timer of 0 marks the start of a reload, so the bar is reset then and not on every
        // frame.
        if (reloadTimer == 0f) ammoBar?.ResetAmmo(dynamicUpgradeArgs.ReloadSpeed);
        // The timer is a share of the reload, not seconds: at ReloadSpeed 0.5 it reaches 1 after 2
        // seconds, at 0.65 after about 1.5.
        reloadTimer += GameTime.Delta * dynamicUpgradeArgs.ReloadSpeed;
        if (reloadTimer < 1f) return;
        reloadTimer = 0f;
        dynamicArgs.currentAmmo = HeroMaxAmmo;
        ammoBar?.IncreaseAmmo(HeroMaxAmmo);
    }

    public override AttackData GetAttackData()
    {
        AttackData attack = base.GetAttackData();
        attack.damage *= dynamicUpgradeArgs.bulletDamageMultiplier;
        attack.damageToStructure *= dynamicUpgradeArgs.bulletDamageMultiplier;
        attack.damageToShield *= dynamicUpgradeArgs.bulletDamageMultiplier;
        return attack;
    }

    public override void AttackAtActor(IBattleActor? target, float spreadAngle)
    {
        if (IBattleActor.IsUntouchable(target)) return;
        // A melee hit lands at once and uses no ammunition.
        if (!IsRange)
        {
            Vector2 way = target.aimCenter - aimCenter;
            target.TakeDamage(GetAttackData(), target.GetHitPos(position), way.Normalized());
            HitCallback(target);
            return;
        }
        Vector2 line = target.aimCenter - position;
        for (int i = 0; i < dynamicUpgradeArgs.MaxSpreadCount; i++)
        {
            // The sides alternate and the angle grows by half of SPREAD_ANGLE: three bullets go
            // out at -5, 10 and -15 degrees.
            float angle = (i + 1) * SPREAD_ANGLE * 0.5f;
            Fire(position + line.Rotate(i % 2 == 0 ? -angle : angle));
        }
        // The whole fan costs one round, however many bullets it has.
        dynamicArgs.currentAmmo--;
        ammoBar?.DecreaseAmmo(dynamicArgs.currentAmmo);
    }

    protected override void OnInit()
    {
        targetPos = position;
        heroUpgradeHandler = new HeroUpgradeHandler(this);
        var picker = new SceneObject("BattleDropPicker", Object) { Tag = "BattleDrop" };
        var circle = picker.AddComponent<CircleCollider>();
        circle.IsTrigger = true;
        circle.Radius = PICK_RANGE;
        picker.AddComponent<BattleDropPicker>().self = this;
    }

    protected override void OnCleanUp()
    {
        if (Alive(ammoBar)) ammoBar.Object.Destroy();
    }

    private void Fire(Vector2 point)
    {
        if (bulletTemplate is null || objectArgs.GetBulletArgs is not { } bulletArgs) return;
        AttackData attack = GetAttackData();
        UnitBulletBase bullet = UnitSystem.Instance.GetUnitBullet(bulletTemplate, attack, bulletArgs);
        bullet.targetingLayer = IsPlayerSide ? UnitService.EnemyLayer : UnitService.FriendlyLayer;
        bullet.Object.Position = position;
        bullet.speed *= dynamicUpgradeArgs.bulletSpeedMultiplier;
        bullet.Launch(point, 0f, HitCallback);
        // Only a UnitBullet_Hero takes the full hit record; other bullets go with the attack data
        // they were created with.
        if (bullet is not UnitBullet_Hero heroBullet) return;
        heroBullet.InitBattleBulletArgs(new BattleBulletArgs(BattleActorTeamType.PlayerSide)
        {
            damageStatsName = damageStatsName,
            bulletArgs = bulletArgs,
            hitTeamType = IBattleActor.PlayerSideToTeamType(!IsPlayerSide),
            damageType = DamageType.Physical,
            damage = attack.damage,
            speed = bullet.speed * dynamicUpgradeArgs.bulletSpeedMultiplier,
            critRate = dynamicArgs.currentCriticRate,
            critDamage = dynamicArgs.currentCriticDamage,
        });
    }
}
