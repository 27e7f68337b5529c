/*
 * Turns the money spent into a level by a table of thresholds, which Init must fill first; until
 * then every level is 0.
 */
namespace Gridhold;

/// <summary>The VIP levels.</summary>
public static class VipUtil
{
    /// <summary>The dollars that lead to each level.</summary>
    public static Dictionary<int, float> vipPrice { get; private set; } = [];

    public static void Init() => vipPrice = new()
    {
        [1] = 6.99f, [2] = 19.99f, [3] = 49.99f, [4] = 99.99f, [5] = 199.99f,
        [6] = 499.99f, [7] = 999.99f, [8] = 1999.99f, [9] = 4999.99f, [10] = 9999.99f,
    };

    public static int GetVipLevel()
    {
        float spent = GameData.userData.userAnalytics.iapValue;
        // Goes from the top, so keys must run from 1 without gaps. Spending 60 gives level 3.
        for (int level = vipPrice.Count; level > 0; level--)
        {
            if (spent >= vipPrice[level]) return level;
        }
        return 0;
    }
}
