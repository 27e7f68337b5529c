/*
 * Presents a milestone that has just been taken, if it is a skill or a new rank. Refresh chooses
 * between the two layouts and fills only the chosen one. Closing asks TalentSystem for the next
 * reward, so rewards are shown one after another at the player's pace.
 */
namespace Gridhold;

/// <summary>The moment of joy: a new talent skill, or a new rank with all that has grown.</summary>
public sealed class TalentRewardView : Component
{
    [Authored] private readonly SceneObject objReward = null!;
    [Authored] private readonly SceneObject objUp = null!;
    [Authored] private readonly SceneObject objName = null!;
    [Authored] private readonly Image imgFrame = null!;
    [Authored] private readonly Image imgItemIcon = null!;
    [Authored] private readonly Image imgCurrentIcon = null!;
    [Authored] private readonly Image imgNextIcon = null!;
    [Authored] private readonly Label textRewardName = null!;
    [Authored] private readonly Label textRewardDetail = null!;
    [Authored] private readonly Label textCurrentName = null!;
    [Authored] private readonly Label textNextName = null!;
    [Authored] private readonly List<TalentGrowthView> listGrowth = [];

    public void Refresh(TalentRewardViewArgs args)
    {
        // With neither flag set the view goes off, and the return below keeps it silent.
        Object.Active = args.isSkill || args.isUp;
        if (!Object.Active) return;
        AudioControl.Instance.PlaySFX("sfx_ui_rank_upgrade");
        objUp.Active = args.isUp;
        objReward.Active = objName.Active = args.isSkill;
        if (args.isUp) ShowRank(args);
        else ShowSkill(args);
    }

    private void ShowRank(TalentRewardViewArgs args)
    {
        textCurrentName.Text = args.currentName;
        textNextName.Text = args.nextName;
        // The player's record already holds the new rank here, so the old icon comes from one
        // below: at advancedLevel 3 the icons are those of ranks 2 and 3.
        int rank = GameData.userData.userTalent.advancedLevel;
        GameAssetsManager.Instance.AssignIcon(TalentUtil.GetRankIcon(TalentUtil.GetRankName(rank - 1)), imgCurrentIcon);
        GameAssetsManager.Instance.AssignIcon(TalentUtil.GetRankIcon(TalentUtil.GetRankName(rank)), imgNextIcon);
        // Row i shows talent i, so listAttrValue needs an entry for each row of listGrowth; a
        // shorter list would throw.
        for (int i = 0; i < listGrowth.Count; i++) listGrowth[i].Show(i, args.listAttrValue[i]);
    }

    private void ShowSkill(TalentRewardViewArgs args)
    {
        GameAssetsManager.Instance.AssignSpriteUI(Utility.GetRarityFrameName(args.rarity), imgFrame);
        GameAssetsManager.Instance.AssignIcon(args.rewardName, imgItemIcon);
        textRewardName.Text = args.rewardDisplayName;
        textRewardDetail.Text = args.rewardDetail;
    }

    /// <summary>If the next milestone is reached already, it follows.</summary>
    private void OnClose()
    {
        Object.Active = false;
        TalentSystem.Instance.TakeReward();
    }
}
