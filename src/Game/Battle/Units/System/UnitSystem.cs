/*
 * Creates units, keeps them in one set per side and takes them off the field. CreateUnit finds the
 * row, CreateUnitRaw picks the class, Build makes the body and initialises the unit, and Register
 * adds it to its set; the hero goes through BuildHero and is held in currentHero instead.
 * RemoveUnitImmediately can tell listeners of a death, while CleanUpBattleField clears silently.
 * Init must have run before bullets are made, since it creates their root. Level start, wave end
 * and target flushes arrive through the listeners set up in OnCreate.
 */
namespace Gridhold;

/// <summary>The one place where units are created and removed. It knows who lives on each side.</summary>
public sealed partial class UnitSystem : Singleton<UnitSystem>
{
    /// <summary>Units keep this far from the outline of the base.</summary>
    public const float BASEOUTLINE_EXTRUDE_DISTANCE = 1.5f;

    /// <summary>Units created since the level started.</summary>
    public static int SpawnedCount;

    public readonly UnitSet enemyUnitList = new();
    /// <summary>
    /// The player's units without the hero, so code that means everyone on this side must also look
    /// at currentHero.
    /// </summary>
    public readonly UnitSet playerUnitList = new();
    public SceneObject unitBulletRoot = null!;
    public UnitBossIntroInfo_SO unitBossIntroInfo_SO = new();
    public UnitConfig_SO unitViewConfig_SO = new();

    /// <summary>Gives the two data assets and the object that bullets fly under.</summary>
    public async Task Init()
    {
        // CleanUpBattleField relies on this manager's Instance, so it must exist before the first
        // clean-up.
        AddComponent<AbilityExcutionManager>().Init();
        unitBulletRoot = new SceneObject("[Unit Bullets]");
        unitBossIntroInfo_SO = await GetAsset<UnitBossIntroInfo_SO>("UnitBossIntroInfo_SO");
        unitViewConfig_SO = await GetAsset<UnitConfig_SO>("UnitViewConfig_SO");
    }

    public UnitBase? CreateUnit(
        string unitName,
        Vector2 worldPos,
        int unitLevel,
        bool autoActivate,
        string damageStatsName,
        bool isIncrementEnemyCount)
    {
        // The type decides the side here: PVE_Elite (4) lies within 1 to 5 and is an enemy, Hero
        // (9) is not. The other overload lets the caller choose the side.
        bool isEnemy = UnitService.IsEnemyType(GameData.allUnit[unitName].unitType);
        return CreateUnit(unitName, worldPos, isEnemy, unitLevel, autoActivate, damageStatsName, isIncrementEnemyCount);
    }

    public UnitBase? CreateUnit(
        string unitName,
        Vector2 worldPos,
        bool isEnemy,
        int unitLevel,
        bool autoActivate,
        string damageStatsName,
        bool isIncrementEnemyCount)
    {
        UnitArgs row = GameData.allUnit[unitName];
        var args = new UnitObjectArgs(row, unitLevel, isEnemy);
        // Only the player's side gets the bonus, and it is applied before the unit is built, so
        // that Init already works with the raised values.
        if (row.isApplyGlobalBonus && !isEnemy) args.ApplyGlobalBonus();
        return CreateUnitRaw(args, worldPos, isEnemy, autoActivate, damageStatsName, isIncrementEnemyCount);
    }

    public UnitBase? CreateUnitRaw(
        UnitObjectArgs args,
        Vector2 worldPos,
        bool isEnemy,
        bool autoActivate,
        string damageStatsName,
        bool isIncrementEnemyCount)
    {
        UnitType type = args.GetUnitType;
        UnitBase unit;
        // The type picks the class, isEnemy the side. An enemy type created with isEnemy false is
        // a Unit_PVEEnemy that ends up in playerUnitList, and the caller's damageStatsName is not
        // used for it.
        if (UnitService.IsEnemyType(type)) unit = Build<Unit_PVEEnemy>(args, worldPos, UnitService.EnemyLayer, "");
        else if (type == UnitType.Agent) unit = Build<UnitBase>(args, worldPos, UnitService.FriendlyLayer, damageStatsName);
        else if (type == UnitType.Hero) unit = BuildHero(args, worldPos, damageStatsName);
        else
        {
            Log.Error("未能获取到单位类型");
            // No body exists yet, so there is nothing to undo; callers must expect null.
            return null;
        }
        // Build set the layer by type; this sets it by side, which matters where the two differ.
        unit.Object.Layer = isEnemy ? UnitService.EnemyLayer : UnitService.FriendlyLayer;
        // Registered before activation, so the unit is already in its set when its behaviour
        // starts.
        if (unit is not Unit_Hero) Register(unit, isEnemy, isIncrementEnemyCount);
        if (autoActivate) unit.SwitchUnitBehavior(true);
        // Build has already put the old count into the body's name, so the first unit of a level
        // carries 0.
        SpawnedCount++;
        return unit;
    }

    /// <summary>Takes a unit off the field and tells of it.</summary>
    public void RemoveUnitImmediately(UnitBase unit)
    {
        if (unit is Unit_Hero)
        {
            DropHeroInput();
            currentHero = null;
        }
        bool isPlayerSide = unit.IsPlayerSide;
        UnitSet set = isPlayerSide ? playerUnitList : enemyUnitList;
        // Remove answers false for a unit that was taken out before. No death is told then, so a
        // second call can't count the same kill twice.
        if (!set.Remove(unit))
        {
            string name = isPlayerSide ? "player unit list" : "enemy unit list";
            Log.Warning($"Unit {unit.Object.Name} has been removed or never added to {name}");
        }
        else if (unit.decrementOnDeath)
        {
            // Told after the removal and before CleanUp: listeners see the smaller count, and the
            // unit is not yet cleaned up.
            EventManager.TriggerEvent(
                EventNameAction.EVENT_ON_BATTLE_ACTION,
                new BattleActionArgs
                {
                    battleAction = isPlayerSide ? BattleActionType.FriendDead : BattleActionType.EnemyKilled,
                    target = unit.UnitKey,
                });
        }
        unit.CleanUp();
    }

    /// <summary>
    /// The two sets go without death events, and the hero's removal also drops his input. Bullets
    /// in flight stay, unlike in CleanUpBattleField.
    /// </summary>
    public void RemoveAllUnitsImmediately()
    {
        CleanUp(enemyUnitList);
        CleanUp(playerUnitList);
        if (Alive(currentHero)) RemoveUnitImmediately(currentHero);
    }

    /// <summary>Clears the field without a word: nobody died.</summary>
    public void CleanUpBattleField()
    {
        DropHeroInput();
        if (Alive(currentHero)) currentHero.CleanUp();
        currentHero = null;
        CleanUp(enemyUnitList);
        CleanUp(playerUnitList);
        // Bullets belong to no set, so they are destroyed through their root.
        unitBulletRoot.DestroyChildren();
        AbilityExcutionManager.Instance.CleanUpExcutionRoot();
    }

    public void OnBattleEnd()
    {
        // The end of the battle destroys the pad, whereas the end of a wave only hides it for the
        // next hero.
        if (Alive(ui_heroControlPad)) ui_heroControlPad.Object.Destroy();
        CleanUpBattleField();
    }

    /// <summary>For the developers' tools. Units that a death brings to life stay.</summary>
    public void KillAllUnits()
    {
        KillAll(enemyUnitList);
        KillAll(playerUnitList);
        if (Alive(currentHero)) KillUnit(currentHero);
    }

    /// <summary>
    /// Strikes with MAX_DAMAGE through TakeDamage instead of removing the unit, so that it dies as
    /// from a hit in battle.
    /// </summary>
    public void KillUnit(UnitBase unit) =>
        unit.TakeDamage(AttackData.InstantKillAttack, unit.aimCenter, Vector2.Zero);

    protected override void OnCreate()
    {
        base.OnCreate();
        EventManager.StartListening<BattleActionArgs>(EventNameAction.EVENT_ON_BATTLE_ACTION, OnBattleAction);
        EventManager.StartListening<ActionArgs>(EventNameAction.EVENT_ON_ACTION, OnAction);
        EventManager.StartListening<FlushTargetArgs>(EventNameUnit.EVENT_UNIT_ON_FLUSHTARGET, OnFlushTarget);
    }

    /// <summary>
    /// A missing asset ends Init with an exception, so the empty defaults can't pass for loaded
    /// data.
    /// </summary>
    private static async Task<T> GetAsset<T>(string address) where T : class =>
        await GameAssets.GetAssetAsync<T>(address) ?? throw new InvalidDataException($"{address} is missing");

    private T Build<T>(UnitObjectArgs args, Vector2 worldPos, int layer, string damageStatsName)
        where T : UnitBase, new()
    {
        SceneObject body = GetUnitBodyTemplate(args.body).Instantiate(Object);
        body.Name = $"{args.UnitName}{SpawnedCount}.00";
        body.Position = worldPos;
        body.Layer = layer;
        var unit = body.AddComponent<T>();
        try
        {
            unit.Init(args, damageStatsName);
            return unit;
        }
        catch
        {
            // Half a unit must not stay on the field, where nobody could kill it.
            body.Destroy();
            // The caller still learns of the failure. The unit isn't registered at this point, so
            // no set has to be put right.
            throw;
        }
    }

    private void Register(UnitBase unit, bool isEnemy, bool isIncrementEnemyCount)
    {
        // The player's units join without a spawn event.
        if (!isEnemy)
        {
            playerUnitList.Add(unit);
            return;
        }
        // Added before the event, so listeners find the unit in the set. It counts as an increment
        // only if both the caller and the unit say so.
        enemyUnitList.Add(unit);
        EventManager.TriggerEvent(
            EventNameUnit.EVENT_UNIT_ON_SPAWN,
            new UnitSpawnEventArgs { UnitName = unit.UnitKey, IsEnemy = true, IsIncrement = isIncrementEnemyCount && unit.incrementOnSpawn });
    }

    private void KillAll(UnitSet set)
    {
        // Walks over a copy, as a death may change the set. Units that join meanwhile are not in
        // the copy and are left alone.
        foreach (UnitBase unit in set.ToArray())
        {
            KillUnit(unit);
            // Takes the unit out even if the blow left it in the set; if it is already gone, this
            // does nothing.
            set.Remove(unit);
        }
    }

    private static void CleanUp(UnitSet set)
    {
        foreach (UnitBase unit in set.ToArray()) unit.CleanUp();
        set.Clear();
    }

    private void OnBattleAction(BattleActionArgs args)
    {
        // Kills and other battle actions come through the same event and are ignored here.
        if (args.battleAction != BattleActionType.WaveEnd) return;
        if (Alive(ui_heroControlPad)) ui_heroControlPad.Object.Active = false;
        CleanUpBattleField();
    }

    /// <summary>Hears it for all enemies: hundreds of listeners that come and go would cost more than the battle.</summary>
    private void OnFlushTarget(FlushTargetArgs args)
    {
        // The set can also hold a plain UnitBase, such as an Agent created with isEnemy true; the
        // cast gives null and skips it. The walk is over the live set, so OnFlushTarget must not
        // add or remove enemies.
        foreach (UnitBase unit in enemyUnitList) (unit as Unit_PVEEnemy)?.OnFlushTarget(args);
    }

    private void OnAction(ActionArgs args)
    {
        if (args.action != ActionType.LevelStart) return;
        SpawnedCount = 0;
        heroLastPos = Vector2.Zero;
    }
}
