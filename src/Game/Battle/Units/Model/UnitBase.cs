/*
 * Carries one unit from Init, which wires its parts together, to CleanUp, which takes them down
 * and destroys the object. In between, BattleUpdate leads it through three stages: waiting for the
 * spawn animation, living, and waiting for the death animation. objectArgs holds the starting
 * values and dynamicArgs the live ones, and the refresh methods carry the live speeds over to
 * movement and animation. Init has to run first, since the other methods rely on the fields it
 * fills.
 */
namespace Gridhold;

/// <summary>
/// Every unit of a battle: enemies, the player's drones, soldiers and pawns, and the hero. It owns the values, the
/// statuses and the rhythm of the attacks; where to go and what to attack is up to its <see cref="IUnitBehavior"/>.
/// </summary>
public partial class UnitBase : BattleBehaviour, IBattleActor, IHitSporeable, ISummonnee
{
    /// <summary>Developer switch: the hit boxes of new units push nothing.</summary>
    public static bool ForceColliderToTrigger;

    /// <summary>Developer switch: new units stand still in their pictures.</summary>
    public static bool ForceNoAnimation;

    public readonly List<UnitStatusData> statusDataList = [];
    /// <summary>
    /// A struct, so change it through this field: a copy in a local variable has its own numbers
    /// but still shares the resistance dictionary.
    /// </summary>
    public UnitDynamicArgs dynamicArgs;
    public UnitObjectArgs objectArgs = null!;
    public AbilityControl unitAbilityControl = null!;
    public UnitMovement unitMovement = null!;
    public Collider hitBox = null!;
    public Body rigid2D = null!;
    public IUnitBehavior unitBehavior = null!;
    public UnitViewBasic unitViewBasic = null!;
    public UnitLaunchHandler? unitLaunchHandler;
    public UnitCommandManager unitCommandManager = null!;
    public string damageStatsName = "";
    public Template? bulletTemplate;
    public bool isDead;
    public bool isSpawned;
    public bool isActivated;
    public BattleActorStatusTag unitStatusTag;
    public string gearID = "";
    /// <summary>
    /// A UnitCountOverride on the body can replace this and decrementOnDeath during Init.
    /// </summary>
    public bool incrementOnSpawn = true;
    public bool decrementOnDeath = true;

    /// <summary>What will be told of its end.</summary>
    private readonly UnitDeathEventArgs death = new();

    /// <summary>
    /// The hit box's own setting, kept so that RefreshHitbox can return to it once a temporary
    /// reason for a trigger has passed.
    /// </summary>
    private bool originalHitboxTrigger;
    private SporeHandler_Unit? sporeHandler;

    /// <summary>The spawn animation is over.</summary>
    public event Action? OnUnitSpawn;

    /// <summary>The unit is about to be removed.</summary>
    public event Action? OnUnitDie;

    /// <summary>The unit has been removed.</summary>
    public event Action? OnPostUnitDie;

    public event Action? OnUnitEnterAttackMode;

    public event Action? OnUnitGetHit;

    public event Action<IDamagable?>? OnUnitHitTarget;

    /// <summary>The attack animation reached its hit.</summary>
    public event Action? OnUnitAttackExcute;

    public event Action<IBattleActor>? OnFindTargetUnit;

    /// <summary>An elite or a boss lost health.</summary>
    public event Action<float>? OnUnitGetHitHealth;

    public bool IsPVEEnemy => objectArgs.IsPVEEnemy;

    public bool IsBoss => objectArgs.IsBoss;

    public bool IsRange => objectArgs.IsRange;

    public string UnitKey => objectArgs.UnitName;

    public string DisplayKey => objectArgs.DisplayKey;

    public UnitType unitType => objectArgs.GetUnitType;

    public UnitRace unitRace => objectArgs.GetRace;

    public ActorLayerMask attackLayer => objectArgs.AttackLayer;

    public DamageType damageType => objectArgs.GetDamageType;

    public FacingType facingType => objectArgs.facingType;

    public string audioAssetKey => objectArgs.GetAudioAssetKey;

    public string vfxAssetKey => objectArgs.GetVFXAssetKey;

    public int currentLevel => objectArgs.GetCurrentLevel;

    /// <summary>
    /// Follows the starting size, so a later change of dynamicArgs.currentSize doesn't show here.
    /// </summary>
    public float sizeMultiplier => UnitService.ResizeModifier(objectArgs.GetUnitSize);

    public UnitViewBasic m_unitViewBasic => unitViewBasic;

    public string m_damageStatsName => damageStatsName;

    public UnitBase Init(UnitObjectArgs args, string damageStatsName)
    {
        objectArgs = args;
        dynamicArgs = new UnitDynamicArgs(args);
        statusDataList.Clear();
        this.damageStatsName = damageStatsName;
        // Modifiers run before the view, hit box and body are looked up, so they can't rely on
        // those fields of the unit.
        foreach (Component component in Object.Components)
        {
            if (component is IUnitModifier modifier) modifier.Init(this);
        }
        unitViewBasic = Object.GetComponent<UnitViewBasic>() ?? throw Missing(nameof(UnitViewBasic));
        hitBox = Object.GetComponent<Collider>() ?? throw Missing(nameof(Collider));
        rigid2D = Object.GetComponent<Body>() ?? throw Missing(nameof(Body));
        unitLaunchHandler = Object.GetComponent<UnitLaunchHandler>();
        unitLaunchHandler?.Init(this);
        unitAbilityControl = new AbilityControl().Init(args.GetAbilityList, this);
        rigid2D.Mass = UnitService.SizeToMass(args.GetUnitSize);
        // Read before the next line adds its reasons, or a flying unit's trigger would pass for
        // the body's own setting.
        originalHitboxTrigger = hitBox.IsTrigger;
        hitBox.IsTrigger |= ForceColliderToTrigger || actorLayer == ActorLayer.Air || IsTriggerForRange;
        unitMovement = AddComponent<UnitMovement>();
        unitMovement.Init(rigid2D);
        // A behaviour already on the body wins over the one named in the unit's data.
        unitBehavior = Object.GetComponent<IUnitBehavior>() ?? AddBehavior(args.GetUnitBehaviorType);
        unitViewBasic.Init(this);
        unitBehavior.Init(this);
        unitCommandManager = new UnitCommandManager(this);
        if (IsRange && args.GetBulletArgs is { } bullet)
        {
            bulletTemplate = GameAssetsManager.Instance.GetBulletPrefab(bullet.bulletName);
        }
        // Needs both unitMovement and the view, so it comes after they are set up. It is virtual,
        // and an enemy lowers its speed through it.
        RefreshMoveSpeed();
        RefreshAttackSpeed();
        // Comes last so that a subclass finds everything above ready: Unit_PVEEnemy picks its
        // target and reads its maximums here.
        OnInit();
        return this;
    }

    /// <summary>Ends the unit. Its object is gone at the end of the frame.</summary>
    public void CleanUp()
    {
        unitAbilityControl.CleanUp();
        unitBehavior.CleanUp();
        unitViewBasic.CleanUp();
        isAttacking = false;
        isSpawned = false;
        StopStatusEffect();
        OnCleanUp();
        Object.Destroy();
    }

    /// <summary>
    /// Switched off, BattleUpdate stops at its first line, which also holds up the spawn and death
    /// stages.
    /// </summary>
    public void SwitchUnitBehavior(bool isOn) => isActivated = isOn;

    public override void BattleUpdate()
    {
        if (!isActivated) return;
        if (!isSpawned)
        {
            if (!unitViewBasic.IsSpawnAnimationFinish()) return;
            // Set before RefreshHitbox, which keeps the box a trigger as long as the unit counts
            // as not spawned. The living steps start with the next update.
            isSpawned = true;
            RefreshHitbox();
            OnUnitSpawn?.Invoke();
        }
        else if (!isDead)
        {
            // isDead isn't checked again between these steps, so a unit that dies in one of them
            // still goes through the rest in this update.
            UpdateStatus();
            UpdateAttack();
            unitCommandManager.UpdateCommand();
            unitBehavior.UnitUpdate();
            unitViewBasic.UpdateView();
        }
        else if (!objectArgs.IsPlayDieAnimation || unitViewBasic.IsDeathAnimationFinish())
        {
            OnKill();
        }
    }

    public override void BattleFixedUpdate() => unitMovement.UpdateMovement();

    public void RefreshAttackSpeed()
    {
        // Without a base speed there is nothing to divide by, and the animation keeps its pace.
        // With base 2 and current 3 it plays at 1.5.
        if (objectArgs.baseAttackSpeed != 0f)
        {
            unitViewBasic.SetAttackAnimationSpeed(dynamicArgs.currentAttackSpeed / objectArgs.baseAttackSpeed);
        }
    }

    public virtual void RefreshMoveSpeed() => RefreshMoveSpeed(dynamicArgs.currentMoveSpeed);

    public void RefreshMoveSpeed(float speed)
    {
        unitMovement.SetMoveSpeed(speed);
        float usual = objectArgs.GetMoveSpeed;
        // The animation follows the share of the usual speed: 1 out of 2 gives 0.5. A unit that
        // usually stands still takes the speed itself, which avoids a division by zero.
        unitViewBasic.SetMoveAnimationSpeed(usual == 0f ? speed : speed / usual);
    }

    public void TeleportToPoint(Vector2 point) => Object.Position = point;

    public void OnExcuteAbility(AbilityArg ability) => unitViewBasic.OnExcuteAbility(ability);

    public void AddSpore(SporeExcutionerArgs args)
    {
        // The handler is added with the first spore; until then RefreshSpore returns false and
        // ClearInstantList does nothing.
        sporeHandler ??= AddComponent<SporeHandler_Unit>();
        sporeHandler.AddSpore(args);
    }

    public bool RefreshSpore(string sporeName) => sporeHandler?.RefreshSpore(sporeName) == true;

    public void ClearInstantList() => sporeHandler?.ClearInstantList();

    protected virtual void OnInit() { }

    protected virtual void OnCleanUp() { }

    protected override void OnDestroy()
    {
        // Subscribers are dropped here, so whoever must hear of the end through these events has
        // to be told earlier.
        OnUnitSpawn = OnUnitDie = OnPostUnitDie = OnUnitEnterAttackMode = OnUnitGetHit = OnUnitAttackExcute = null;
        OnUnitHitTarget = null;
        OnFindTargetUnit = null;
        OnUnitGetHitHealth = null;
        base.OnDestroy();
        // An empty gearID means there is no summoner to report to. Otherwise the event goes out
        // last and carries this unit with its own subscribers already gone.
        if (gearID.Length > 0)
        {
            EventManager.TriggerEvent(
                EventNameUnit.EVENT_SUMMON_ON_SUMMONNEE_REMOVE,
                new SummonneeRemoveArgs { summonnee = this });
        }
    }

    private bool IsTriggerForRange => IsRange && UnitSystem.Instance.UseTriggerForRangeUnit();

    /// <summary>Only what stands on the ground, alive and touchable, pushes others.</summary>
    private void RefreshHitbox() =>
        hitBox.IsTrigger = originalHitboxTrigger
            || actorLayer == ActorLayer.Air
            || isDead
            || !isActivated
            || !isSpawned
            || (unitStatusTag & BattleActorStatusTag.Invincible) != 0;

    /// <summary>
    /// A type without an arm here stops Init with an exception that names the body and the unit.
    /// </summary>
    private IUnitBehavior AddBehavior(UnitBehaviorType type) => type switch
    {
        UnitBehaviorType.PVE_Enemy => AddComponent<UB_PVEEnemey>(),
        UnitBehaviorType.DefaultControlable => AddComponent<UB_Controlable>(),
        UnitBehaviorType.Drone => AddComponent<UB_Drone>(),
        UnitBehaviorType.BombDrone => AddComponent<UB_BombDrone>(),
        UnitBehaviorType.Soldier => AddComponent<UB_Trooper>(),
        UnitBehaviorType.Simple => AddComponent<UB_Simple>(),
        UnitBehaviorType.Pawn_Basic => AddComponent<UB_Pawn_Basic>(),
        UnitBehaviorType.Pawn_Support => AddComponent<UB_Pawn_Support>(),
        _ => throw Missing(nameof(IUnitBehavior)),
    };

    private InvalidOperationException Missing(string part) =>
        new($"The body {objectArgs.body} of {objectArgs.UnitName} has no {part}");
}
