namespace Gridhold;

/// <summary>The funds.</summary>
public sealed class FundSystem : Singleton<FundSystem>
{
    public void Init() { }

    public void Open() => TipManager.Instance.OnComingSoon();
}
