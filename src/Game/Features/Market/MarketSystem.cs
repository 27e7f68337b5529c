namespace Gridhold;

/// <summary>The daily market.</summary>
public sealed class MarketSystem : Singleton<MarketSystem>
{
    public void Init() { }

    public void Open() => TipManager.Instance.OnComingSoon();
}
