namespace Gridhold;

/// <summary>The arena.</summary>
public sealed class ArenaSystem : Singleton<ArenaSystem>
{
    public void Init() { }

    public void Open() => TipManager.Instance.OnComingSoon();
}
