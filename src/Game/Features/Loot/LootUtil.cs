namespace Gridhold;

/// <summary>What opened crates are worth, and what their points buy.</summary>
public static class LootUtil
{
    /// <summary>The points for one crate, by kind.</summary>
    private static readonly int[] listBoxPoint = [1, 10, 20, 50, 0];

    /// <summary>The milestones. After the last one they begin anew.</summary>
    private static readonly UIChestLockArgs[] listChestLockArgs =
    [
        new(1, 20), new(1, 30), new(2, 40), new(3, 80), new(2, 60), new(4, 100), new(2, 80), new(3, 120), new(4, 180),
    ];

    public static int BoxKinds => listBoxPoint.Length;

    /// <param name="index">The kind, from 0.</param>
    public static string GetBoxName(int index) => $"item_loot_box_{index + 1}";

    public static int GetChestPoint(int index) => listBoxPoint.ElementAtOrDefault(index);

    public static UIChestLockArgs? GetChestLockArgs(int index) => listChestLockArgs.ElementAtOrDefault(index);

    public static (UIChestLockArgs Args, int Index) GetNextChestLock(int currentLockIndex)
    {
        int next = GetChestLockArgs(currentLockIndex + 1) is null ? 0 : currentLockIndex + 1;
        return (listChestLockArgs[next], next);
    }

    /// <param name="index">The kind, from 1.</param>
    public static List<LootDataEditor>? GetChestProbabilityArgs(int index) => GameData.allLoot.dictLootData.GetValueOrDefault(index)?.listData;
}
