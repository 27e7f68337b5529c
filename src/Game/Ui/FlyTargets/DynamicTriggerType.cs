namespace Gridhold;

/// <summary>A counter on the screen that rewards fly to.</summary>
public enum DynamicTriggerType
{
    Coin = 0,
    Gem = 1,
    Item = 2,
    BattleItem = 3,
    BattleEXP = 4,
    BattleToken = 5,
    TokenTask = 6,
}
