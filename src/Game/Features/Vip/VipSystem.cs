namespace Gridhold;

/// <summary>How much the player has bought, and the luck that one purchase a day brings in the tavern.</summary>
public sealed class VipSystem : Singleton<VipSystem>
{
    public int vipLevel;

    private static UserAnalytics User => GameData.userData.userAnalytics;

    public void Init()
    {
        VipUtil.Init();
        vipLevel = VipUtil.GetVipLevel();
    }

    /// <summary>Something was bought with money.</summary>
    public void OnRecharge()
    {
        vipLevel = VipUtil.GetVipLevel();
        User.isPayDaily = true;
    }

    public int GetVipLevel() => vipLevel;

    /// <summary>The next rare gear comes easily.</summary>
    public bool IsLuckyStatus() => User.isPayDaily && !User.luckyLevel;

    /// <summary>Today's luck is used.</summary>
    public void ChangeLuckyStatus() => User.luckyLevel = true;
}
