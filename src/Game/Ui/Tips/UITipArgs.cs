/*
 * Carries one tip from TipManager to UITip; tipType decides which of the other fields matter.
 */
namespace Gridhold;

public sealed class UITipArgs : UIBaseArgs
{
    public TipType tipType;
    public string? textTip;
    public float posX;
    public float posY;
    public string? textTipUnlockTitle;
    public string? textTipUnlockContent;
    public List<RewardArgs>? rewardArgs;
    public int numberOrigin;
    public int numberResult;
}
