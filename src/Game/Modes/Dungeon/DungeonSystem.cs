/*
 * Provides a singleton whose Init has an empty body and changes nothing.
 */
namespace Gridhold;

/// <summary>The dungeons.</summary>
public sealed class DungeonSystem : Singleton<DungeonSystem>
{
    public void Init() { }
}
