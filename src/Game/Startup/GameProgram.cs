namespace Gridhold;

/// <summary>Where the game begins, whoever runs it: the window, a test or the Workshop.</summary>
public static class GameProgram
{
    /// <summary>Composes the first scene. The next update starts the game.</summary>
    public static void Start()
    {
        App.PauseChanged += isPause =>
        {
            if (Game.Exists) Game.Instance.OnPause(isPause);
        };
        App.Quitting += ReadWrite.Flush;
        Prefs.Writer = ReadWrite.WriteWithSettings;
        HelvoSDK.Bridge ??= new DesktopBridge
        {
            ShowVideo = MsgAdNotice.Show,
            AskToBuy = static (product, onAnswer) => MsgPurchase.Show(HVOPStrategy.Instance.GetIapModel(product)!.PRICE, onAnswer),
        };
        LoadMain();
    }

    /// <summary>Puts a fresh main scene in place of whatever is there.</summary>
    internal static void LoadMain()
    {
        Scene.Current.Clear();
        Game.ResetStaticData();
        // The order matters: pages subscribe when they are created, read the settings and show texts.
        new SceneObject("[Event]").AddComponent<EventManager>();
        new SceneObject("[Config]").AddComponent(new GameConfigHandler { gameConfig = Assets.Get<GameConfigAsset>("game_config") ?? new() });
        new SceneObject("[Color]").AddComponent<UtilityColor>();
        GameData.allLocalization = new();
        GameData.allLocalization.Init();
        SceneObject ui = Assets.Get<Template>("ui_root")!.Instantiate();
        ui.Name = "UI";
        var game = new SceneObject("[Game]");
        game.AddComponent<InitManager>();
        game.AddComponent<Game>();
    }
}
