namespace Gridhold;

/// <summary>The simulated players.</summary>
public sealed class AgentSystem : Singleton<AgentSystem>
{
    public void Init() { }
}
