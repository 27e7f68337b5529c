namespace Gridhold;

public sealed class UserShop
{
    public Dictionary<string, UserShopSlotData> dictShopSlot = null!;

    public void InitData() => dictShopSlot = [];

    public void OnResetDaily() => Reset(TimeResetType.Daily);

    public void OnResetWeekly() => Reset(TimeResetType.Weekly);

    public void OnResetMonthly() => Reset(TimeResetType.Monthly);

    private void Reset(TimeResetType type)
    {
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
