namespace Gridhold;

/// <summary>What a day of the check-in brings.</summary>
public sealed class CheckInData
{
    public string name = "";

    /// <summary>1 to 7.</summary>
    public int checkInDay;

    /// <summary>"item^number", joined by "&amp;".</summary>
    [Ref(typeof(ItemData), Separator = '&', End = '^')]
    public string reward = "";

    /// <summary>For the player's first week.</summary>
    public bool isFirst;
}

/// <summary>The data asset "all_check_in".</summary>
public sealed class CheckInDataCollection
{
    public List<CheckInData> listCheckInData = [];
}

public sealed class AllCheckIn
{
    public Dictionary<string, CheckInData> dictCheckInData = [];

    public async Task Init() =>
        dictCheckInData = await DataCollection.Load<CheckInDataCollection, string, CheckInData>("all_check_in", all => all.listCheckInData, row => row.name);
}
