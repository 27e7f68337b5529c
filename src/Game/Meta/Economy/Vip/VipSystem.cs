namespace Gridhold;

/// <summary>The VIP level.</summary>
public sealed class VipSystem : Singleton<VipSystem>
{
    public void Init() { }
}
