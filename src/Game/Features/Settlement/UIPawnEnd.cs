/*
 * Shows how a pawn battle ended and passes the claim on. OnInitUI turns on the win or the lose
 * face and lists the rewards; both claim handlers end in Claim, which hands EndSystem a multiplier
 * of 1 or 2 and then closes the page.
 */
namespace Gridhold;

public sealed class UIPawnEndArgs : UIBaseArgs
{
    public bool isWin;
    public List<RewardArgs> listRewardArgs = [];
}

/// <summary>A plainer end page for pawn battles. They end on <see cref="UIEnd"/> so far.</summary>
public sealed class UIPawnEnd : UIBase
{
    [Authored] private readonly SceneObject objWin = null!;
    [Authored] private readonly SceneObject objLose = null!;
    [Authored] private readonly ItemViewSlot slotTemplate = null!;
    [Authored] private readonly SceneObject groupItem = null!;

    public void OnInitUI(UIPawnEndArgs args)
    {
        objWin.Active = args.isWin;
        objLose.Active = !args.isWin;
        // Clears the group first, since rewards from an earlier call would otherwise stay beside
        // the new ones.
        groupItem.DestroyChildren();
        foreach (RewardArgs reward in args.listRewardArgs) slotTemplate.Clone(groupItem).Init(reward.reward, reward.num);
    }

    private void OnClaim() => Claim(1);

    private void OnAdClaim() => Claim(2);

    private void Claim(int multiplier)
    {
        EndSystem.Instance.OnPawnClaim(multiplier);
        CloseUI();
    }
}
