namespace Gridhold;

public sealed class UIBattleMergeArgs : UIBaseArgs
{
    /// <summary>What the shop offers.</summary>
    public List<BattleBrickArgs>? listBrickArgs;

    /// <summary>The gear offered for an ad, empty for none.</summary>
    public string? adGearName;

    public bool isShowHealthUI;
}
