/*
 * Takes hits, heals and trigger effects, and carries the unit from its last health to its removal.
 * TakeDamage does the arithmetic of a hit; ApplyTriggerAffect and ApplyHealthModify route harm
 * into it and handle healing apart. When health runs out, CheckDeath sets isDead, announces the
 * death and stops the unit. OnKill is a separate, later step that removes it from UnitSystem.
 */
namespace Gridhold;

/// <summary>The unit under fire.</summary>
public partial class UnitBase
{
    /// <summary>
    /// The order of the steps decides the result. A hit of 100 against a resistance of 0.2 leaves
    /// 80; a shield of 30 and a damageToShield of 50 add 30, making 110; armor without penetration
    /// halves that to 55. The shield takes 30 of it and health loses 25.
    /// </summary>
    public void TakeDamage(AttackData attackData, Vector2 hitPos, Vector2 hitDir)
    {
        if (isDead) return;
        float damage = attackData.damage;
        if (IsBoss) damage += damage * GlobalBonusData.bossDamageBonus;
        float shield = dynamicArgs.currentShield;
        if (dynamicArgs.currentResistance.TryGetValue(attackData.damageType, out float resistance))
        {
            // Resistances add up; beyond 1 a hit would heal.
            damage = Math.Max(damage * (1f - resistance), 0f);
        }
        // Comes after the resistance, which therefore doesn't reduce it, and is capped by the
        // shield that is left.
        damage += Math.Min(shield, attackData.damageToShield);
        if (attackData.armorPenetration <= 0f && dynamicArgs.currentArmor > 0f) damage *= 0.5f;
        // A mine robot that ends itself is no credit to its gear.
        if (!IsPlayerSide && BattleSystem.Exists) BattleSystem.Instance.AddDamage(attackData.damageStatsName, Math.Min(damage, currentHealth + shield));

        float toHealth = damage;
        if (shield > 0f)
        {
            toHealth = Math.Max(damage - shield, 0f);
            dynamicArgs.currentShield = shield - damage;
            if (IsBoss) BattleData.bossShield.Value = (int)dynamicArgs.currentShield;
        }
        dynamicArgs.currentHealth -= toHealth;
        if (PawnBattleSystem.Exists) PawnBattleSystem.Instance.UpdateHealth(IsPlayerSide);
        if (IsBoss || objectArgs.IsElite) OnUnitGetHitHealth?.Invoke(toHealth);
        if (IsBoss) BattleData.bossHealth.Value = (int)dynamicArgs.currentHealth;
        if (dynamicArgs.currentHealth <= 0f) CheckDeath();
        UnitSystem.Instance.ShowDamageOnHUD(attackData.damageType, damage, attackData.isCrit, this);
        OnUnitGetHit?.Invoke();
    }

    public void ApplyTriggerAffect(TriggerAttackData triggerAttackData, Vector2 sourcePos, string vfxName)
    {
        // The ref writes the changes below back into triggerAttackData, which Heal, the AttackData
        // and the HUD call read afterwards.
        ref UnitHitValueData change = ref triggerAttackData.hitValueData;
        if (change.attributeType is AttributeType.Cure or AttributeType.ShieldRecovery)
        {
            bool isCure = change.attributeType == AttributeType.Cure;
            change.attributeType = isCure ? AttributeType.Health : AttributeType.Shield;
            // In a trigger a positive value harms. A Cure of 10 becomes Health with -10, and Heal
            // turns the sign back to restore 10.
            change.value = -change.value;
        }
        bool isShown;
        if (change.attributeType == AttributeType.Health)
        {
            isShown = true;
            if (change.value > 0f) TakeDamage(new AttackData(triggerAttackData), aimCenter, Vector2.Zero);
            else Heal(triggerAttackData);
        }
        else
        {
            // The sign is turned because TryApplyAttributeModify raises on positive values: a
            // trigger value of 5 lowers the attribute by 5. A refused change, or a unit without
            // health, shows no effect.
            isShown = TryApplyAttributeModify(
                change.attributeType,
                change.valueType,
                -change.value,
                triggerAttackData.damageStatsName) && currentHealth > 0f;
        }
        if (isShown) VFXControl.Instance.OnCreateVFX(aimCenter, vfxName, 0f);
        // TakeDamage may have called CheckDeath already; its isDead guard makes the second call
        // harmless.
        if (currentHealth <= 0f) CheckDeath();
        if (triggerAttackData.isPushback)
        {
            unitMovement.AddForce(position - sourcePos, UnitService.SizeToPushForceFactor(objectArgs.GetUnitSize));
        }
        UnitSystem.Instance.ShowTriggerEffectOnHUD(aimCenter, triggerAttackData);
    }

    /// <summary>Heals, or harms when the value is negative.</summary>
    public void ApplyHealthModify(
        ValueType valueType,
        DamageType damageType,
        float value,
        float armorBreak,
        float armorPenetration,
        string damageStatsName)
    {
        // A rate is a share of maximum health: 0.1 of 200 is 20.
        float amount = GetModifier(dynamicArgs.currentMaxHealth, valueType, value);
        if (amount < 0f)
        {
            var attack = new AttackData
            {
                damage = -amount,
                damageType = damageType,
                armorBreak = armorBreak,
                armorPenetration = armorPenetration,
                damageStatsName = damageStatsName,
            };
            TakeDamage(attack, aimCenter, Vector2.Zero);
            return;
        }
        dynamicArgs.currentHealth = Math.Min(dynamicArgs.currentHealth + amount, dynamicArgs.currentMaxHealth);
        if (IsBoss) BattleData.bossHealth.Value = (int)dynamicArgs.currentHealth;
    }

    /// <summary>
    /// Doesn't look at health itself; callers do that first. The first call kills the unit and
    /// later ones do nothing.
    /// </summary>
    public void CheckDeath()
    {
        if (isDead) return;
        // Set before the event goes out, so a listener that hits the unit again or calls back here
        // is turned away.
        isDead = true;
        death.IsDecrement = decrementOnDeath;
        death.IsPVEEnemy = IsPVEEnemy;
        death.unitType = unitType;
        death.unitRace = unitRace;
        death.position = aimCenter;
        EventManager.TriggerEvent(EventNameUnit.EVENT_UNIT_ON_DEAD, death);
        hitBox.Enabled = false;
        // Leaves attack mode and aborts queued commands, so the rest of a combo isn't fired after
        // death.
        StopAttack();
        unitViewBasic.ResetHitFeedback();
        unitViewBasic.PlayDieAnimation();
        unitMovement.SetVelocityVector(Vector2.Zero, false);
    }

    public void OnKill()
    {
        // OnUnitDie listeners run before UnitSystem is told to remove the unit, OnPostUnitDie
        // listeners after.
        OnUnitDie?.Invoke();
        UnitSystem.Instance.RemoveUnitImmediately(this);
        OnPostUnitDie?.Invoke();
    }

    /// <summary>The size class follows the scale the unit has before it grows.</summary>
    public void ChangeSize(float increaser)
    {
        float scale = Object.LossyScale.X * UnitService.ResizeModifier(objectArgs.GetUnitSize);
        // Climbs to the last class whose modifier still fits the scale, which needs modifiers that
        // rise with the size. A scale below the second class stays at Smaller.
        UnitSize size = UnitSize.Smaller;
        while (size < UnitSize.Largest && UnitService.ResizeModifier(size + 1) <= scale) size++;
        dynamicArgs.currentSize = size;
        rigid2D.Mass = UnitService.SizeToMass(size);
        unitViewBasic.ChangeSize(increaser);
    }

    /// <summary>A rate heals a share of the trigger's own base damage, not of the unit's health.</summary>
    private void Heal(in TriggerAttackData trigger)
    {
        // With a baseDamage of 40, a rate of -0.5 heals 20. The amount is passed on as Fixed so
        // that it isn't scaled again by maximum health.
        float amount = GetModifier(trigger.baseDamage, trigger.hitValueData.valueType, -trigger.hitValueData.value);
        ApplyHealthModify(
            ValueType.Fixed,
            trigger.damageType,
            amount,
            trigger.armorBreak,
            trigger.armorPenetration,
            trigger.damageStatsName);
    }
}
