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
        LoadMain();
    }

    /// <summary>Puts a fresh main scene in place of whatever is there.</summary>
    internal static void LoadMain()
    {
        Scene.Current.Clear();
        BattleData.Reset();
