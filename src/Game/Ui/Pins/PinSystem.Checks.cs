/*
 * Works out from the user data whether something can be upgraded or claimed and raises the answer
 * as an event. A check does its reckoning when called and stores no result; OnItemChanged starts
 * the gear level check when shards change. SwitchTestPin bypasses the events and sets nodes of
 * pinGraph directly.
 */
namespace Gridhold;

/// <summary>Quick answers about what waits for the player, for whoever listens.</summary>
public sealed partial class PinSystem
{
    private const int MaxGearLevel = 99;
    private const int MaxGearStar = 9;

    private bool TestPinState;

    public event Action<bool>? OnGearPinCheck;

    public event Action<bool>? OnTaskPinCheck;

    public event Action<bool>? OnMarketPinCheck;

    public event Action<bool>? OnDefaultPinCheck;

    /// <summary>The dots that the developers' switch turns on and off.</summary>
    public List<string> testPinNodes { get; set; } = [];

    public void SwitchTestPin()
    {
        TestPinState = !TestPinState;
        // Names without a node are passed over.
        foreach (string pinID in testPinNodes) pinGraph.GetValueOrDefault(pinID)?.SetNewPinState(TestPinState);
    }

    /// <summary>
    /// One gear is enough for a yes. The limit is inclusive: level 99 still counts, 100 does not.
    /// </summary>
    public void CheckGearLevelPin() => OnGearPinCheck?.Invoke(GameData.userData.userGear.dictGear.Any(static gear =>
        gear.Value.level <= MaxGearLevel
        && ItemSystem.Instance.GetItemNum(ConstantItem.SHARD_GEAR_HEAD + gear.Key) >= MetaFormula.GetGearUpgradeShardNeeded(gear.Value.level)));

    public void CheckGearStartPin()
    {
        int stars = ItemSystem.Instance.GetItemNum(ConstantItem.TOKEN_STAR);
        bool canRise = GameData.userData.userGear.dictGear.Values.Any(gear =>
            gear.star is >= 1 and <= MaxGearStar && stars >= MetaFormula.GetStarNumByStar(gear.star));
        // Only a yes is raised: a no would go out on the same event as the level check and could
        // contradict its yes.
        if (canRise) OnGearPinCheck?.Invoke(true);
    }

    /// <summary>
    /// An unclaimed task with 3 done of 3 gives a yes, 3 of 5 does not; tasks without a row in
    /// dictTaskData are skipped.
    /// </summary>
    public void CheckTaskPin() => OnTaskPinCheck?.Invoke(GameData.userData.userTask.dictUserTask.Any(static task =>
        !task.Value.isClaim && GameData.allTask.dictTaskData.TryGetValue(task.Key, out TaskData? row) && task.Value.doneNum >= row.targetNum));

    public void CheckMarketPin() => OnMarketPinCheck?.Invoke(false);

    public void CheckDefaultPin() => OnDefaultPinCheck?.Invoke(false);

    public void OnItemChanged(ItemChangeArgs args)
    {
        foreach (string item in args.listItem)
        {
            if (item.Contains("item_shard_gear", StringComparison.Ordinal)) CheckGearLevelPin();
        }
    }
}
