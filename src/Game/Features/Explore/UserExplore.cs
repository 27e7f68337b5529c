namespace Gridhold;

public sealed class UserExplore
{
    public int exploreLevel;
    public int exploreExp;
    public int exploreCount;
    public List<UserExploreData> listExplore = null!;

    public void InitData()
    {
        exploreLevel = 1;
        listExplore = [];
    }

    public void ResetDaily() => listExplore = [];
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
