namespace Gridhold;

/// <summary>Gears of which the player takes one.</summary>
public sealed class PopupBattleRefreshChooseGearArgs : PopupArgs
{
    public List<string> listGearName = [];
    public int level;
}
