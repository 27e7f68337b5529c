namespace Gridhold;

/// <summary>The events.</summary>
public sealed class ActivitySystem : Singleton<ActivitySystem>
{
    public void Init() { }
}
