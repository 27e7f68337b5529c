namespace Gridhold;

/// <summary>Offers that the player's deeds set off.</summary>
public sealed class PromoSystem : Singleton<PromoSystem>
{
    public void Init() { }
}
