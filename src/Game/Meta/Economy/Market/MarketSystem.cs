namespace Gridhold;

/// <summary>The daily market.</summary>
public sealed class MarketSystem : Singleton<MarketSystem>
{
    public void Init() { }
}
