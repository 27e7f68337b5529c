namespace Gridhold;

/// <summary>The exit is found: the crew can fetch what still lies on the floor behind.</summary>
public sealed class RavePartyNextLevelInfo : Component
{
    [Authored] private readonly SceneObject container = null!;
    [Authored] private readonly ItemViewSlot slotTemplate = null!;

    private List<RewardArgs> listReward = [];

    public void Refresh(List<RewardArgs> listReward)
    {
        this.listReward = listReward;
        container.DestroyChildren();
        foreach (RewardArgs reward in listReward) slotTemplate.Clone(container).Init(reward.reward, reward.num);
    }

    private void OnClickAD() => AdsManager.Instance.OnVideoAdSkippable(GameData.allAd.dictAdData[AdType.MetaGearArmory], () => Settle(true));

    private void OnClickCancle() => Settle(false);

    /// <summary>Once: what the crew has fetched isn't there a second time.</summary>
    private void Settle(bool isAD)
    {
        if (listReward.Count == 0) return;
        List<RewardArgs> left = listReward;
        listReward = [];
        if (Alive(this)) Object.Active = false;
        RavePartyActivity.Instance.OnClickNextLevelReward(isAD, left);
    }
}
