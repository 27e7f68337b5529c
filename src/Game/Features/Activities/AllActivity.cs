/*
 * Loads the asset "all_activity" and sorts it for lookup: the events into a dictionary by name,
 * and the packs, exchanges, tasks and passes into one row for the short kind and one for the long.
 * Init awaits the raw lists, indexes each by its own name column and hands the result to Kinds,
 * which splits it by IsShort. Until Init has finished, the dictionary is empty and the short and
 * long rows are null.
 */
namespace Gridhold;

/// <summary>The data asset "all_activity".</summary>
public sealed class ActivityDataCollection
{
    public List<ActivityData> listActivityData = [];
    public ActivityGearData activityGearData = new();
    public List<ActivityPackData> listActivityPackData = [];
    public List<ActivityExchangeData> listActivityExchangeData = [];
    public List<ActivityTaskData> listActivityTaskData = [];
    public List<ActivityFundData> listActivityFundData = [];
}

/// <summary>The events, and what goes with the short and the long ones. Which is which is told by the names.</summary>
public sealed class AllActivity
{
    public Dictionary<string, ActivityData> dictActivityData = [];
    public ActivityGearData activityGearData = new();
    public ActivityPackData? activityShortPackData;
    public ActivityPackData? activityLongPackData;
    public ActivityExchangeData? activityShortExchangeData;
    public ActivityExchangeData? activityLongExchangeData;
    public ActivityTaskData? activityShortTaskData;
    public ActivityTaskData? activityLongTaskData;
    public ActivityFundData? activityShortFundData;
    public ActivityFundData? activityLongFundData;

    public async Task Init()
    {
        const string Address = "all_activity";
        ActivityDataCollection all = await DataCollection.LoadAsset<ActivityDataCollection>(Address);
        dictActivityData = DataCollection.Index(Address, all.listActivityData, row => row.activityName);
        activityGearData = all.activityGearData;
        (activityShortPackData, activityLongPackData) = Kinds(DataCollection.Index(Address, all.listActivityPackData, row => row.activityPackName));
        (activityShortExchangeData, activityLongExchangeData) = Kinds(DataCollection.Index(Address, all.listActivityExchangeData, row => row.activityExchangeName));
        (activityShortTaskData, activityLongTaskData) = Kinds(DataCollection.Index(Address, all.listActivityTaskData, row => row.activityTaskName));
        (activityShortFundData, activityLongFundData) = Kinds(DataCollection.Index(Address, all.listActivityFundData, row => row.activityFundName));
    }

    /// <summary>
    /// The last match on each side wins, so of two short rows only the later one is kept. Without a
    /// match LastOrDefault gives an empty pair, whose Value is null.
    /// </summary>
    private static (T? Short, T? Long) Kinds<T>(Dictionary<string, T> rows) where T : class =>
        (rows.LastOrDefault(row => IsShort(row.Key)).Value, rows.LastOrDefault(row => !IsShort(row.Key)).Value);

    /// <summary>
    /// Case counts, and whatever lacks "short" is long: a name with "Short" in it would land among
    /// the long ones.
    /// </summary>
    private static bool IsShort(string name) => name.Contains("short", StringComparison.Ordinal);
}
