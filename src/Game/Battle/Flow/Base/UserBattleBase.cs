namespace Gridhold;

/// <summary>The bases a player owns, as saved.</summary>
public sealed class UserBattleBase
{
    public List<string> listUnlockedBase = [];
    public string equippedBase = "";
}
