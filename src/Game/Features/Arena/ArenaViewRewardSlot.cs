namespace Gridhold;

/// <summary>The rewards of one place or rank, side by side.</summary>
public sealed class ArenaViewRewardSlot : Component
{
    [Authored] private readonly SceneObject container = null!;
    [Authored] private readonly ItemViewSlot itemTemplate = null!;

    public void Init(List<RewardArgs> rewards)
    {
        container.DestroyChildren();
        foreach (RewardArgs reward in rewards) itemTemplate.Clone(container).Init(reward.reward, reward.num);
    }
}
