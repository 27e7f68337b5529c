namespace Gridhold;

/// <summary>
/// The rhythm of attacks. In attack mode a countdown plays the attack animation; the animation calls
/// <see cref="AE_Attack"/> at its hit, and the behaviour answers with the attack itself.
/// </summary>
public partial class UnitBase
{
    /// <summary>What is left of the attack cycle; 1 is a whole one.</summary>
    public float lastAttackTime = 1f;

    public float reloadTimer;
    public bool isAttacking;

    public bool IsAttacking => isAttacking;

    public bool needReload => objectArgs.HasAmmoLimit && dynamicArgs.currentAmmo == 0;

    /// <summary>Enters attack mode; the first attack comes after so many seconds.</summary>
    public void StartAttack(float attackTime)
    {
        if (isAttacking) return;
        // A unit that is slowed to a stand keeps a whole cycle to go.
        float speed = dynamicArgs.currentAttackSpeed;
        EnterAttackMode(speed > 0f ? speed * attackTime : 1f);
    }

    /// <summary>Enters attack mode with the countdown where it stood.</summary>
    public void StartAttack()
    {
        if (!isAttacking) EnterAttackMode(lastAttackTime);
    }

    public void StopAttack()
    {
        if (!isAttacking) return;
        isAttacking = false;
        unitCommandManager.AbortAllCommands();
    }

    /// <summary>Called by the attack animation at its hit.</summary>
    public void AE_Attack()
    {
        if (isAttacking) OnUnitAttackExcute?.Invoke();
    }

    public virtual void AttackAtActor(IBattleActor? target, float spreadAngle)
    {
        if (IBattleActor.IsUntouchable(target)) return;
        if (IsRange)
        {
            HandleShooting(target!.aimCenter, spreadAngle);
            SpendAmmo();
            return;
        }
        Vector2 centre = aimCenter;
        target!.TakeDamage(GetAttackData(), target.GetHitPos(centre), (target.aimCenter - centre).Normalized());
        HitCallback(target);
        unitViewBasic.PlayAttackLaunchEffect();
    }

    /// <summary>Attacks a place. Whom a melee attack reaches there is up to the hit callback.</summary>
    public void AttackAtPos(Vector2 targetPos, float spreadAngle)
    {
        if (IsRange)
        {
            HandleShooting(targetPos, spreadAngle);
            SpendAmmo();
            return;
        }
        HitCallback(null);
        unitViewBasic.PlayAttackLaunchEffect();
    }

    public virtual AttackData GetAttackData()
    {
        bool isCrit = dynamicArgs.currentCriticRate > Rng.Rules.Value();
        return new AttackData
        {
            damageStatsName = damageStatsName,
            attackerName = objectArgs.UnitName,
            damageType = damageType,
            damage = dynamicArgs.currentDamage
                * (isCrit ? dynamicArgs.currentCriticDamage + AttackData.CRIT_FACTOR : 1f),
            damageToStructure = objectArgs.GetDamageToStructure * objectArgs.baseDamage,
            damageToShield = objectArgs.GetDamageToSheild * objectArgs.baseDamage,
            isCrit = isCrit,
            armorBreak = dynamicArgs.currentArmorBreak,
            armorPenetration = dynamicArgs.currentArmorPenetration,
        };
    }

    public virtual void HitCallback(IDamagable? other) => OnUnitHitTarget?.Invoke(other);

    public void LaunchBullet(Vector2 point, float spreadAngle)
    {
        if (bulletTemplate is not null && objectArgs.GetBulletArgs is { } bulletArgs)
        {
            UnitBulletBase bullet = UnitSystem.Instance.GetUnitBullet(bulletTemplate, GetAttackData(), bulletArgs);
            bullet.targetingLayer = IsPlayerSide ? UnitService.EnemyLayer : UnitService.FriendlyLayer;
            bullet.Object.Position = unitViewBasic.GetLaunchPointPos();
            bullet.bulletAttackData.damageStatsName = damageStatsName;
            float spread = spreadAngle == 0f ? 0f : Rng.Rules.Range(-spreadAngle, spreadAngle);
            bullet.Launch(point, spread, HitCallback);
            unitViewBasic.PointAt(point);
            unitViewBasic.PlayAttackLaunchEffect();
        }
        if (facingType == FacingType.Horizontal || (facingType == FacingType.Auto && actorLayer == ActorLayer.Land))
        {
            unitViewBasic.UpdateFacing(point - aimCenter);
        }
    }

    private void EnterAttackMode(float countdown)
    {
        isAttacking = true;
        lastAttackTime = countdown;
        OnUnitEnterAttackMode?.Invoke();
    }

    private void HandleShooting(Vector2 point, float spreadAngle)
    {
        int count = objectArgs.GetComboTime;
        if (count < 2) LaunchBullet(point, spreadAngle);
        else
        {
            unitCommandManager.AddCommand(
                new UnitShootCommand(point, count, objectArgs.GetComboIntersection, spreadAngle));
        }
    }

    private void SpendAmmo()
    {
        if (objectArgs.GetMaxAmmo > 0) dynamicArgs.currentAmmo--;
    }

    private void UpdateAttack()
    {
        if (needReload && dynamicArgs.currentReloadSpeed > 0f)
        {
            reloadTimer += GameTime.Delta * dynamicArgs.currentReloadSpeed;
            if (reloadTimer < 1f) return;
            reloadTimer = 0f;
            dynamicArgs.currentAmmo = dynamicArgs.currentMaxAmmo;
        }
        else if (isAttacking)
        {
            lastAttackTime -= GameTime.Delta * dynamicArgs.currentAttackSpeed;
            if (lastAttackTime > 0f) return;
            unitViewBasic.PlayAttackAnimation();
            lastAttackTime = 1f;
        }
    }
}
