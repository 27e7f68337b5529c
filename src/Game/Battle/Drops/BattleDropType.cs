/*
 * Names the kinds of drops and items; BattleDropType's values index BattleDropSystem's templates,
 * so their order matters.
 */
namespace Gridhold;

public enum BattleDropType
{
    Item,
    Exp,
    Chestbox,
    HeroUpgrade,
}

public enum BattleDropItemType
{
    Coin,
    Tavern,
    Shard_Common,
    Shard_Uncommon,
    Shard_Rare,
}
