namespace Gridhold;

/// <summary>What starts a promotion.</summary>
public enum PromoUnlockType
{
    Progress = 0,
    NewGear = 1,
    Tavern = 2,
    BattleLost = 3,
}
