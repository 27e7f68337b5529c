namespace Gridhold;

/// <summary>The supply machine.</summary>
public sealed class SupplySystem : Singleton<SupplySystem>
{
    public void Init() { }

    public void Open() => TipManager.Instance.OnComingSoon();
}
