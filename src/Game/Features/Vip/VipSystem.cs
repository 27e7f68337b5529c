namespace Gridhold;

/// <summary>The VIP level.</summary>
public sealed class VipSystem : Singleton<VipSystem>
{
    public void Init() { }

    /// <summary>The next rare gear comes easily.</summary>
    public bool IsLuckyStatus() => false;

    public void ChangeLuckyStatus() { }
}
