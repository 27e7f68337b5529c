/*
 * Draws one board from what RankingData holds and asks the service for nothing itself. Init has to
 * run again once a board has loaded, because the list is cleared and refilled in place and the row
 * count is only taken here.
 */
namespace Gridhold;

/// <summary>A leaderboard with its captains, and the player's own place below.</summary>
public sealed class RankView : Component
{
    private const float SCROLL_SECONDS = 0.5f;

    public RankingType rankingType;

    [Authored] private readonly RecyclingList rows = null!;
    [Authored] private readonly RankPowerSlotView playerSlot = null!;
    [Authored] private readonly SceneObject textEmpty = null!;

    public void Init()
    {
        List<RankingUserInfo> list = RankingData.GetList(rankingType);
        rows.Bind = (cell, index) => cell.GetComponent<RankPowerSlotView>()!.Init(list[index].rank, list[index]);
        rows.ItemCount = list.Count;
        rows.Reload();
        textEmpty.Active = list.Count == 0;
        // Null while neither the list nor an earlier answer holds the player; the row below is
        // hidden then.
        RankingUserInfo? player = RankingData.GetPlayer(rankingType);
        playerSlot.Object.Active = player is not null;
        if (player is not null) playerSlot.Init(player.rank, player);
    }

    public void ScrollToTop() => rows.JumpTo(0, SCROLL_SECONDS);
}
