namespace Gridhold;

/// <summary>The roster.</summary>
public sealed class UIPawnArgs : UIBaseArgs
{
    public List<UIPawnSlotArgs> listPawnSlot = [];
}

/// <summary>A pawn of the roster.</summary>
public sealed class UIPawnSlotArgs : UIBaseArgs
{
    public PawnData pawnData = new();
    public UIPawnLevelArgs levelArgs = new();
    public UIPawnStarArgs starArgs = new();
    public float health;
    public float attack;
    public float armor;
}

public sealed class UIPawnLevelArgs
{
    /// <summary>0 until it is unlocked.</summary>
    public int level;

    /// <summary>Tokens for the next level.</summary>
    public int needCount;

    public bool canUpgrade;
}

public sealed class UIPawnStarArgs
{
    public int star;

    /// <summary>Shards for the next star, or for the pawn itself.</summary>
    public int needCount;

    public int currentCount;
}

public sealed class PopupPawnInfoArgs : PopupArgs
{
    public UIPawnSlotArgs pawnArgs = new();
}
