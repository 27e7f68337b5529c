namespace Gridhold;

/// <summary>A chest's wheel: its skills, and the places that win.</summary>
public sealed class PopupBattleChestboxRewardArgs : PopupArgs
{
    public const int SKILLSLOT_AMOUNT = 12;

    public SkillArgs[] skillArgs = [];
    public List<int> indexs = [];
}
