namespace Gridhold;

/// <summary>Begins anew, with the player's progress or without.</summary>
public sealed class DebuggerFeature : Component
{
    private void OnRestart() => Game.Instance.Restart();

    private void OnResetUserFile() => Game.Instance.Restart(forgetsPlayer: true);
}
