/*
 * Tells apart tasks that share one ActionType: at LevelEnd, TaskCount.Of picks the battle counter
 * by it. The numbers are written out, so a new member doesn't shift the others.
 */
namespace Gridhold;

/// <summary>What of an action a task counts.</summary>
public enum TaskActionType
{
    None = 0,
    Login = 101,
    CompleteAd = 102,
    BuyItem = 103,
    SummonGear = 104,
    Draw = 105,
    SummonPet = 106,
    UseEnergy = 107,
    GearUpgrade = 201,
    HeroUpgrade = 202,
    PetUpgrade = 203,
    TalentUpgrade = 204,
    SupplyClaimed = 205,
    GetActivityToken = 206,
    PassLevel = 302,
    StartDungeon = 303,
    StartArena = 304,
    Kill = 401,
    BossKill = 402,
    Merge = 403,
    EarnBattleToken = 404,
    EliteKill = 405,
}
