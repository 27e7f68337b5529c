/*
 * Clears the shared isOnCast flag in BattleData when skill casting closes.
 */
namespace Gridhold;

/// <summary>Aims a skill.</summary>
public sealed class ActiveSkillInputControl : Component
{
    public void OnCloseSkillCast() => BattleData.isOnCast = false;
}
