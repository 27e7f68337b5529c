namespace Gridhold;

/// <summary>The bases a player owns.</summary>
public sealed class UserBattleBase
{
    public List<string> listUnlockedBase = null!;
    public string? equippedBase;

    public void InitData() => listUnlockedBase = [];
}
