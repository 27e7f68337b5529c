/*
 * Provides a singleton whose Init has an empty body and changes nothing.
 */
namespace Gridhold;

/// <summary>The wormhole.</summary>
public sealed class WormholeSystem : Singleton<WormholeSystem>
{
    public void Init() { }
}
