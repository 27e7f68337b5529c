namespace Gridhold;

public sealed class UserExplore
{
    private const int SEED_MIN = 100000;
    private const int SEED_MAX = 999999;

    /// <summary>So many find a place on the map without looking for long.</summary>
    private const int MOST_NODES = 14;

    public int exploreLevel;
    public int exploreExp;
    public int exploreCount;
    public List<UserExploreData> listExplore = null!;

    public void InitData()
    {
        exploreLevel = 1;
        listExplore = [];
    }

    /// <summary>Each day has its own map. Chests that were found and not yet emptied stay beside the new signals.</summary>
    public void ResetDaily()
    {
        listExplore.RemoveAll(static node => node.isClear || !(node.isCounting || node.isReadyToClaim));
        // An empty map is filled when it is built.
        if (listExplore.Count > 0) AddNodes(Rng.Looks);
    }

    /// <summary>Adds a map's worth of signals, as far as there is room.</summary>
    public void AddNodes(Rng dice)
    {
        int count = Math.Min(ExploreRules.Of(exploreLevel).Nodes, MOST_NODES - listExplore.Count);
        for (int i = 0; i < count; i++) listExplore.Add(new UserExploreData { randomSeed = dice.Range(SEED_MIN, SEED_MAX) });
    }
}

/// <summary>A node of the explore map.</summary>
public sealed class UserExploreData
{
    public int randomSeed;
    public bool isExplored;
    public bool isClear;
    public bool isCounting;
    public int remainTimer;
    public bool isReadyToClaim;
}
