namespace Gridhold;

/// <summary>The arena.</summary>
public sealed class ArenaSystem : Singleton<ArenaSystem>
{
    public void Init() { }

    public void Open() => TipManager.Instance.OnComingSoon();

    /// <summary>The fight is over; the league takes note.</summary>
    public void OnArenaBattleEnd(bool isWin) => LevelControl.OnQuitPawnBattle();
}
