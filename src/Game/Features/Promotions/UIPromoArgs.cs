namespace Gridhold;

/// <summary>A moment of play that may start a promotion.</summary>
public sealed class UIPromoArgs : UIBaseArgs
{
    public PromoUnlockType unlockType;

    /// <summary>The shards of a new gear, or empty.</summary>
    public string ItemName = "";

    public Rarity rarity;
}
