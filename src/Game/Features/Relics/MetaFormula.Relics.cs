/*
 * Works out the shards a relic costs to unlock or raise, and its bonus at a star, from its rarity
 * and its base value in GameData.
 */
namespace Gridhold;

/// <summary>What relics cost, and what they are worth.</summary>
public static partial class MetaFormula
{
    public static int GetRelicUnlockNeedCount(Rarity rarity) => IsRelicRarity(rarity) ? 10 * (int)rarity : 0;

    /// <param name="star">The star to reach.</param>
    public static int GetRelicUpgradeNeedCount(int star, Rarity rarity)
    {
        int first = rarity switch
        {
            Rarity.Rare => 20,
            Rarity.Epic => 40,
            Rarity.Legendary => 60,
            Rarity.Mythic => 80,
            Rarity.Arcane => 160,
            _ => 0,
        };
        // The price doubles up to star 4, then grows by a fixed step. For Rare, stars 2 to 6 cost
        // 40, 80, 160, 240 and 320.
        return star switch
        {
            < 1 => 0,
            < 5 => first << (star - 1),
            _ => first * ((4 * star) - 8),
        };
    }

    public static float GetRelicAttributeAddition(string relicName, int star)
    {
        RelicData relic = GameData.allRelic.dictRelicData[relicName];
        float multiplier = relic.rarity switch
        {
            Rarity.Epic => 1.2f,
            Rarity.Legendary => 1.6f,
            Rarity.Mythic => 2f,
            Rarity.Arcane => 3f,
            _ => 1f,
        };
        // star / 5 is a whole division, so one more base value comes at star 5 and another at 10.
        // An Epic relic of value 0.1 gives 0.1 + 0.6 = 0.7 at star 5.
        return (relic.value * (star / 5)) + (multiplier * relic.value * star);
    }

    private static bool IsRelicRarity(Rarity rarity) => rarity is >= Rarity.Rare and <= Rarity.Arcane;
}
