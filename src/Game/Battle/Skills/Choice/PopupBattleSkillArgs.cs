namespace Gridhold;

public sealed class PopupBattleSkillArgs : PopupArgs
{
    /// <summary>The offers, from left to right.</summary>
    public List<string> listSkillName = [];
}
