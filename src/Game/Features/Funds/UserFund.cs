namespace Gridhold;

public sealed class UserFund
{
    public Dictionary<string, UserFundData> dictFund = null!;

    public void InitData() => dictFund = [];
}

/// <summary>A fund that has ended, with what was reached and bought for it.</summary>
public sealed class PastFund
{
    public UserFundData? fund;
    public bool hasPass;
    public int summonCount;
}

public sealed class UserFundData
{
    public int rewardProgress;
    public int rewardProgressVIP;
    public bool isComplete;
    public int endTime;
}
