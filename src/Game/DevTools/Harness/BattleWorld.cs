namespace Gridhold;

/// <summary>The systems that battles need, without pages, sound or services.</summary>
internal static class BattleWorld
{
    public static async Task Build()
    {
        new SceneObject("[Events]").AddComponent<EventManager>();
        new SceneObject("[Config]").AddComponent<GameConfigHandler>();
        new SceneObject("[CSVLoader]").AddComponent<CSVLoader>();
        await GameData.InitForBattles();
        await Managers();
        await Battle();
        Systems();
    }

    /// <summary>The record of somebody who has just finished the opening battle.</summary>
    public static UserData NewPlayer()
    {
        var player = new UserData();
        player.Init();
        player.userProgress.isFirstGame = false;
        return player;
    }

    private static async Task Managers()
    {
        var managers = new SceneObject("[Manager]");
        await managers.AddComponent<GameAssetsManager>().Init();
        managers.AddComponent<PoolManager>().Init();
        managers.AddComponent<PopupManager>();
        managers.AddComponent<MessageManager>();
        managers.AddComponent<TipManager>();
        managers.AddComponent<BannerMsgManager>();
        managers.AddComponent<AnalyticsControl>();
        managers.AddComponent<AudioControl>();
        managers.AddComponent<CameraManager>();
        managers.AddComponent<VFXControl>();
        managers.AddComponent<HUD>();
        managers.AddComponent<BubbleSystem>();
        managers.AddComponent<Game>();
    }

    private static async Task Battle()
    {
        new SceneObject("[Input]").AddComponent<BattleInputControl>().Init();
        var battle = new SceneObject("[Battle]");
        battle.AddComponent<BattleBehaviourManager>().Init();
        await battle.AddComponent<BattleSystem>().Init();
        new SceneObject("[Map]").AddComponent<MapControl>().Init();
        new SceneObject("[Scan]").AddComponent<BattleActorScanSystem>().Init();
        await new SceneObject("[BattleDrop]").AddComponent<BattleDropSystem>().Init();
        await new SceneObject("[Unit]").AddComponent<UnitSystem>().Init();
        new SceneObject("[Construct]").AddComponent<ConstructSystem>().Init();
    }

    private static void Systems()
    {
        var systems = new SceneObject("[System]");
        systems.AddComponent<ActingSystem>();
        systems.AddComponent<TutSystem>();
        systems.AddComponent<PlotSystem>();
        systems.AddComponent<PlotSequenceSystem>();
        systems.AddComponent<StoryboardSystem>();
        systems.AddComponent<SequenceTaskSystem>();
        systems.AddComponent<ItemSystem>();
        systems.AddComponent<GearSystem>();
        systems.AddComponent<EndSystem>();
        systems.AddComponent<BioSystem>();
        systems.AddComponent<ChanceSystem>();
        systems.AddComponent<BattleBaseSystem>();
    }
}
