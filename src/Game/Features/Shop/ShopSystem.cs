namespace Gridhold;

/// <summary>The shop.</summary>
public sealed class ShopSystem : Singleton<ShopSystem>
{
    public void Init() { }

    public void Open() => TipManager.Instance.OnComingSoon();
}
