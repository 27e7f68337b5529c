namespace Gridhold;

/// <summary>The numbers of exploration. Nodes are remembered as seeds, so another number here changes maps that players have open.</summary>
public static class ExploreRules
{
    private static readonly Level[] levels =
    [
        new(3, 2, 5, [1f, 0f, 0f, 0f, 0f]),
        new(4, 2, 8, [0.5f, 0.5f, 0f, 0f, 0f]),
        new(5, 2, 10, [0.3f, 0.5f, 0.2f, 0f, 0f]),
        new(6, 2, 12, [0f, 0.6f, 0.4f, 0f, 0f]),
        new(7, 3, 40, [0f, 0.5f, 0.4f, 0.1f, 0f]),
        new(8, 3, 200, [0f, 0.3f, 0.5f, 0.2f, 0f]),
        new(8, 3, 200, [0f, 0.3f, 0.45f, 0.2f, 0.05f]),
        new(9, 3, 300, [0f, 0.3f, 0.4f, 0.25f, 0.05f]),
        new(9, 3, 300, [0f, 0.2f, 0.5f, 0.25f, 0.05f]),
        new(10, 4, 400, [0f, 0.2f, 0.45f, 0.25f, 0.1f]),
    ];

    private static readonly Difficulty[] difficulties =
    [
        new(120, 3, 1f, Rarity.Rare, null, 10, 1),
        new(300, 3, 1.5f, Rarity.Rare, null, 20, 1),
        new(600, 4, 2f, Rarity.Epic, ConstantItem.KEY_RECRUIT_1, 30, 2),
        new(1200, 5, 2.5f, Rarity.Epic, ConstantItem.KEY_RECRUIT_1, 40, 3),
        new(1800, 6, 3f, Rarity.Legendary, ConstantItem.KEY_RECRUIT_2, 50, 4),
    ];

    private static readonly Difficulty unknown = new(1800, 3, 1f, Rarity.None, null, 10, 1);

    /// <summary>Above the last level all stays as it is there.</summary>
    public static Level Of(int level) => levels[Math.Clamp(level, 1, levels.Length) - 1];

    public static Difficulty Of(ExploreDifficulty difficulty) => (int)difficulty is >= 0 and < 5 ? difficulties[(int)difficulty] : unknown;

    /// <param name="level">The explore level.</param>
    /// <param name="draw">From 0 to 99.</param>
    public static ExploreDifficulty Draw(int level, int draw)
    {
        float share = draw / 100f;
        float[] rates = Of(level).Rates;
        float sum = 0f;
        for (int i = 0; i < rates.Length; i++)
        {
            sum += rates[i];
            if (share < sum) return (ExploreDifficulty)i;
        }
        return ExploreDifficulty.D;
    }

    /// <param name="Nodes">On one map.</param>
    /// <param name="Refreshes">New maps until the next level.</param>
    /// <param name="Exp">Nodes to clear for the next level.</param>
    /// <param name="Rates">How often each difficulty comes.</param>
    public sealed record Level(int Nodes, int Refreshes, int Exp, float[] Rates);

    /// <param name="SearchTime">Seconds that a chest takes.</param>
    /// <param name="Enemies">Pawns that guard a place.</param>
    /// <param name="TokenFactor">Multiplies the tokens of chests and battles.</param>
    /// <param name="Shard">Rarity of the gear whose shards are found.</param>
    /// <param name="Extra">An item that comes along.</param>
    /// <param name="Gems">What an event brings.</param>
    /// <param name="Crate">The kind of loot box that lies beside every find.</param>
    public sealed record Difficulty(int SearchTime, int Enemies, float TokenFactor, Rarity Shard, string? Extra, int Gems, int Crate);
}
