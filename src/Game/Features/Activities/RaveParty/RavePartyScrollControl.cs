namespace Gridhold;

/// <summary>The long list of levels. It opens at the player's.</summary>
public sealed class RavePartyScrollControl : Component
{
    private const float JUMP_SECONDS = 0.2f;

    [Authored] private readonly RecyclingList scroller = null!;

    public void Init(List<RavePartyScrollData> dataList, int jumpIndex)
    {
        scroller.Bind = (cell, index) => cell.GetComponent<RavePartyScrollView>()!.SetData(dataList[index]);
        scroller.ItemCount = dataList.Count;
        scroller.Reload();
        scroller.JumpTo(jumpIndex, JUMP_SECONDS);
    }
}
