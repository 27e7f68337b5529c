using System.Globalization;

namespace Gridhold;

/// <summary>A milestone: coins, a talent skill, or the next rank.</summary>
public sealed class TalentRewardItemArgs
{
    /// <summary>The talent level at which it is reached.</summary>
    public int level;

    public bool showReward;
    public int rewardValue;
    public bool showSkill;
    public string skillName = "";
    public string skillDisplayName = "";

    /// <summary>What the skill adds, as the player reads it.</summary>
    public string skillValue = "";

    public bool showNextRank;
    public int rankName;
    public string rankDisplayName = "";

    public string IconName => showReward ? ConstantItem.COIN : showSkill ? skillName : TalentUtil.GetRankIcon(rankName);

    /// <summary>What it brings, in few words.</summary>
    public string Text => showReward ? rewardValue.ToString(CultureInfo.InvariantCulture) : showSkill ? $"{skillDisplayName} {skillValue}" : rankDisplayName;
}
