/*
 * Draws one cell of the milestone path. TalentScrollControl calls SetData with the milestone of
 * the index that the cell stands for, and RefreshView then writes each part anew, so nothing of a
 * milestone shown before remains.
 */
namespace Gridhold;

/// <summary>A milestone on the path.</summary>
public sealed class TalentScrollView : Component
{
    [Authored] private readonly Label textLevel = null!;
    [Authored] private readonly Label textCount = null!;
    [Authored] private readonly SceneObject fill = null!;
    [Authored] private readonly Image imgReward = null!;
    [Authored] private readonly SceneObject objReached = null!;

    private TalentScrollData? data;

    public void SetData(TalentScrollData data)
    {
        this.data = data;
        RefreshView();
    }

    public void RefreshView()
    {
        if (data is null) return;
        textLevel.SetNumber(data.level);
        // The fill grows by its upper anchor: a fillValue of 0.5 puts it at half the parent's
        // height.
        fill.Rect!.AnchorMax = new Vector2(fill.Rect.AnchorMax.X, data.fillValue);
        objReached.Active = data.fillValue >= 1f;
        textCount.Text = data.rewardItemArgs.Text;
        GameAssetsManager.Instance.AssignIcon(data.rewardItemArgs.IconName, imgReward);
    }

    /// <summary>Coins and ranks explain themselves.</summary>
    private void OnClickReward()
    {
        if (data is not { rewardItemArgs: { showSkill: true } milestone }) return;
        // Milestones know their skill by name only, so the table is searched; First throws if no
        // skill bears that name.
        TalentSkillData skill = GameData.allTalentSkill.dictTalentSkillData.Values.First(skill => skill.talentSkillName == milestone.skillName);
        TooltipManager.Instance.ShowTooltipText([LocalizationUtility.GetLocalization(skill.talentSkillDescription)], imgReward.Object, imgReward.Object.Position, Direction.Top);
    }
}
