namespace Gridhold;

/// <summary>Skills that an ad brings, all of them.</summary>
public sealed class PopupBattleADSkillArgs : PopupArgs
{
    public List<string> listSkillName = [];
}
