namespace Gridhold;

/// <summary>The root of the interface.</summary>
public sealed class UIMain : Singleton<UIMain>
{
    public Task Init() => Task.CompletedTask;

    /// <summary>Shows the pages of "home", "battle", "pawn_battle" or "sandbox_battle".</summary>
    public void OnModeUI(string targetMode) { }
}
