namespace Gridhold;

/// <summary>The league's table: who would go up, who would stay, and who would go down. Above it stands the player.</summary>
public sealed class ArenaViewRank : Component
{
    private const int GROUP_SIZE = 8;

    [Authored] private readonly ScrollView scrollRect = null!;
    [Authored] private readonly ArenaViewRankSlot ownSlot = null!;
    [Authored] private readonly SceneObject group1 = null!;
    [Authored] private readonly SceneObject group2 = null!;
    [Authored] private readonly SceneObject group3 = null!;
    [Authored] private readonly SceneObject objPromotion = null!;
    [Authored] private readonly SceneObject objStayBest = null!;
    [Authored] private readonly SceneObject objStay = null!;

    public void Refresh(ArenaRankArgs args)
    {
        List<ArenaPlayerArgs> players = args.rankedPlayerList;
        // From the highest league nobody goes up: its best stay with the rest.
        objStayBest.Active = ArenaSystem.IsHighestRank;
        objPromotion.Active = objStay.Active = !ArenaSystem.IsHighestRank;
        group3.Active = players.Count > 2 * GROUP_SIZE;
        ArenaViewRankSlot[] slots = [.. new[] { group1, group2, group3 }.SelectMany(static group => group.GetComponentsInChildren<ArenaViewRankSlot>(includeInactive: true))];
        for (int i = 0; i < slots.Length; i++)
        {
            slots[i].Object.Active = i < players.Count;
            if (i < players.Count) slots[i].Init(players[i], i + 1);
        }
        int own = players.FindIndex(static player => player.isUser);
        ownSlot.Init(players[own], own + 1);
        scrollRect.VerticalPosition = 1f;
    }
}
