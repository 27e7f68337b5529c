namespace Gridhold;

/// <summary>Every roll behind the shop in a battle. Luck helps a player who loses.</summary>
public sealed class ChanceSystem : Singleton<ChanceSystem>
{
    private const float LowChance = BattleData.EXPANDED_BRICK_RATE_LOW;
    private const int RecoverAfter = 3;
    private const int CertainAfter = 15;
    private const float BattleOnlyChance = 0.14f;

    /// <summary>What luck adds to the gears the player fields most.</summary>
    private static readonly float[] FavouriteBonus = [0.5f, 0.3f, 0.2f];

    private Dictionary<int, float[]> dictGearLevelRate = [];
    private int currentLuck;

    public void Init()
    {
        RefreshLuck();
        InitGearLevelRate();
    }

    public void RefreshLuck()
    {
        currentLuck = GameData.userData.userStats.luck;
        Log.Info($"=== ChanceSystem: 刷新幸运值 {currentLuck}");
    }

    /// <summary>By luck, the chances of levels 1 to 4. The last row sums to more than 1: its fourth level never comes.</summary>
    public void InitGearLevelRate() => dictGearLevelRate = new Dictionary<int, float[]>
    {
        [-1] = [1f, 0f, 0f, 0f],
        [0] = [0.99f, 0.01f, 0f, 0f],
        [1] = [0.95f, 0.05f, 0f, 0f],
        [2] = [0.9f, 0.07f, 0.02f, 0.01f],
        [3] = [0.8f, 0.15f, 0.07f, 0.03f],
    };

    /// <summary>The weights of one shop roll, changed by luck for the three gears of which most stand on the board.</summary>
    public Dictionary<string, float> GetCurrentGearWeight()
    {
        Dictionary<string, float> weights = BattleData.GetCurrentGearWeight();
        string[] favourites = [.. BattleGridControl.Instance.listBrickObject.Values
            .GroupBy(static brick => brick.gearArgs.gearName)
            .OrderByDescending(static group => group.Count())
            // The bricks' order changes when a run is taken up again.
            .ThenBy(static group => group.Key, StringComparer.Ordinal)
            .Take(FavouriteBonus.Length)
            .Select(static group => group.Key)];
        for (int place = 0; place < favourites.Length; place++)
        {
            if (weights.TryGetValue(favourites[place], out float weight)) weights[favourites[place]] = weight + (currentLuck * FavouriteBonus[place]);
        }
        foreach ((string name, float weight) in weights) Log.Info($"=== ChanceSystem: 本次刷新最终权重 {name} :: {weight}");
        return weights;
    }

    public string? GetRandomGearByWeight(Dictionary<string, float> dictWeight)
    {
        float roll = Rng.Rules.Range(0f, dictWeight.Values.Sum());
        float sum = 0f;
        foreach ((string name, float weight) in dictWeight)
        {
            sum += weight;
            if (roll <= sum) return name;
        }
        return dictWeight.Keys.LastOrDefault();
    }

    /// <summary>After a tile the next is rare; the longer none comes, the surer one gets.</summary>
    public bool ShouldGenerateExpandedBrick()
    {
        if (Rng.Rules.Value() < BattleData.expandedBrickRate + (currentLuck * 0.02f))
        {
            BattleData.expandedBrickRate = LowChance;
            BattleData.expandedBrickStack = 0;
            return true;
        }
        BattleData.expandedBrickStack++;
        if (BattleData.expandedBrickStack >= RecoverAfter) BattleData.expandedBrickRate = BattleData.EXPANDED_BRICK_RATE_DEFAULT;
        if (BattleData.expandedBrickStack >= CertainAfter) BattleData.expandedBrickRate = 1f;
        return false;
    }

    public string? GetExpandedBrickName() =>
        Rng.Rules.Value() < BattleData.EXPANDED_BRICK_FREE_RATE + (currentLuck * 0.05f) || !CrewHelp.IsReady
            ? BattleGridControl.Instance.GetFreeExtendableGridName()
            : BattleGridControl.Instance.GetADExtendableGridName();

    public int GetGearRefreshLevel()
    {
        float[] chances = dictGearLevelRate[Math.Clamp(currentLuck, -1, 3)];
        float rare = GlobalBonusData.advancedGearRate;
        float roll = Rng.Rules.Value();
        float sum = 0f;
        for (int i = 0; i < chances.Length; i++)
        {
            sum += i switch { 0 => chances[0] - rare, 1 => chances[1] + rare, _ => chances[i] };
            if (roll <= sum) return i + 1;
        }
        return 1;
    }

    public bool ShouldGenerateBattleOnlyItem() => Rng.Rules.Value() < BattleOnlyChance;
}
