namespace Gridhold;

/// <summary>Publishes the build's settings before anything else in the scene starts.</summary>
public sealed class GameConfigHandler : Singleton<GameConfigHandler>
{
    public GameConfigAsset gameConfig = new();

    protected override void OnCreate()
    {
        base.OnCreate();
        GameConfig.Init();
    }
}
