namespace Gridhold;

/// <summary>The search for an opponent.</summary>
public sealed class MatchSystem : Singleton<MatchSystem>
{
    public void Init() { }
}
