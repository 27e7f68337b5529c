/*
 * Holds the limit of skill slots, 3 unless changed; Init does nothing.
 */
namespace Gridhold;

public sealed class ActiveSkillSystem : Singleton<ActiveSkillSystem>
{
    public static int SkillSlotLimit = 3;

    public void Init() { }
}
