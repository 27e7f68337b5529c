namespace Gridhold.Tests;

/// <summary>Starts the whole game to its home screen.</summary>
public abstract class UiTest : GameTest
{
    protected UiTest() => Player = new Player(Loop);

    /// <summary>Touches and presses keys.</summary>
    protected Player Player { get; }

    protected void StartToHome(string language = "en", Action<UserData>? change = null)
    {
        Prefs.SetString("loc", language);
        var player = new UserData();
        player.Init();
        player.userProgress.isFirstGame = false;
        player.userItem.userItemDict[ConstantItem.ENERGY] = 10;
        player.userItem.userItemDict[ConstantItem.GEM] = 1000;
        player.userItem.userItemDict[ConstantItem.COIN] = 120;
        change?.Invoke(player);
        Files.Write("user/userdata.json", SaveFormat.Write(player));
        GameProgram.Start();
        for (int i = 0; i < 600 && !(Game.Exists && Game.Instance.CurrentState == GameStates.Home); i++) Tick();
        Assert.Equal(GameStates.Home, Game.Instance.CurrentState);
        Run(1.5);
    }

    /// <summary>The active object of this name that was added last.</summary>
    protected static SceneObject Find(string name) =>
        Scene.Current.Roots.SelectMany(Below).Last(each => each.Name == name && each.ActiveInHierarchy);

    protected static bool IsShown(string name) => Scene.Current.Roots.SelectMany(Below).Any(each => each.Name == name && each.ActiveInHierarchy);

    protected static IEnumerable<SceneObject> Below(SceneObject root) => root.Children.SelectMany(Below).Prepend(root);
}
