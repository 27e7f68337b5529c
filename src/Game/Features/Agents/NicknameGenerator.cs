using System.Globalization;

namespace Gridhold;

/// <summary>
/// Names for simulated players. A name follows from its seed alone: each part begins the same draws anew, so whoever is
/// only remembered as a seed keeps the name.
/// </summary>
public static class NicknameGenerator
{
    /// <summary>How far the numbers of the others lie above the player's own.</summary>
    private const int ID_RANGE = 5000;

    private static NicknamePools Pools => GameData.nicknames;

    public static string Generate(int seed)
    {
        var dice = new SeededRandom(seed == 0 ? Rng.Looks.Range(1, int.MaxValue) : seed);
        int core = dice.Next(0, 100), prefix = dice.Next(0, 100), suffix = dice.Next(0, 100), variant = dice.Next(0, 100);
        string word = Pick(dice, core < 50 ? Pools.corePool1 : Pools.corePool2);
        if (prefix < 25) word = GeneratePrefix(seed) + word;
        if (suffix < 50) word += GenerateSuffix(seed);
        if (variant >= 5) return word;
        if (variant >= 2) return $"({word})";
        string emoji = Pick(dice, Pools.emojiPool);
        return core < 50 ? Pick(dice, Pools.corePool1) + emoji : emoji;
    }

    public static string GeneratePrefix(int seed)
    {
        var dice = new SeededRandom(seed);
        return Pick(dice, dice.Next(0, 100) < 50 ? Pools.characterPool : Pools.symbolPool);
    }

    public static string GenerateSuffix(int seed)
    {
        var dice = new SeededRandom(seed);
        return dice.Next(0, 100) switch
        {
            < 35 => Pick(dice, Pools.characterPool),
            < 60 => Pick(dice, Pools.symbolPool),
            _ => dice.Next(0, 9999).ToString(CultureInfo.InvariantCulture),
        };
    }

    /// <summary>Somebody who has never chosen a name and joined soon after the player.</summary>
    public static string GenerateByInitialUserID(int seed, int initialUserID)
    {
        int first = Math.Clamp(initialUserID, 0, int.MaxValue - ID_RANGE);
        return string.Create(CultureInfo.InvariantCulture, $"ID{new SeededRandom(seed).Next(first, first + ID_RANGE)}");
    }

    public static string GenerateByRegion(int seed, RegionType region) => Pick(new SeededRandom(seed), Pools.Of(region));

    private static string Pick(SeededRandom dice, List<string> pool) => pool[dice.Next(0, pool.Count)];
}
