namespace Gridhold;

/// <summary>Every cleared node is a step towards the next level, and that brings larger and richer maps.</summary>
public sealed partial class ExploreSystem
{
    /// <summary>Nodes on a map.</summary>
    public int GetMaxEventNum(int level) => ExploreRules.Of(level).Nodes;

    /// <summary>New maps that the player may call for, until the next level.</summary>
    public int GetExploreDailyLimit(int level) => ExploreRules.Of(level).Refreshes;

    public int GetExpNeeded() => ExploreRules.Of(userExplore.exploreLevel).Exp;

    public List<float> GetDifficultyRateList(int level) => [.. ExploreRules.Of(level).Rates];

    public List<ExploreDifficulty> GetDifficultyList(int level) =>
        [.. Enum.GetValues<ExploreDifficulty>().Where(difficulty => ExploreRules.Of(level).Rates[(int)difficulty] > 0f)];

    public void AddExp(int amount)
    {
        userExplore.exploreExp += amount;
        if (userExplore.exploreExp < GetExpNeeded()) return;
        userExplore.exploreLevel++;
        userExplore.exploreExp = 0;
        userExplore.exploreCount = 0;
        isReadyToLevelup = true;
    }

    /// <summary>Tells the player of a new level, once.</summary>
    public void CheckLevelUp()
    {
        if (!isReadyToLevelup) return;
        isReadyToLevelup = false;
        PopupManager.Instance.OnPopup(new PopupExploreLevelupArgs { target = "popup_explore_levelup" });
    }
}
