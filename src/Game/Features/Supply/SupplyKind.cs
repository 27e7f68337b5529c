namespace Gridhold;

/// <summary>One of the five things that a reel can show.</summary>
/// <param name="Bound">The draw, from 0 to 1, below which it comes.</param>
/// <param name="MinCoins">Coins for each time that it is counted…</param>
/// <param name="MaxCoins">…up to but without these.</param>
/// <param name="Rarity">Of the gear whose shards it brings.</param>
public sealed record SupplyKind(float Bound, int MinCoins, int MaxCoins, Rarity Rarity)
{
    public static readonly SupplyKind[] All =
    [
        new(0.05f, 5000, 5001, Rarity.Legendary),
        new(0.45f, 500, 501, Rarity.Common),
        new(0.70f, 1000, 1800, Rarity.Uncommon),
        new(0.90f, 2000, 3000, Rarity.Rare),
        new(1.00f, 4000, 5000, Rarity.Epic),
    ];

    /// <summary>The place of a drawn kind in <see cref="All"/>.</summary>
    public static int Draw()
    {
        int kind;
        do
        {
            float draw = Rng.Rules.Value();
            kind = Array.FindIndex(All, each => each.Bound > draw);
        }
        while (kind < 0);
        return kind;
    }
}
