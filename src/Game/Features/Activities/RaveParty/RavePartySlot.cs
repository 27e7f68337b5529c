namespace Gridhold;

/// <summary>A tile of the floor. Open, it shows what lay under it.</summary>
public sealed class RavePartySlot : Component
{
    [Authored] private readonly SceneObject objLock = null!;
    [Authored] private readonly SceneObject objOpen = null!;
    [Authored] private readonly SceneObject objExit = null!;
    [Authored] private readonly Image imgItem = null!;
    [Authored] private readonly Label textNum = null!;

    private int index;
    private RavePartySlotArgs args = new();

    public void Init(int index, RavePartySlotArgs args)
    {
        (this.index, this.args) = (index, args);
        objLock.Active = args.isLock;
        objOpen.Active = !args.isLock;
        if (!args.isLock) ShowOpen();
    }

    private void ShowOpen()
    {
        objLock.Active = false;
        objOpen.Active = true;
        objExit.Active = args.isExit;
        RewardArgs reward = RavePartyActivity.Instance.GetSlotReward(args);
        GameAssetsManager.Instance.AssignSpriteUI(GameData.allItem.dictItemData[reward.reward].iconName, imgItem);
        textNum.SetNumber(reward.num);
    }

    private void OnClick() => RavePartyActivity.Instance.OnClickSlot(index, ShowOpen);
}
