namespace Gridhold;

/// <summary>Gears unlocked with ads.</summary>
public sealed class AdGearSystem : Singleton<AdGearSystem>
{
    public void Init() { }

    public void Open() => TipManager.Instance.OnComingSoon();
}
