/*
 * Answers a request to open it with the localized "generic/coming_soon" tip.
 */
namespace Gridhold;

/// <summary>Summons gears.</summary>
public sealed class TavernSystem : Singleton<TavernSystem>
{
    public void Init() { }

    public void Open() => TipManager.Instance.OnTip(LocalizationUtility.GetLocalization("generic/coming_soon"));
}
