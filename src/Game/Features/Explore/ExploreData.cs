namespace Gridhold;

/// <summary>What a node of the explore map holds. Made anew from its seed at every start.</summary>
public sealed class ExploreData
{
    public ExploreNodeType nodeType;

    /// <summary>Its place in the node area, from the middle.</summary>
    public Vector2 position;

    public ExploreDifficulty difficulty;

    /// <summary>Seconds that a chest takes to open.</summary>
    public int searchTime;

    public string opponentAvatarName = "";

    /// <summary>Whom the player meets there, by places of the formation.</summary>
    public Dictionary<int, PawnInBattleArgs> pawnDict = [];

    public List<RewardArgs> rewards = [];
}
