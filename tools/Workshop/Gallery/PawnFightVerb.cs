namespace Gridhold.Workshop;

/// <summary>Shows what a player sees before and during a fight of pawns.</summary>
public sealed class PawnFightVerb : Verb
{
    public override string Name => "pawnfight";

    public override string Usage => "OUT [--level N] [--enemy N] [--seed N] [--every TENTHS] [--pictures N] [--height 1920] [--dungeon 1]  draws a fight of pawns to PNG";

    public override int Run(string[] args)
    {
        if (args.Length == 0)
        {
            Console.WriteLine($"{Name} {Usage}");
            return 2;
        }
        Directory.CreateDirectory(args[0]);
        Storage.Current = new MemoryStorage();
        using var host = new HeadlessHost();
        Screen.Height = LevelsVerb.Option(args, "--height", 1920);
        var game = new BattleHarness(host.Loop);
        int level = LevelsVerb.Option(args, "--level", 10);
        game.Open(PawnsVerb.Owner(level));
        var pawns = new PawnHarness(game, host.Loop);
        var dice = new SeededRandom(LevelsVerb.Option(args, "--seed", 1));
        string[] all = [.. GameData.allPawn.dictPawnData.Keys.OrderBy(_ => dice.Next(0, 1000))];
        int enemy = LevelsVerb.Option(args, "--enemy", level);
        int dungeon = LevelsVerb.Option(args, "--dungeon", 0);
        if (dungeon == 0) pawns.Prepare(all[..5], all[5..10], enemy);
        else pawns.Prepare(all[..5], PawnHarness.Dungeon(dungeon, enemy));
        var sheet = new ContactSheet(Screen.Height);
        game.Run(0.7);
        Draw("formation");
        Tap("btnEdit");
        Draw("team");
        Tap("btnClose");
        pawns.Start();
        int every = LevelsVerb.Option(args, "--every", 20);
        for (int i = 1; i <= LevelsVerb.Option(args, "--pictures", 10) && Game.Instance.CurrentState == GameStates.PawnBattle; i++)
        {
            game.Run(every / 10.0);
            Draw(FormattableString.Invariant($"{i * every:000}"));
        }
        sheet.Save(Path.Combine(args[0], "sheet.png"));
        return 0;

        void Tap(string name)
        {
            host.Player.Tap(Player.Reachable<Button>().First(button => button.Object.Name == name));
            game.Run(0.4);
        }

        void Draw(string name)
        {
            string path = Path.Combine(args[0], name + ".png");
            host.Screenshot(path, 540);
            sheet.Add(name, path);
        }
    }
}
