namespace Gridhold;

public sealed class PopupDungeonInfoArgs : PopupArgs
{
    public DungeonData dungeonData = new();

    /// <summary>Runs after a sweep.</summary>
    public Action? sweepCallback;
}
