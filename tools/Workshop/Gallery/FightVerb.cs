/*
 * Sets up a battle in memory storage, places gears, jumps to the wanted wave and takes pictures of
 * the fight at even intervals, with a contact sheet at the end. The order matters: the storage is
 * swapped before the host is made, and gears are placed before the wave begins. Skills are chosen
 * once the fight has been started.
 */
using System.Globalization;

namespace Gridhold.Workshop;

/// <summary>Shows what a player sees in the middle of a fight.</summary>
public sealed class FightVerb : Verb
{
    private static readonly string[] deck =
        ["101_gatling", "108_flamethrower", "102_missile", "201_drone", "104_frost", "202_drop_trooper", "106_tesla", "107_blade", "203_mine", "105_laser"];

    public override string Name => "fight";

    public override string Usage =>
        "OUT 1-1 [--wave N] [--every S] [--pictures N] [--gear LEVEL] [--copies N] [--mode N] [GEAR or SKILL...]  draws a running fight to PNG";

    public override int Run(string[] args)
    {
        if (args.Length < 2)
        {
            Console.WriteLine($"fight {Usage}");
            return 2;
        }
        int[] level = Array.ConvertAll(args[1].Split('-'), text => int.Parse(text, CultureInfo.InvariantCulture));
        int wave = LevelsVerb.Option(args, "--wave", 1);
        int every = LevelsVerb.Option(args, "--every", 5);
        int pictures = LevelsVerb.Option(args, "--pictures", 6);
        // A gear is told from the other arguments by its leading digit and its underscore:
        // "101_gatling" counts, while "1-1" or the 5 after an option doesn't.
        string[] gears = [.. args.Where(static arg => arg.Contains('_', StringComparison.Ordinal) && char.IsDigit(arg[0]))];
        // Later waves get more gears by default: 3 at wave 1, 8 at wave 10, all ten from wave 14.
        if (gears.Length == 0) gears = deck[..Math.Min(3 + (wave / 2), deck.Length)];

        Directory.CreateDirectory(args[0]);
        Storage.Current = new MemoryStorage();
        using var host = new HeadlessHost();
        var battle = new BattleHarness(host.Loop);
        battle.Open();
        battle.Start(level[0], level[1], (ChapterMode)LevelsVerb.Option(args, "--mode", 0));
        if (wave > 3) battle.OpenBoard();
        int strength = LevelsVerb.Option(args, "--gear", Math.Clamp(1 + (wave / 4), 1, 4));
        // Goes round the whole list once per copy, so two gears with two copies are placed as A,
        // B, A, B.
        for (int i = 0; i < gears.Length * LevelsVerb.Option(args, "--copies", 1); i++)
        {
            string gear = gears[i % gears.Length];
            battle.Place(gear, GearUtil.IsBranch(gear) ? BattleUtil.GetDefaultMaxLevel() : Math.Min(strength, 4));
        }
        BattleSystem.Instance.OnDebugWaveJump(wave);
        BattleData.isInvincible = true;
        GameConfig.debugToolRunTime = DebugTool.On;
        BattleSystem.Instance.OnWaveFight();
        foreach (string skill in args.Where(static arg => arg.StartsWith("skill_", StringComparison.Ordinal))) BattleSystem.Instance.skillManager.OnSelectSkill(skill, false);
        var sheet = new ContactSheet(Screen.Height);
        // Stops early when the fight is over. The phase is looked at before each run, so the last
        // picture may show what comes after the fight.
        for (int i = 1; i <= pictures && BattleSystem.Instance.Phase == BattlePhase.Fight; i++)
        {
            battle.Run(every);
            string name = string.Create(CultureInfo.InvariantCulture, $"{args[1]}_{wave:00}_{i * every:000}");
            string path = Path.Combine(args[0], name + ".png");
            host.Screenshot(path, 540);
            sheet.Add(name, path);
        }
        if (sheet.Count > 0) sheet.Save(Path.Combine(args[0], "sheet.png"));
        return 0;
    }
}
