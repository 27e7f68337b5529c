/*
 * Hands a node's contents to its popup, with the step to run on confirmation.
 */
namespace Gridhold;

public sealed class PopupExploreNodeInfoArgs : PopupArgs
{
    public ExploreData exploreData = new();
    public List<RewardArgs> rewards = [];
    public Action? onConfirm;

    /// <summary>The chest is open.</summary>
    public bool isClaimable;
}
