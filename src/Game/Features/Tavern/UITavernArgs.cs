namespace Gridhold;

/// <summary>All that the tavern's pages show. One record, filled anew each time it is sent.</summary>
public sealed class UITavernArgs : UIBaseArgs
{
    public UIBasicTavernArgs basicArgs = new();
    public UIReserchTavernArgs researchArgs = new();
    public UITavernWishArgs wishArgs = new();
}

public sealed class UIBasicTavernArgs
{
    /// <summary>Seconds until the slots change by themselves.</summary>
    public int remainSec;

    public List<TavernSlot> tavernSlotsList = [];
    public int ratio = 1;
    public int luckyPoint;
    public int luckyTier;
}

public sealed class UIReserchTavernArgs : UIBaseArgs
{
    /// <summary>The limited pool, not the lasting one.</summary>
    public bool isLimit;

    public int researchCount;
    public int researchSelectCount;

    /// <summary>Today's free draw is used.</summary>
    public bool isAD;

    public int remainSec;
    public TavernArgs tavernArgs = new();
}

public sealed class UITavernSummonArgs : UIBaseArgs
{
    /// <summary>Only one slot was open, so there is nothing to guess.</summary>
    public bool isSkip;

    public List<int> activeSlotList = [];
    public int resultSlotID;
    public string rewardName = "";
    public int rewardNum;
    public bool isNew;
    public int ratio;
}

public sealed class UITavernWishArgs : UIBaseArgs
{
    public bool canSelect;
    public List<GearArgs> gearArgsList = [];

    /// <summary>The points a wish needs.</summary>
    public int selectCount;
}

public sealed class TavernAutoSummonArgs : UIBaseArgs
{
    public int autoSummonCount;
    public List<RewardArgs> rewardArgsList = [];
}
