namespace Gridhold;

/// <summary>Loads all tables and collections, so that their faults show and their references can be followed.</summary>
internal sealed class TableCheck : ContentCheck
{
    public override int Order => 1;

    public override void Run(Action<string> fault)
    {
        GameData.allLocalization = new();
        GameData.allLocalization.Init();
        var loader = new SceneObject("[CSVLoader]");
        loader.AddComponent<CSVLoader>();
        // Nothing limits the loading here, so it is done when the call returns.
        GameData.LoadTables().GetAwaiter().GetResult();
        loader.Destroy();
    }
}
