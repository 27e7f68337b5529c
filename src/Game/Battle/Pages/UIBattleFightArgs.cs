/*
 * Carries one flag telling whether the active skill is on.
 */
namespace Gridhold;

public sealed class UIBattleFightArgs : UIBaseArgs
{
    public bool isActiveSkillOn;
}
