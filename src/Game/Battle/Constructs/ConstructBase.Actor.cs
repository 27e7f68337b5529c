/*
 * Lets the battle aim at, hit, repair and strengthen a construct. TakeDamage spends the shield
 * before the health, and ApplyTriggerAffect sends harmful changes through it while repairs raise
 * the health directly. Neither breaks the construct: BattleUpdate does that when it next finds the
 * health at zero or below. ApplySummonModify splits modifiers between the production handlers and
 * passBuffList, which goes along with later summons. Aim points come from hitBox, so Init or
 * DebugInit has to run first.
 */
namespace Gridhold;

/// <summary>The construct under fire, and under the modifiers of whoever summoned it.</summary>
public partial class ConstructBase
{
    private const float DRAW_RANGE = 7f;

    private float drawTimer;

    public BattleActorType battleActorType => BattleActorType.Construction;

    public ActorLayer actorLayer => ActorLayer.Land;

    public bool IsDead => isDestroied;

    /// <summary>
    /// Can still be true with no health left, until BattleUpdate marks the construct as destroyed.
    /// </summary>
    public bool isValid => !isDestroied && isActivated;

    public bool isTrackable => isValid;

    public bool isTouchable => isValid;

    /// <summary>
    /// The layer alone decides the side, so it has to be set before Init hands the side to the gear
    /// handlers.
    /// </summary>
    public bool IsPlayerSide => Object.Layer == UnitService.FriendlyLayer;

    public float currentHealth
    {
        get => dynamicArgs.currentHealth;
        set => dynamicArgs.currentHealth = value;
    }

    public float currentShield
    {
        get => dynamicArgs.currentShield;
        set => dynamicArgs.currentShield = value;
    }

    public float healthRatio => dynamicArgs.maxHealth > 0f ? dynamicArgs.currentHealth / dynamicArgs.maxHealth : 0f;

    public Vector2 aimCenter => hitBox.Bounds.Center;

    public Vector2 position => Object.Position;

    public string summonnerID => gearID;

    public string summonneeName => Object.Name;

    public bool IsPosInRange(Vector2 pos, float range) => Vector2.DistanceSquared(pos, position) <= range * range;

    public Vector2 GetClosestPointTo(Vector2 pos) => hitBox.ClosestPoint(pos);

    public float GetClosestSqDistanceTo(Vector2 pos) => Vector2.DistanceSquared(pos, GetClosestPointTo(pos));

    public Vector2 GetHitPos(Vector2 attackObjPos) => aimCenter;

    /// <summary>
    /// An id of zero or less passes at once. Any other passes unless HitEffected already holds it,
    /// and without that component it passes too.
    /// </summary>
    public bool CanBeHitUniqueBullet(int uniqueID) =>
        uniqueID <= 0 || GetComponent<HitEffected>()?.isHitEffected(uniqueID) != true;

    public void TakeDamage(AttackData attackData, Vector2 hitPos, Vector2 hitDir)
    {
        // The shield bonus counts only as far as there is shield to burn, so it never spills into
        // the health. Shield 20, damage 30, structure 10 and shield bonus 50 give 30 + 10 + 20 =
        // 60: 20 off the shield, 40 off the health.
        float total = attackData.damage
            + attackData.damageToStructure
            + Math.Min(attackData.damageToShield, Math.Max(currentShield, 0f));
        float toShield = Math.Min(total, Math.Max(currentShield, 0f));
        currentShield -= toShield;
        currentHealth -= total - toShield;
        if (!HUD.Exists) return;
        HUD.Instance.OnHudDamage(aimCenter, new AttackResultData
        {
            damageType = attackData.damageType,
            damage = total,
            isCritical = attackData.isCrit,
            targetPos = (HUD_Point ?? Object).Position,
        });
    }

    /// <summary>Only damage and repairs act on a construct.</summary>
    public void ApplyTriggerAffect(TriggerAttackData triggerAttackData, Vector2 sourcePos, string vfxName)
    {
        UnitHitValueData change = triggerAttackData.hitValueData;
        if (change.attributeType != AttributeType.Health) return;
        if (change.value > 0f)
        {
            TakeDamage(new AttackData(triggerAttackData), aimCenter, Vector2.Zero);
            return;
        }
        // The value is zero or negative here, so its sign is turned: a Rate of -0.5 on a
        // baseDamage of 30 gives back 15, up to maxHealth.
        float amount = change.valueType == ValueType.Rate
            ? MathF.Round(-change.value * triggerAttackData.baseDamage, 2)
            : -change.value;
        currentHealth = Math.Min(dynamicArgs.maxHealth, currentHealth + amount);
    }

    public void OnSummon(string summonnerID) => gearID = summonnerID;

    /// <summary>Modifiers reach what the construct produces; the walls themselves take none.</summary>
    public void ApplySummonModify<T>(T buffArgs)
    {
        // Arguments of another type, or a construct without productions, change nothing.
        if (buffArgs is not List<SummonModifierArgs> modifiers || !buffPassCheck) return;
        var passed = new List<SummonModifierArgs>();
        foreach (SummonModifierArgs modifier in modifiers)
        {
            if (modifier.passBuff) passed.Add(modifier);
            else if (modifier.summonModifierParam is SummonModifierParam_ChangeAttribute param)
            {
                Modify(param.attributeModifyParams);
            }
        }
        if (passed.Count == 0) return;
        passBuffList.AddRange(passed);
        // Those who are out already have the earlier ones.
        EventManager.TriggerEvent(
            EventNameUnit.EVENT_SUMMON_ON_BUFF_UPDATE,
            new SummonneeBuffUpdateArgs { summonerID = GetSummonnerID(), buffList = passed });
    }

    /// <summary>Enemies that come past tear down what stands there first.</summary>
    private void DrawEnemies()
    {
        // The physics scan runs once per UNIT_SCAN_INTERSECT, not each frame. Actors that are no
        // Unit_PVEEnemy are passed over.
        drawTimer += GameTime.Delta;
        if (drawTimer < UnitService.UNIT_SCAN_INTERSECT) return;
        drawTimer = 0f;
        using var enemies = new Borrowed<IBattleActor>();
        BattleActorScanSystem.Instance.GetActorsInRange_Physics(enemies.List, aimCenter, DRAW_RANGE, Layers.Mask(UnitService.EnemyLayer));
        foreach (IBattleActor enemy in enemies.List) (enemy as Unit_PVEEnemy)?.OnMeet(this);
    }

    private void Modify(UnitHitValueData change)
    {
        foreach (ConstructProductionHandler handler in productionHandlers)
        {
            // Starts from BaseArgs, not from the value in use: a base of 4 with a Rate of 0.5
            // gives 4 + 2 = 6. A negative base value leaves the handler as it is.
            float value = handler.BaseArgs.GetValue(change.attributeType);
            if (value < 0f) continue;
            value += change.valueType == ValueType.Rate ? value * change.value : change.value;
            handler.SetValue(change.attributeType, value);
        }
    }
}
