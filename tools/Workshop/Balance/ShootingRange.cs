namespace Gridhold.Workshop;

/// <summary>Where gears show what they can do: a battle of their own against enemies that never end.</summary>
internal sealed class ShootingRange
{
    private const string Enemy = "unit_zreep_melee_1";
    private readonly BattleHarness battle = new(new MainLoop(1));

    public ShootingRange()
    {
        battle.Open();
        battle.Start(1, 5);
        battle.Place("901_drilling", 1, 1, 2);
        BattleSystem.Instance.OnWaveFight();
        BattleSystem.Instance.enemySpawner.OnStopSpawn();
        // Only gears of the battle are counted.
        BattleData.listBattleGear = [.. GameData.AllGear[GearType.Gear].Keys];
    }

    /// <summary>What the gears placed do to a crowd of some size in so many seconds, and what the ship loses meanwhile.</summary>
    /// <param name="health">An enemy's health, given the damage of a single hit.</param>
    public (float Damage, float Lost) Measure(string gear, int level, List<string> skills, int seconds, int crowd, Func<float, float> health, ulong seed = 7)
    {
        Rng.Seed(seed);
        BattleGridControl grid = BattleGridControl.Instance;
        foreach (BattleBrickObject brick in grid.listBrickObject.Values.ToArray()) grid.OnRemoveBrickFromBoard(brick);
        UnitSystem.Instance.CleanUpBattleField();
        foreach (ConstructBase construct in ConstructSystem.Instance.playerConstructs.ToArray()) ConstructSystem.Instance.RemoveConstruct(construct);
        BattleSystem.Instance.launchManager.Clear();
        BattleData.dictGearSkill = new() { [gear] = skills };
        Place(gear, level);
        // Support gears need somebody to support.
        if (GearUtil.IsSupport(gear)) Place("101_gatling", 3);
        grid.StartBattle();
        float lost = 0f;
        BaseObject ship = BaseControl.Instance.BaseObject!;
        ship.Health = ship.MaxHealth;
        BattleData.InitDamageStats();
        float each = health(grid.listBrickObject.Values.First().GetBaseBulletArgs().damage);
        for (int step = 0; step < seconds * 10; step++)
        {
            // No level rises while a skill is aimed.
            BattleData.isOnCast = true;
            for (int i = UnitSystem.Instance.GetCurrentEnemyCount(); i < crowd; i++)
            {
                Vector2 place = 11f * Vector2.Normalize(Rng.Rules.InsideCircle());
                UnitBase enemy = UnitSystem.Instance.CreateUnit(Enemy, place, 1, true, "", true)!;
                enemy.dynamicArgs.ChangeMaxHealth(each - enemy.currentHealth);
                enemy.dynamicArgs.rawDamage = 1f;
            }
            battle.Run(0.1);
            lost += ship.MaxHealth - ship.Health;
            ship.Health = ship.MaxHealth;
        }
        return (BattleData.totalDamage, lost);
    }

    /// <summary>On the small board that every battle begins with.</summary>
    private void Place(string gear, int level)
    {
        for (int cell = 0; cell < 9; cell++)
        {
            if (battle.Place(gear, level, 1 + (cell % 3), 2 + (cell / 3))) return;
        }
        throw new InvalidOperationException($"There is no room for {gear}");
    }
}
