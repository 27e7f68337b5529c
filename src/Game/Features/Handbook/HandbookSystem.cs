namespace Gridhold;

/// <summary>The handbook of units.</summary>
public sealed class HandbookSystem : Singleton<HandbookSystem>
{
    public void Init() { }

    public void Open() => TipManager.Instance.OnComingSoon();
}
