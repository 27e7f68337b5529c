/*
 * Names the occasions for an ad: AllAd keys its rows by them, and AdsManager.OnAdCompleted sends
 * the member's name as the event's target.
 */
namespace Gridhold;

/// <summary>What a player watches an ad for.</summary>
public enum AdType
{
    None = 0,
    BattleEndRevive = 101,
    BattleTilePurchase = 102,
    BattleGearRefresh = 103,
    BattleGearUpgrade = 104,
    BattleTileExpand = 105,
    BattleGetAllSkill = 106,
    BattleGearAdvanced = 107,
    BattleEndBonus = 201,
    MetaMarketExchange = 301,
    MetaGearArmory = 302,
    MetaEnergyGet = 303,
    MetaPromoReward = 304,
    BattleLevelComplete = 901,
}
