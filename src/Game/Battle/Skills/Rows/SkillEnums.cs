namespace Gridhold;

/// <summary>The neighbours that a bag skill reaches.</summary>
public enum BagSkillEffectType
{
    FourDirection = 0,
    EightDirection = 1,
}

public enum SkillQuality
{
    None = 0,
    I = 1,
    II = 2,
    III = 3,
    IV = 4,
}

/// <summary>What a skill that belongs to no gear does when it is taken.</summary>
public enum BaseSkillType
{
    GainBattleToken = 0,
    EnemySpeedDiscount = 1,
    BattleTokenInterest = 2,
    GearDamageBonus = 3,
    GearSpeedBonus = 4,
    GainBaseHealth = 5,
    ExpRate = 6,
    BattleTokenBonusPerWave = 7,
    ShopRefreshDiscount = 8,
    ShopRefreshNumBonus = 9,
    ShopRareGearRateBonus = 10,
    GlobalBonus = 11,
    GainBaseMana = 12,
}
