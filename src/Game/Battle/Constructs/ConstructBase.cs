/*
 * Runs a building from setup to ruin. Init builds the stats from the row and adds a handler for
 * each production and gear; BattleUpdate then drives them while isActivated holds. Production
 * handlers place orders with productionManager, whose commands come back through SpawnBattleActor
 * when their time is up, while gear handlers fire by themselves. Once the health is gone, OnBroken
 * has ConstructSystem drop the construct, which calls CleanUp and so leads to OnDestroy.
 */
using System.Globalization;

namespace Gridhold;

/// <summary>A building on the field. It can be shot at, and it produces units or fires gears of its own.</summary>
public partial class ConstructBase : BattleBehaviour, IBattleActor, ISummonnee
{
    private const string BROKEN_EFFECT = "vfx_battle_explosion";

    /// <summary>More orders than this never wait at once.</summary>
    public const int MAX_QUEUE_SIZE = 16;

    public ConstructDynamicArgs dynamicArgs;
    public bool isActivated;

    [Authored(Optional = true)]
    public SceneObject? defaultSpawnPoints;

    [Authored(Optional = true)]
    public SceneObject? defaultLaunchPoint;

    [Authored(Optional = true)]
    public SceneObject? HUD_Point;

    /// <summary>The part that turns to the target, with the launch point at its end.</summary>
    [Authored(Optional = true)]
    public SceneObject? gun;

    public readonly List<ConstructGearHandler> gearHandlers = [];
    public readonly List<ConstructProductionHandler> productionHandlers = [];
    private readonly ProductionManager productionManager;
    /// <summary>
    /// Modifiers gathered by ApplySummonModify. SpawnBattleActor hands the list to each new summon,
    /// so late units get the earlier ones too.
    /// </summary>
    private readonly List<SummonModifierArgs> passBuffList = [];
    private Template? ruinDummy;
    private Collider hitBox = null!;
    private string gearID = "";
    private string damageStatsName = "";
    private bool isDestroied;

    public ConstructBase() => productionManager = new ProductionManager(this);

    /// <summary>The gear that gets the credit for what it does; empty for buildings of the enemy.</summary>
    public string Credit => damageStatsName;

    public int currentLevel => dynamicArgs.constructLevel;

    /// <summary>
    /// Multiplies the pace of the order at work in ProductionCommand; the rate at which handlers
    /// place orders doesn't use it.
    /// </summary>
    public float productionSpeed
    {
        get => dynamicArgs.currentProduceSpeed;
        set => dynamicArgs.currentProduceSpeed = value;
    }

    public bool buffPassCheck => dynamicArgs.productionArgs is { Count: > 0 };

    /// <summary>False when the queue is full.</summary>
    public bool IsTakingOrders => productionManager.Count < MAX_QUEUE_SIZE;

    private SceneObject LaunchPoint => defaultLaunchPoint ?? Object;

    public ConstructBase Init(ConstructArgs constructArgs, int constructLevel, string damageStatsName)
    {
        // The order of steps matters: handlers read the level from dynamicArgs, and gear handlers
        // read Credit, which is damageStatsName, so both must stand before a handler is added.
        NameUniquely();
        dynamicArgs = new ConstructDynamicArgs(constructArgs, constructLevel);
        this.damageStatsName = damageStatsName;
        if (constructArgs._destroiedBody.Length > 0)
        {
            ruinDummy = ConstructSystem.Instance.GetConstructRuin(constructArgs._destroiedBody);
        }
        foreach (ProductionArgs production in dynamicArgs.productionArgs)
        {
            AddHandler(AddComponent<ConstructProductionHandler>(), production);
        }
        foreach (string gearName in dynamicArgs.gearList) AddHandler(AddComponent<ConstructGearHandler>(), gearName);
        hitBox = GetComponent<Collider>() ?? throw new InvalidOperationException($"The body {constructArgs._body} has no collider");
        return this;
    }

    /// <summary>Sets up a construct that was placed by hand together with its handlers.</summary>
    public void DebugInit()
    {
        // dynamicArgs stay as they were placed; each handler is set up from the production or gear
        // name it already holds.
        NameUniquely();
        foreach (Component component in Object.Components.ToArray())
        {
            if (component is ConstructProductionHandler production) AddHandler(production, production.m_productionArgs);
            else if (component is ConstructGearHandler gear) AddHandler(gear, gear.m_gearName);
        }
        hitBox = GetComponent<Collider>()!;
    }

    public void SwitchConstruct(bool _isActivated) => isActivated = _isActivated;

    /// <summary>The name under which its own summons are counted.</summary>
    public string GetSummonnerID() => Object.Name;

    /// <summary>
    /// Picks a random direction and goes up to 0.1 that way, so units of one order are spread a
    /// little around the point.
    /// </summary>
    public Vector2 GetSpawnLocation()
    {
        Vector2 centre = (defaultSpawnPoints ?? Object).Position;
        return centre + (Rng.Rules.InsideCircle().Normalized() * Rng.Rules.Range(0f, 0.1f));
    }

    public override void BattleUpdate()
    {
        // Switched off, the construct neither works nor notices that its health is gone.
        if (!isActivated) return;
        if (dynamicArgs.currentHealth <= 0f && !isDestroied)
        {
            // Set before OnBroken so that the construct breaks only once, even if another update
            // comes.
            isDestroied = true;
            OnBroken();
        }
        if (IsPlayerSide) DrawEnemies();
        // Goes backwards because a handler that places its last order takes itself out of the list
        // through EndProduction.
        for (int i = productionHandlers.Count - 1; i >= 0; i--) productionHandlers[i].UpdateProduction();
        productionManager.UpdateCommand();
        foreach (ConstructGearHandler gear in gearHandlers) gear.UpdateGear();
    }

    public void AddProductionOrder(ProductionArgs productionArgs) => productionManager.Order(productionArgs);

    public void EndProduction(ConstructProductionHandler handler) => productionHandlers.Remove(handler);

    /// <summary>
    /// Null can mean that nothing came out, so overrides have to check the result.
    /// </summary>
    public virtual ISummonnee? SpawnBattleActor(string summoneeKey, int summonLevel, int summonLimit)
    {
        // Once the wave is won, what was still to come stays at home.
        if (!BattleSummonManage.Instance.isActivated) return null;
        var args = new SummonArgs
        {
            summonneeType = BattleActorType.Unit,
            summonnerID = GetSummonnerID(),
            summonneeName = summoneeKey,
            summonPosition = GetSpawnLocation(),
            isEnemy = !IsPlayerSide,
            summonneeLevel = summonLevel,
            summonLimit = summonLimit,
            summonModifiers = passBuffList,
            damageStatsName = damageStatsName,
        };
        return BattleSummonManage.Instance.TryCreateSummon(args, true);
    }

    public void OnBroken()
    {
        // The effect takes its place from hitBox, so it comes before the removal.
        VFXControl.Instance.OnCreateVFX(aimCenter, BROKEN_EFFECT);
        productionManager.AbortAllCommands();
        ConstructSystem.Instance.RemoveConstruct(this);
    }

    public void CleanUp() => CleanUp(true);

    public void CleanUp(bool isLeavingRuin)
    {
        // The ruin takes over parent, place and turn, so it is made while the construct still
        // stands. KeepRuin lets the system clear it away later.
        if (isLeavingRuin && ruinDummy is not null)
        {
            SceneObject ruin = ruinDummy.Instantiate(Object.Parent);
            ruin.Position = Object.Position;
            ruin.Rotation = Object.Rotation;
            ConstructSystem.Instance.KeepRuin(ruin);
        }
        Object.Destroy();
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        // Constructs cleared at the end of a wave don't pass through OnBroken, so their orders are
        // dropped here.
        productionManager.AbortAllCommands();
        // Only a construct that got a gearID through OnSummon reports its end.
        if (gearID.Length > 0)
        {
            EventManager.TriggerEvent(
                EventNameUnit.EVENT_SUMMON_ON_SUMMONNEE_REMOVE,
                new SummonneeRemoveArgs { summonnee = this });
        }
    }

    private void AddHandler(ConstructProductionHandler handler, ProductionArgs production)
    {
        handler.Init(this, production);
        productionHandlers.Add(handler);
    }

    private void AddHandler(ConstructGearHandler handler, string gearName)
    {
        handler.Init(IsPlayerSide, LaunchPoint, gearName);
        gearHandlers.Add(handler);
    }

    /// <summary>Summons are counted by name, so no two constructs may share one.</summary>
    private void NameUniquely()
    {
        // Tower at 12.5 seconds becomes Tower12.50, and the next of that name Tower12.50_2. The
        // invariant culture keeps the decimal point whatever the system's language.
        string name = string.Create(CultureInfo.InvariantCulture, $"{Object.Name}{GameTime.Now:F2}");
        string unique = name;
        for (int i = 2; IsTaken(unique); i++) unique = $"{name}_{i}";
        Object.Name = unique;
    }

    private bool IsTaken(string name)
    {
        // Looks only among objects with the same parent, or among the scene's roots for one
        // without.
        foreach (SceneObject sibling in Object.Parent?.Children ?? Object.Scene.Roots)
        {
            if (sibling != Object && sibling.Name == name) return true;
        }
        return false;
    }
}
