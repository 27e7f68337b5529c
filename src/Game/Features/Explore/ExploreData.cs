namespace Gridhold;

/// <summary>What a node of the explore map holds.</summary>
public sealed class ExploreData
{
    public string opponentAvatarName = "";

    /// <summary>Whom the player meets there, by places of the formation.</summary>
    public Dictionary<int, PawnInBattleArgs> pawnDict = [];
}
