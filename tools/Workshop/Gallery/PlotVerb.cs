namespace Gridhold.Workshop;

/// <summary>Shows conversations as the player reads them: at home as a log, in battle line by line.</summary>
public sealed class PlotVerb : Verb
{
    public override string Name => "plots";

    public override string Usage => "OUT [plot_end...] [--lang ja] [--height 1920]  draws conversations to PNG";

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
        int language = Array.IndexOf(args, "--lang") + 1;
        if (language > 0) Prefs.SetString("loc", args[language]);
        game.Open();
        string[] names = [.. args.Where(GameData.AllPlot.ContainsKey)];
        if (names.Length == 0) names = [.. GameData.AllPlot.Keys];
        PlotData[] plots = [.. names.Select(static name => GameData.AllPlot[name]).OrderBy(static plot => plot.sceneType != PlotSceneType.Lobby)];
        var sheet = new ContactSheet(Screen.Height);
        foreach (PlotData plot in plots)
        {
            if (plot.sceneType != PlotSceneType.Lobby && Game.Instance.CurrentState != GameStates.Battle) game.Start(1, 5);
            bool isOver = false;
            PlotSystem.Instance.OnTriggerPlot(plot.plotName, () => isOver = true);
            for (int line = 1; line <= plot.listPlotItem.Count && !isOver; line++)
            {
                host.Run(plot.sceneType == PlotSceneType.BattleBubble ? 1 : 0.7);
                if (plot.sceneType != PlotSceneType.Lobby || line == plot.listPlotItem.Count) Draw($"{plot.plotName}_{line}");
                if (plot.listPlotItem[line - 1].dialogType == PlotLobbyDialogType.Option)
                {
                    host.Player.Tap(Player.Reachable<Button>().First(static button => button.Object.GetComponent<PlotLobbyOptionView>() is not null));
                    host.Run(0.7);
                }
                if (plot.sceneType == PlotSceneType.BattleBubble) host.Run(1.2);
                else PlotSystem.Instance.OnNextStep();
            }
            while (!isOver && PlotSystem.Instance.currentPlotData == plot)
            {
                host.Run(0.5);
                if (plot.sceneType != PlotSceneType.BattleBubble) PlotSystem.Instance.OnNextStep();
            }
            host.Run(0.5);
        }
        sheet.Save(Path.Combine(args[0], "sheet.png"));
        return 0;

        void Draw(string name)
        {
            string path = Path.Combine(args[0], name + ".png");
            host.Screenshot(path, 540);
            sheet.Add(name, path);
        }
    }
}
