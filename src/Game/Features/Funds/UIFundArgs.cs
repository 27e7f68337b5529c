namespace Gridhold;

public sealed class UIFundArgs : UIBaseArgs
{
    public List<FundEntranceArgs> listUnlockedFund = [];
}

/// <summary>A fund as the pages see it.</summary>
public sealed class FundEntranceArgs
{
    public string fundName = "";

    /// <summary>Tiers reached.</summary>
    public int progress;

    /// <summary>Seconds left; -1 is without end.</summary>
    public int endTime;

    public bool showTime;

    internal FundData Data => GameData.allFund.dictFundData[fundName];

    internal UserFundData User => GameData.userData.userFund.dictFund[fundName];
}

public sealed class PopupFundArgs : PopupArgs
{
    public FundEntranceArgs fundArgs = null!;
}
