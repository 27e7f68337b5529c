/*
 * Keeps, for each shop name, how often an offer was bought and which period its count belongs to.
 * A reset drops the whole entry of that period instead of setting its count to zero, and
 * CheckResetType drops one whose stored period no longer matches the offer's row.
 */
namespace Gridhold;

public sealed class UserShop
{
    public Dictionary<string, UserShopSlotData> dictShopSlot = null!;

    public void InitData() => dictShopSlot = [];

    public void OnResetDaily() => Reset(TimeResetType.Daily);

    public void OnResetWeekly() => Reset(TimeResetType.Weekly);

    public void OnResetMonthly() => Reset(TimeResetType.Monthly);

    /// <summary>An offer that comes back at another pace than when it was bought starts anew.</summary>
    public void CheckResetType(ShopData row)
    {
        if (dictShopSlot.TryGetValue(row.shopName, out UserShopSlotData? slot) && slot.resetType != (int)row.timeResetType) dictShopSlot.Remove(row.shopName);
    }

    private void Reset(TimeResetType type)
    {
        // The keys are copied out first, so nothing is removed while the query still reads the
        // dictionary.
        foreach (string slot in dictShopSlot.Where(pair => pair.Value.resetType == (int)type).Select(pair => pair.Key).ToArray())
        {
            dictShopSlot.Remove(slot);
        }
    }
}

public sealed class UserShopSlotData
{
    public int buyCount;

    /// <summary>A <see cref="TimeResetType"/>.</summary>
    public int resetType;
}
