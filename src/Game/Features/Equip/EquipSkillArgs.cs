namespace Gridhold;

/// <summary>A skill of a piece of equipment.</summary>
public sealed class EquipSkillArgs
{
    public string equipSkillName = "";
    public string displayName = "";

    /// <summary>The item has the skill from this rarity on.</summary>
    public Rarity rarity;

    public string hitTriggerName = "";
    public string hitZoneName = "";
    public string hitStatusName = "";
    public string hitRelaunchName = "";
    public string hitAuraName = "";
    public string summonModifierName = "";
}
