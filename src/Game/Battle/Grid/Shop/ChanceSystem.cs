/*
 * Answers the shop's questions of chance: the gear weights come from BattleData, and names are
 * drawn through Rng.Rules.
 */
namespace Gridhold;

/// <summary>The rolls of the shop.</summary>
public sealed class ChanceSystem : Singleton<ChanceSystem>
{
    public void Init() => RefreshLuck();

    public void RefreshLuck() { }

    public Dictionary<string, float> GetCurrentGearWeight() => BattleData.GetCurrentGearWeight();

    public bool ShouldGenerateExpandedBrick() => false;

    public string? GetExpandedBrickName() => null;

    /// <summary>
    /// An empty table gives null instead of a draw.
    /// </summary>
    public string? GetRandomGearByWeight(Dictionary<string, float> dictWeight) => dictWeight.Count == 0 ? null : Rng.Rules.Pick([.. dictWeight.Keys]);

    public int GetGearRefreshLevel() => 1;
}
