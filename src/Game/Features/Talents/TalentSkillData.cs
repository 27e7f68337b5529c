/*
 * Describes the talent skills and loads them into a table with one entry for each type.
 * TalentScrollView looks through that table by name to explain a milestone.
 */
namespace Gridhold;

/// <summary>A bonus earned on the way up the talents.</summary>
public sealed class TalentSkillData
{
    [SpriteRef("icon_")]
    public string talentSkillName = "";

    [TextRef]
    public string talentSkillDisplayName = "";

    [TextRef]
    public string talentSkillDescription = "";

    public TalentSkillType talentSkillType;

    /// <summary>What one of them adds.</summary>
    public float value;
}

/// <summary>
/// Serves as the table's key. Each number is written out, so adding or moving a member doesn't
/// shift the others.
/// </summary>
public enum TalentSkillType
{
    CoinToken = 0,
    AllDamage = 1,
    BiochemicalDamage = 2,
    CryoDamage = 3,
    ElectroDamage = 4,
    PhysicalDamage = 5,
    ThermalDamage = 6,
    EnergyLimit = 7,
    TavernCount = 8,
    BattleStartToken = 9,
}

/// <summary>The data asset "all_talent_skill".</summary>
public sealed class TalentSkillDataCollection
{
    public List<TalentSkillData> listTalentSkillData = [];
}

public sealed class AllTalentSkill
{
    public Dictionary<TalentSkillType, TalentSkillData> dictTalentSkillData = [];

    /// <summary>
    /// Sets the table only when loading is done; until then it is empty and a lookup finds nothing.
    /// </summary>
    public async Task Init() =>
        dictTalentSkillData = await DataCollection.Load<TalentSkillDataCollection, TalentSkillType, TalentSkillData>("all_talent_skill", all => all.listTalentSkillData, row => row.talentSkillType);
}
