namespace Gridhold;

/// <summary>The map of a chapter's levels.</summary>
public sealed class SectorSystem : Singleton<SectorSystem>
{
    public void Init() { }
}
