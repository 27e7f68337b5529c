namespace Gridhold;

/// <summary>The list of a mode's levels. It opens where the player has something to do.</summary>
public sealed class ChallengeScrollControl : Component
{
    private const float JUMP_SECONDS = 0.2f;

    [Authored] private readonly RecyclingList scroller = null!;

    private List<ChallengeScrollData> dataList = [];

    public void Init(List<ChallengeScrollData> list)
    {
        dataList = list;
        scroller.Bind = (cell, index) => cell.GetComponent<ChallengeScrollView>()!.SetData(dataList[index]);
        scroller.ItemCount = list.Count;
        scroller.Reload();
        scroller.JumpTo(FirstOpen(list), JUMP_SECONDS);
    }

    public void Refresh() => scroller.RefreshVisible();

    /// <summary>The reward to claim, else the level to fight, else the top.</summary>
    private static int FirstOpen(List<ChallengeScrollData> list) =>
        Math.Max(0, list.FindIndex(static row => row.state is ChallengeState.Claim or ChallengeState.Challenge));
}
