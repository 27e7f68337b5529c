namespace Gridhold;

public sealed class UserFund
{
    public Dictionary<string, UserFundData> dictFund = null!;

    public void InitData() => dictFund = [];
}

public sealed class UserFundData
{
    public int rewardProgress;
    public int rewardProgressVIP;
    public bool isComplete;
    public int endTime;
}
