using System.Globalization;

namespace Gridhold.Workshop;

/// <summary>
/// Shows what skills are worth: three gears of a kind hold off an endless crowd, once without and once with each skill.
/// </summary>
public sealed class SkillsVerb : Verb
{
    private const string Enemy = "unit_zreep_melee_1";
    private const int Crowd = 40;
    private BattleHarness battle = null!;

    public override string Name => "skills";

    public override string Usage => "[101_gatling...] [--seconds N]  what each skill adds to its gear's damage, and what still reaches the ship";

    public override bool ShowsLog => false;

    public override int Run(string[] args)
    {
        int seconds = Option(args, "--seconds", 40);
        battle = new BattleHarness(new MainLoop(1));
        battle.Open();
        battle.Start(1, 5);
        battle.Place("901_drilling", 1, 1, 2);
        BattleSystem.Instance.OnWaveFight();
        BattleSystem.Instance.enemySpawner.OnStopSpawn();
        // Only gears of the battle are counted.
        BattleData.listBattleGear = [.. GameData.AllGear[GearType.Gear].Keys];
        string[] chosen = [.. args.Where(GameData.AllSkill.Values.Select(static skill => skill.targetGearName).Contains)];
        foreach (IGrouping<string, SkillArgs> gear in GameData.AllSkill.Values.Where(static skill => !skill.isAutoLoad && !skill.isLaunchSpore).GroupBy(static skill => skill.targetGearName))
        {
            if (gear.Key.Length == 0 || (chosen.Length > 0 && !chosen.Contains(GearUtil.GetBaseGearName(gear.Key)))) continue;
            (float plain, float plainLost) = Measure(gear.Key, [], seconds);
            Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{gear.Key}  {plain / seconds:0}/s, the ship loses {plainLost / seconds:0}/s"));
            foreach (SkillArgs skill in gear)
            {
                (float damage, float lost) = Measure(gear.Key, [skill.skillName], seconds);
                Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
                    $"    {skill.skillName[6..],-28} {Change(damage, plain),5:+0;-0;0} %  ship {Change(lost, plainLost),4:+0;-0;0} %  {GearUtil.GetGearSkillText(skill)}"));
            }
        }
        return 0;
    }

    private (float Damage, float Lost) Measure(string gear, List<string> skills, int seconds)
    {
        Rng.Seed(7);
        BattleGridControl grid = BattleGridControl.Instance;
        foreach (BattleBrickObject brick in grid.listBrickObject.Values.ToArray()) grid.OnRemoveBrickFromBoard(brick);
        UnitSystem.Instance.CleanUpBattleField();
        BattleSystem.Instance.launchManager.Clear();
        BattleData.dictGearSkill = new() { [gear] = skills };
        bool isBranch = GearUtil.IsBranch(gear);
        Place(gear, isBranch ? 5 : 3);
        // Support gears need somebody to support.
        if (gear[0] == '3') Place("101_gatling", 3);
        grid.StartBattle();
        float damage = 0f, lost = 0f;
        BaseObject ship = BaseControl.Instance.BaseObject!;
        ship.Health = ship.MaxHealth;
        BattleData.InitDamageStats();
        // Each enemy takes several hits, whatever the gear.
        float health = 15f * Math.Max(50f, grid.listBrickObject.Values.First().GetBaseBulletArgs().damage);
        for (int step = 0; step < seconds * 10; step++)
        {
            // No level rises while a skill is aimed.
            BattleData.isOnCast = true;
            for (int i = UnitSystem.Instance.GetCurrentEnemyCount(); i < Crowd; i++)
            {
                Vector2 place = 11f * Vector2.Normalize(Rng.Rules.InsideCircle());
                UnitBase enemy = UnitSystem.Instance.CreateUnit(Enemy, place, 1, true, "", true)!;
                enemy.dynamicArgs.ChangeMaxHealth(health - enemy.currentHealth);
                enemy.dynamicArgs.rawDamage = 1f;
            }
            battle.Run(0.1);
            lost += ship.MaxHealth - ship.Health;
            ship.Health = ship.MaxHealth;
        }
        damage = BattleData.totalDamage;
        return (damage, lost);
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

    private static float Change(float value, float before) => MathF.Round(100f * ((value / Math.Max(before, 1f)) - 1f));

    private static int Option(string[] args, string name, int otherwise)
    {
        int at = Array.IndexOf(args, name);
        return at >= 0 && at + 1 < args.Length ? int.Parse(args[at + 1], CultureInfo.InvariantCulture) : otherwise;
    }
}
