/*
 * Creates the units of both sides. For a pawn, MakeArgs works out its strength, the health is
 * added to the side's total, its screen position becomes a place in the world, and Add makes the
 * unit, dresses it and lists it. A boss takes a shorter way through UnitSystem.CreateUnit.
 * PawnBattleData must have been reset and given its positions beforehand.
 */
namespace Gridhold;

/// <summary>Who fights, and how strong they are.</summary>
public sealed partial class PawnBattleUnitControl
{
    /// <summary>
    /// The level at which a pawn has exactly the usual health of its rarity.
    /// </summary>
    private const int USUAL_LEVEL = 20;
    /// <summary>
    /// What a Rare pawn has at the usual level.
    /// </summary>
    private const float USUAL_HEALTH = 70_000f;
    /// <summary>
    /// One step of rarity above Rare adds 8 percent of the usual health, one below takes it away.
    /// </summary>
    private const float RARITY_STEP = 0.08f;

    public void CreateBattlePawn()
    {
        CreatePlayerPawn();
        if (PawnBattleData.battleType == PawnBattleType.Dungeon) CreateBossUnit();
        else CreateEnemyPawn(PawnBattleData.EnemyTeam);
    }

    /// <summary>Brings the saved formation.</summary>
    public void CreatePlayerPawn()
    {
        for (int slot = 0; slot < EventNamePawnBattle.EQUIP_SLOT_COUNT; slot++)
        {
            // An empty slot, or a pawn that isn't available, leaves its place empty.
            if (!GameData.userData.userPawn.formation.TryGetValue(slot, out string? pawnName) || !PawnSystem.IsAvailable(pawnName)) continue;
            PawnData pawn = GameData.allPawn.dictPawnData[pawnName];
            // A pawn has no level of its own: level and star are those of the player's gear.
            UserGearArgs gear = GameData.userData.userGear.dictGear[pawn.gearName];
            UnitObjectArgs args = MakeArgs(pawn, gear.level, gear.star);
            // Added before the global bonus is applied.
            PawnBattleData.maxPlayerHealth += args.baseMaxHealth;
            if (args.unitArgs.isApplyGlobalBonus) args.ApplyGlobalBonus();
            Vector2 place = CameraManager.Instance.ScreenToWorldPos(PawnBattleData.playerPosition[slot]);
            Add(args, pawn, place, isEnemy: false);
        }
    }

    /// <summary>Brings a team that the game has made up.</summary>
    public void CreateEnemyPawn(Dictionary<int, PawnInBattleArgs> enemyPawnDict)
    {
        for (int slot = 0; slot < EventNamePawnBattle.EQUIP_SLOT_COUNT; slot++)
        {
            if (!enemyPawnDict.TryGetValue(slot, out PawnInBattleArgs? entry)) continue;
            PawnData pawn = GameData.allPawn.dictPawnData[entry.pawnName];
            // Level and star come with the team, and no global bonus is applied to it.
            UnitObjectArgs args = MakeArgs(pawn, entry.level, entry.star);
            PawnBattleData.maxEnemyHealth += args.baseMaxHealth;
            // The enemy's places are seen through the second camera, so that one must translate
            // them. This is why enemies have to be made before the teams meet.
            Vector2 place = PawnBattleSystem.Instance.PawnCamScreenToWorldPos(PawnBattleData.enemyPosition![slot]);
            Add(args, pawn, place, isEnemy: true);
        }
    }

    /// <summary>
    /// The boss gets a health bar but none of the pawn components, and its share of the total is
    /// the health it has once created.
    /// </summary>
    public void CreateBossUnit()
    {
        string boss = PawnBattleData.dungeonLevelArgs.bossName;
        UnitBase unit = UnitSystem.Instance.CreateUnit(boss, GetBossSpawnPosition(), true, PawnBattleData.dungeonLevel, false, "", true)!;
        enemyPawns.Add(unit);
        PawnHealthBar.Show(unit);
        PawnBattleData.maxEnemyHealth += unit.currentHealth;
        PawnBattleData.IncreasePawnCount(false);
    }

    public static Vector2 GetBossSpawnPosition() => new(0f, 10f);

    public void BuildPawnUnit(UnitBase unit, PawnData pawnData)
    {
        PawnUnitComponent pawn = unit.AddComponent<PawnUnitComponent>();
        pawn.Init(pawnData);
        // Sits on the animation root, not on the unit itself. Frequency and height are drawn anew
        // for this pawn, so that a team does not bob in step.
        PawnFloating floating = unit.unitViewBasic.animationRoot.AddComponent<PawnFloating>();
        floating.floatFreq = Rng.Looks.Range(0.5f, 0.8f);
        floating.floatHeight = Rng.Looks.Range(0.125f, 0.175f);
        floating.floatPhase = MathF.PI * Rng.Looks.Range(-1, 1);
        // Other behaviours do without the pawn component.
        if (unit.unitBehavior is UB_Pawn_Basic behavior) behavior.AssignPawnUnitComponent(pawn);
        PawnHealthBar.Show(unit);
    }

    /// <summary>What one of the pawn's shots does: that of its gear, or that of whom its gear summons.</summary>
    public static float GetPawnDamage(GearArgs gearArgs, PawnData pawnData, int level, int star)
    {
        // The first character of the gear's name decides: '1' uses the gear's own damage, '2' that
        // of the summoned unit, which grows by level and ignores the star. Other gear, or an
        // unknown summon, gives 0.
        if (gearArgs.gearName.StartsWith('1')) return gearArgs.GetValueByType(AttributeType.Damage, level, star, 1).value;
        if (!gearArgs.gearName.StartsWith('2') || !GameData.AllUnit.TryGetValue(pawnData.summonName, out UnitArgs? summon)) return 0f;
        return BattleFormula.GetUnitAttributeByLevel(summon.damage, level, summon.maxLevel);
    }

    /// <summary>
    /// A pawn grows like its gear. But what it is worth follows from its rarity, whatever the gear does on the deck, where room
    /// counts as well.
    /// </summary>
    public static (float Damage, float Health) GetPawnStrength(PawnData pawnData, int level, int star)
    {
        GearArgs gear = GameData.AllGear[GearType.Gear][pawnData.gearName];
        // Measured with the same star, so the quotient below shows how far the level has brought
        // the pawn beyond level 20.
        float usual = GetPawnDamage(gear, pawnData, USUAL_LEVEL, star);
        // Both are divisors below. Without them the pawn gets 0 damage and 0 health.
        if (usual <= 0f || gear.pawnHealthBonus <= 0f) return default;
        // A Rare pawn at level 20 has 70000, and one step above Rare has 75600. If its level gives
        // 1.5 times the usual damage, the Rare one has 105000.
        float health = USUAL_HEALTH * (1f + (RARITY_STEP * (gear.rarity - Rarity.Rare))) * GetPawnDamage(gear, pawnData, level, star) / usual;
        // Damage follows from health: 70000 with a pawnHealthBonus of 10 gives 7000.
        return (health / gear.pawnHealthBonus, health);
    }

    /// <summary>Before the team is set up anew.</summary>
    public void CleanUpAllPlayerPawns()
    {
        foreach (UnitBase unit in playerPawns)
        {
            UnitSystem.Instance.RemoveUnitImmediately(unit);
            PawnBattleData.DecreasePawnCount(true);
        }
        // CreatePlayerPawn adds to this total, so without the reset a new team would be counted on
        // top of the old one.
        PawnBattleData.maxPlayerHealth = 0f;
        // Emptied after the loop, because a list must not change while foreach runs through it.
        playerPawns.Clear();
    }

    /// <summary>
    /// The old team must go first, or both would stand on the field.
    /// </summary>
    public void OnRefreshPawnFormationType()
    {
        CleanUpAllPlayerPawns();
        CreatePlayerPawn();
    }

    private static UnitObjectArgs MakeArgs(PawnData pawn, int level, int star)
    {
        (float damage, float health) = GetPawnStrength(pawn, level, star);
        var args = new UnitObjectArgs(GameData.AllUnit[pawn.unitName], level, isEnemy: false);
        // These two replace what the unit's own table gives for the level. The side is not decided
        // here: Add hands it to CreateUnitRaw.
        args.OverrideAttribute(AttributeType.Damage, damage);
        args.OverrideAttribute(AttributeType.MaxHealth, health);
        return args;
    }

    /// <summary>Both sides wait for the fight: whoever woke first would shoot first.</summary>
    private void Add(UnitObjectArgs args, PawnData pawn, Vector2 place, bool isEnemy)
    {
        UnitBase unit = UnitSystem.Instance.CreateUnitRaw(args, place, isEnemy, autoActivate: false, "", true)!;
        BuildPawnUnit(unit, pawn);
        // The count asks for the player's side, so the flag is turned round.
        PawnBattleData.IncreasePawnCount(!isEnemy);
        (isEnemy ? enemyPawns : playerPawns).Add(unit);
    }
}
