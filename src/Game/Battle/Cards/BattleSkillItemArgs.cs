namespace Gridhold;

/// <summary>One skill as a card shows it.</summary>
public sealed class BattleSkillItemArgs
{
    public string skillName = "";

    /// <summary>The card's place; later cards roll longer.</summary>
    public int index;

    public SkillQuality skillQuality;
    public Rarity rarity;

    /// <summary>How many skills the gear's family has already.</summary>
    public int affectGearCount;

    public int currentStar;
    public int maxStar;
    public bool isRecommend;

    public BattleSkillItemArgs() { }

    public BattleSkillItemArgs(string skillName, int index)
    {
        SkillArgs row = GameData.allSkill[skillName];
        this.skillName = skillName;
        this.index = index;
        skillQuality = row.skillQuality;
        rarity = row.rarity;
        if (!skillName.Contains("basic", StringComparison.Ordinal)
            && BattleData.dictSelectSkill.TryGetValue(GearUtil.GetBaseGearName(row.targetGearName), out List<string>? chosen))
        {
            affectGearCount = chosen.Count;
        }
        BattleUtil.GetSkillStar(skillName, out currentStar, out maxStar);
    }
}
