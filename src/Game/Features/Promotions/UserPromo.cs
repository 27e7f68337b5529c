/*
 * Keeps a record of each promotion that has started, and under a gear's item name the promotion it
 * last set off. Records outlive the sale, because PromoSystem uses them to tell what has already
 * started.
 */
namespace Gridhold;

public sealed class UserPromo
{
    public Dictionary<string, UserPromoData> dictPromo = null!;
    public Dictionary<string, string> dictPromoCustom = null!;

    public void InitData()
    {
        dictPromo = [];
        dictPromoCustom = [];
    }

    public void ResetDaily()
    {
        // The names are copied out first, so the loop doesn't walk the dictionary it removes from.
        foreach (string promo in dictPromo.Where(pair => pair.Value.resetType == (int)PromoResetType.Daily).Select(pair => pair.Key).ToArray())
        {
            dictPromo.Remove(promo);
        }
    }
}

public sealed class UserPromoData
{
    public int popupCount;
    public int buyCount;
    public int buyIndex;
    /// <summary>
    /// Compared with TimeManager's current time in seconds; -1 is without end.
    /// </summary>
    public int endTime;

    /// <summary>A <see cref="PromoResetType"/>.</summary>
    public int resetType;

    public string? rewardItemName;
}

public enum PromoResetType
{
    None = 0,
    NewGear = 1,
    Daily = 2,
}
