namespace Gridhold;

/// <summary>Battles of pawns.</summary>
public static partial class LevelControl
{
    public static void OnQuitPawnBattle()
    {
        MapControl.Instance.Clear();
        Game.Instance.OnChangeState(GameStates.Home);
    }
}
