namespace Gridhold;

/// <summary>What gathers while the player is away.</summary>
public sealed class AFKSystem : Singleton<AFKSystem>
{
    public void Init() { }

    public void Open() => TipManager.Instance.OnTip(LocalizationUtility.GetLocalization("generic/coming_soon"));

    public void OnApplyBackendTime() { }
}
