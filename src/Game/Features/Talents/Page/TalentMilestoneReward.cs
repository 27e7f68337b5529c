/*
 * Shows one milestone of the rank's bar and whether it is taken. UITalent fills it through
 * OnInitData, again when a new rank brings new milestones. A tap opens the bubble and runs the
 * action, which raises the page's mask; a tap on that mask closes the bubble.
 */
namespace Gridhold;

/// <summary>A milestone on the bar. A tap tells what it brings.</summary>
public sealed class TalentMilestoneReward : Component
{
    [Authored] private readonly Image imgReward = null!;
    [Authored] private readonly Label textReward = null!;
    [Authored] private readonly Label textLevel = null!;
    [Authored] private readonly SceneObject objTaked = null!;
    [Authored] private readonly SceneObject objReward = null!;

    private int level;
    private Action? action;

    public void OnInitData(TalentRewardItemArgs args, Action action)
    {
        this.action = action;
        level = args.level;
        textLevel.SetNumber(level);
        textReward.Text = args.Text;
        GameAssetsManager.Instance.AssignIcon(args.IconName, imgReward);
        HideBubble();
        RefreshTaken();
    }

    /// <summary>
    /// Needs level to be set. A milestone at level 20 counts as taken once takeRewardLevel is 20 or
    /// more.
    /// </summary>
    public void RefreshTaken() => objTaked.Active = GameData.userData.userTalent.takeRewardLevel >= level;

    public void HideBubble() => objReward.Active = false;

    private void OnClickReward()
    {
        objReward.Active = true;
        action?.Invoke();
    }
}
