namespace Gridhold;

/// <summary>A reward of a tier, with a lock or a tick.</summary>
public sealed class ActivityFundReward : Component
{
    [Authored] private readonly ItemViewSlot itemViewSlot = null!;
    [Authored] private readonly SceneObject objClaimed = null!;
    [Authored] private readonly SceneObject objLock = null!;

    public void Init(string itemName, int num, bool isClaimed, bool isLocked)
    {
        itemViewSlot.Init(itemName, num);
        objClaimed.Active = isClaimed;
        objLock.Active = isLocked && !isClaimed;
    }
}
