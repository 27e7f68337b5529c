/*
 * Works out what each milestone brings, pays it out and fills the preview of the path. TakeReward
 * moves takeRewardLevel on by one milestone, then lets TakeCoins, TakeSkill or TakeRank build the
 * view that goes out with the event. It shares canUpgrade with UpgradeTalent, which refuses to
 * raise a talent while that is false. EnterRank must have filled listMilestoneReward before
 * TakeReward runs.
 */
using System.Globalization;

namespace Gridhold;

/// <summary>The milestones, and the path with all of them.</summary>
public sealed partial class TalentSystem
{
    /// <summary>What the milestone after this talent level brings.</summary>
    public static TalentRewardItemArgs RefreshReward(int takeRewardLevel, int advancedLevel)
    {
        int start = advancedLevel * TalentUtil.RANK_LEVELS;
        // The division picks the step within the rank. With takeRewardLevel 70 at rank 2, start is
        // 60 and 10 / 10 gives 1, so the next milestone is the skill at level 80. Anything below
        // start counts as the first step.
        switch ((takeRewardLevel - start) / TalentUtil.MILESTONE)
        {
            case <= 0:
                return new() { level = start + 10, showReward = true, rewardValue = 3 * MetaFormula.GetTalentCost(advancedLevel) };
            case 1:
                TalentSkillData skill = TalentUtil.GetTalentSkill(advancedLevel);
                return new()
                {
                    level = start + 20,
                    showSkill = true,
                    skillName = skill.talentSkillName,
                    skillDisplayName = LocalizationUtility.GetLocalization(skill.talentSkillDisplayName),
                    skillValue = TalentUtil.GetValueText(skill),
                };
            default:
                return new()
                {
                    level = start + 30,
                    showNextRank = true,
                    rankName = TalentUtil.GetRankName(advancedLevel + 1),
                    rankDisplayName = TalentUtil.GetRankShowName(advancedLevel + 1),
                };
        }
    }

    /// <summary>Takes the next milestone if it is reached: booked and granted before anything of it is shown.</summary>
    public void TakeReward()
    {
        // A call that finds no milestone reached only opens upgrades again.
        canUpgrade = true;
        if (!IsMilestoneReached()) return;
        int rank = userTalent.advancedLevel;
        userTalent.takeRewardLevel += TalentUtil.MILESTONE;
        // takeRewardLevel is already one milestone on, hence the - 1: at rank 2, going from 60 to
        // 70 gives 10 / 10 - 1 = 0, the coins. The entry is read before TakeRank, which replaces
        // the list.
        TalentRewardItemArgs milestone = Rewards.listMilestoneReward[((userTalent.takeRewardLevel - (rank * TalentUtil.RANK_LEVELS)) / TalentUtil.MILESTONE) - 1];
        uiTalentArgs.rewardViewArgs = milestone.showReward ? TakeCoins(milestone) : milestone.showSkill ? TakeSkill(rank) : TakeRank(rank);
        // The levels may already cover a further milestone: with 20 levels and takeRewardLevel now
        // at 10, upgrades stay shut until that one is taken too.
        canUpgrade = !IsMilestoneReached();
        EventManager.TriggerEvent(EventNameTalent.EVENT_TALENT_TAKE_REWARD, uiTalentArgs);
        PowerSystem.Instance.CalculateTalentPower();
        ActionArgs.Raise(ActionType.TalentUpgrade);
    }

    /// <summary>Opens the path with every milestone.</summary>
    public void OpenPreview()
    {
        int rank = userTalent.advancedLevel;
        foreach (UITalentPreviewTierArgs tier in uiTalentPreviewArgs.listTier)
        {
            tier.isCurrent = tier.tierName == TalentUtil.GetRankName(rank);
            // A title between the first and the last counts as reached only with its last rank,
            // not when it becomes current. At twenty ranks to a title, title 2 is current from
            // rank 21 but reached from rank 40.
            tier.isReach = tier.tierName switch
            {
                0 => rank > 0,
                EventNameTalent.TALENT_RANK_COUNT - 1 => rank >= EventNameTalent.TALENT_MAX_ADVANCED_LEVEL,
                _ => tier.tierName <= rank / EventNameTalent.TALENT_RANK_LEVEL,
            };
        }
        foreach (TalentScrollData milestone in uiTalentPreviewArgs.listTalentItem)
        {
            // Each milestone fills over the ten levels before it: the one at 30 stands at (24 - 30
            // + 10) / 10 = 0.4 with 24 levels. The cast keeps the fraction, and the clamp holds
            // far milestones at 0 and passed ones at 1.
            milestone.fillValue = Math.Clamp((Rewards.allLevel - milestone.level + TalentUtil.MILESTONE) / (float)TalentUtil.MILESTONE, 0f, 1f);
        }
        EventManager.TriggerEvent(EventNameTalent.EVENT_TALENT_PREVIEW_REFRESH, uiTalentPreviewArgs);
    }

    private TalentRewardViewArgs TakeCoins(TalentRewardItemArgs milestone)
    {
        // TakeReward goes along as the callback, so a further milestone can follow this one.
        RewardSystem.Instance.OnReward([new RewardArgs { reward = ConstantItem.COIN, num = milestone.rewardValue }], RewardViewType.Overlay, TakeReward);
        return new()
        {
            rewardName = ConstantItem.COIN,
            rewardDetail = milestone.rewardValue.ToString(CultureInfo.InvariantCulture),
            rarity = GameData.allItem.dictItemData[ConstantItem.COIN].rarity,
        };
    }

    private static TalentRewardViewArgs TakeSkill(int rank)
    {
        TalentSkillData skill = TalentUtil.GetTalentSkill(rank);
        // The skill itself needs no booking, since GetEarnedCount finds it from the levels. Only
        // the bonuses read outside of battles have to be worked out again.
        CheckGlobalBonusUpdate(skill.talentSkillType);
        return new()
        {
            isSkill = true,
            rewardName = skill.talentSkillName,
            rewardDisplayName = $"{LocalizationUtility.GetLocalization(skill.talentSkillDisplayName)} {TalentUtil.GetValueText(skill)}",
            rewardDetail = LocalizationUtility.GetLocalization(skill.talentSkillDescription),
        };
    }

    private TalentRewardViewArgs TakeRank(int rank)
    {
        // The old name and the values of both ranks are gathered before the rank rises, because
        // EnterRank overwrites currentRankName. The talent levels stay the same, so each pair
        // differs only by rank.
        var view = new TalentRewardViewArgs
        {
            isUp = true,
            currentName = uiTalentArgs.currentRankName,
            listAttrValue = [.. uiTalentArgs.listTalentItem.Select(item => (GetTotalAddition(item.slotIndex, rank), GetTotalAddition(item.slotIndex, rank + 1)))],
        };
        userTalent.advancedLevel++;
        EnterRank();
        view.nextName = uiTalentArgs.currentRankName;
        return view;
    }

    /// <summary>
    /// Three milestones make a rank, so i / 3 is the rank: i = 4 asks for takeRewardLevel 40 at
    /// rank 1 and gets that rank's skill at level 50. OpenPreview sets the fill values later.
    /// </summary>
    private void InitPreview() => uiTalentPreviewArgs = new()
    {
        listTier = [.. Enumerable.Range(0, EventNameTalent.TALENT_RANK_COUNT).Select(static tier => new UITalentPreviewTierArgs { tierName = tier })],
        listTalentItem =
        [
            .. Enumerable.Range(0, EventNameTalent.TALENT_PREVIRE_ITEM_COUNT).Select(static i => new TalentScrollData
            {
                level = (i + 1) * TalentUtil.MILESTONE,
                rewardItemArgs = RefreshReward(i * TalentUtil.MILESTONE, i / 3),
            }),
        ],
    };
}
