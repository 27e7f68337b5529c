namespace Gridhold;

/// <summary>Where the game begins, whoever runs it: the window, a test or the Workshop.</summary>
public static class GameProgram
{
    private const string Root = "ui_root";

    private static bool areTextsThere;

    /// <summary>Composes the first scene. The next update starts the game.</summary>
    public static void Start()
    {
        App.PauseChanged += isPause =>
        {
            if (Game.Exists) Game.Instance.OnPause(isPause);
        };
        App.Quitting += Game.Save;
        Prefs.Writer = ReadWrite.WriteWithSettings;
        HelvoSDK.Bridge ??= new DesktopBridge
        {
            IsDebug = GameConfig.isDebugStart,
            ShowVideo = MsgAdNotice.Show,
            AskToBuy = static (product, onAnswer) => MsgPurchase.Show(HVOPStrategy.Instance.GetIapModel(product)!.PRICE, onAnswer),
        };
        LoadMain();
    }

    /// <summary>Reads what the start will need: texts, tables and the pages it makes. It needs no scene, and nothing else may run beside it.</summary>
    public static void Prepare()
    {
        GameData.LoadAhead().Forget();
        LoadTexts();
        areTextsThere = true;
        foreach (string page in Content.Files("templates").Keys)
        {
            if (page.StartsWith("ui_mode_", StringComparison.Ordinal) || page == Root) Assets.Get<Template>(page)!.Prepare();
        }
    }

    /// <summary>Puts a fresh main scene in place of whatever is there.</summary>
    internal static void LoadMain()
    {
        Scene.Current.Clear();
        Scene.Current.IsStill = false;
        Game.ResetStaticData();
        // The order matters: pages subscribe when they are created, read the settings and show texts.
        new SceneObject("[Event]").AddComponent<EventManager>();
        new SceneObject("[Config]").AddComponent(new GameConfigHandler { gameConfig = Assets.Get<GameConfigAsset>("game_config") ?? new() });
        new SceneObject("[Color]").AddComponent<UtilityColor>();
        if (!areTextsThere) LoadTexts();
        // The next start may speak another language.
        areTextsThere = false;
        SceneObject ui = Assets.Get<Template>(Root)!.Instantiate();
        ui.Name = "UI";
        var game = new SceneObject("[Game]");
        game.AddComponent<InitManager>();
        game.AddComponent<Game>();
    }

    private static void LoadTexts()
    {
        GameData.allLocalization = new();
        GameData.allLocalization.Init();
    }
}
