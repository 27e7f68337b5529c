/*
 * Provides a singleton whose Init has an empty body and changes nothing.
 */
namespace Gridhold;

/// <summary>The arena.</summary>
public sealed class ArenaSystem : Singleton<ArenaSystem>
{
    public void Init() { }
}
