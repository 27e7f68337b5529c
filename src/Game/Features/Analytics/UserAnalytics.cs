/*
 * Holds the player's login, purchase and advertisement figures, some running on and some starting
 * again each day.
 */
namespace Gridhold;

public sealed class UserAnalytics
{
    public int loginCount;
    public int loginCountDaily;

    /// <summary>Days since the install, this one included.</summary>
    public int loginDay;

    public bool isPayDaily;
    public int iapCount;
    public float iapValue;
    public bool luckyLevel;
    public bool isShowAdsDaily;
    public bool isCompleteAdsDaily;
    public int rewardAdCount;
    public int rewardAdCountDaily;

    public void InitData() => loginDay = 1;

    /// <summary>
    /// Advances loginDay by one per call, so it must run once a day. Running totals such as
    /// loginCount and iapValue stay.
    /// </summary>
    public void ResetDaily()
    {
        loginDay++;
        loginCountDaily = rewardAdCountDaily = 0;
        isPayDaily = isCompleteAdsDaily = isShowAdsDaily = luckyLevel = false;
    }
}
