/*
 * Fills itself from the arguments that ExploreNodeView hands over: icons, rewards and the one
 * action that fits the node. OnOpen keeps those arguments, and OnConfirm later runs their
 * callback, which leads to ExploreSystem.OnPlayExplore. The popup itself changes nothing in the
 * saved node.
 */
namespace Gridhold;

/// <summary>What was found at a node, what it brings, and what to do there.</summary>
public sealed class PopupExploreNodeInfo : PopupBase
{
    [Authored] private readonly Image imageDifficulty = null!;
    [Authored] private readonly Image imageNodeType = null!;
    [Authored] private readonly Label textDifficulty = null!;
    [Authored] private readonly ItemViewSlot itemTemplate = null!;
    [Authored] private readonly SceneObject rewardContent = null!;
    [Authored] private readonly SceneObject objTime = null!;
    [Authored] private readonly Label textTime = null!;
    [Authored] private readonly SceneObject objBattle = null!;
    [Authored] private readonly SceneObject objSearchChest = null!;
    [Authored] private readonly SceneObject objClaimChest = null!;
    [Authored] private readonly SceneObject objEvent = null!;

    private PopupExploreNodeInfoArgs popupExploreNodeInfoArgs = new();

    public override void OnOpen<T>(T args)
    {
        base.OnOpen(args);
        if (args is not PopupExploreNodeInfoArgs info) return;
        popupExploreNodeInfoArgs = info;
        ExploreData node = info.exploreData;
        textDifficulty.Text = node.difficulty.ToString();
        ExploreNodeView.AssignIcon(node.nodeType, imageNodeType);
        ExploreNodeView.AssignIcon(node.difficulty, imageDifficulty);
        // Rewards of the node shown before must go, or they would stand beside the new ones.
        rewardContent.DestroyChildren();
        foreach (RewardArgs reward in info.rewards) itemTemplate.Clone(rewardContent).Init(reward.reward, reward.num);
        bool isChest = node.nodeType == ExploreNodeType.Chest;
        objBattle.Active = node.nodeType == ExploreNodeType.Battle;
        objEvent.Active = node.nodeType == ExploreNodeType.Event;
        objTime.Active = isChest;
        textTime.Text = Utility.GetTimeFormat(node.searchTime);
        // A chest shows its time and either search or claim: with isClaimable false search is on,
        // with true claim is. A battle or an event turns both off.
        objSearchChest.Active = isChest && !info.isClaimable;
        objClaimChest.Active = isChest && info.isClaimable;
    }

    private void OnConfirm()
    {
        // Closes first, so that whatever the callback opens, such as a level-up popup, comes after
        // this one has gone.
        OnClose();
        popupExploreNodeInfoArgs.onConfirm?.Invoke();
    }
}
