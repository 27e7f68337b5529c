namespace Gridhold;

/// <summary>Cools down and casts the base's own skills.</summary>
public sealed class ActiveSkillCastManager : BattleBehaviour
{
    public bool isFighting;
    public ActiveSkillInputControl? inputControl;

    public void OnFightStart() => isFighting = true;

    public void OnFightEnd() => isFighting = false;
}
