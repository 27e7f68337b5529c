namespace Gridhold.Workshop;

/// <summary>Compares gears, by letting each fight the same great wave alone.</summary>
public sealed class GearsVerb : Verb
{
    private const int WAVE = 8;
    private const float SECONDS = 50f;

    public override string Name => "gears";

    public override string Usage => "[101_gatling...] [--level N] [--copies N]  lets each gear fight a great wave alone: damage a second and kills";

    public override bool ShowsLog => false;

    public override int Run(string[] args)
    {
        int level = LevelsVerb.Option(args, "--level", 3);
        int copies = LevelsVerb.Option(args, "--copies", 2);
        string[] gears = [.. args.Where(GameNames)];
        Storage.Current = new MemoryStorage();
        if (gears.Length == 0)
        {
            new BattleHarness(new MainLoop(1)).Open();
            gears = [.. GameData.AllGear[level < 5 ? GearType.Gear : GearType.GearBranch].Keys.Where(static name => name[0] is '1' or '2')];
        }
        foreach (string gear in gears) Console.WriteLine(Play(gear, level, copies));
        return 0;

        static bool GameNames(string arg) => char.IsDigit(arg[0]) && arg.Contains('_');
    }

    private static string Play(string gear, int level, int copies)
    {
        Storage.Current = new MemoryStorage();
        Scene.Current.Clear();
        var harness = new BattleHarness(new MainLoop(1));
        UserData player = BattleHarness.NewPlayer();
        string team = GearUtil.GetBaseGearName(gear);
        player.userGear.listEquipGear = [team];
        player.userGear.dictGear.TryAdd(team, new UserGearArgs { level = 1 });
        harness.Open(player);
        harness.Start(1, 5);
        harness.OpenBoard();
        for (int i = 0; i < copies; i++) harness.Place(gear, level);
        BattleSystem.Instance.OnDebugWaveJump(WAVE);
        GameConfig.debugToolRunTime = DebugTool.On;
        BattleData.isInvincible = true;
        BattleSystem.Instance.OnWaveFight();
        harness.Run(SECONDS);
        return FormattableString.Invariant($"{gear,-22} {BattleData.totalDamage / SECONDS,7:0} damage a second ");
    }
}
