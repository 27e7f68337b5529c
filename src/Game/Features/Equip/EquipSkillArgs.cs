namespace Gridhold;

public sealed class EquipSkillArgs
{
    public string equipSkillName = "";
}
