namespace Gridhold;

/// <summary>The relics.</summary>
public sealed class RelicSystem : Singleton<RelicSystem>
{
    public void Init() { }
}
