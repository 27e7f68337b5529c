namespace Gridhold;

/// <summary>Opens features as the player advances.</summary>
public sealed class FeatureSystem : Singleton<FeatureSystem>
{
    public void Init() { }
}
