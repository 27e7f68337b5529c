namespace Gridhold;

/// <summary>A milestone of the loot points.</summary>
/// <param name="chestIndex">The kind of crate it pays, from 0.</param>
/// <param name="needPoint">What it costs.</param>
public sealed record UIChestLockArgs(int chestIndex, int needPoint);

/// <summary>What the page of the crates shows.</summary>
public sealed class UILootArgs : UIBaseArgs
{
    public required UIChestLockArgs chestLockArgs;

    /// <summary>The chosen kind, from 0.</summary>
    public int chooseIndex;

    public Rarity chooseRarity;

    /// <summary>The crates that the next touch opens.</summary>
    public int canOpenCount;

    /// <summary>The player's crates of each kind.</summary>
    public List<int> listCount = [];
}
