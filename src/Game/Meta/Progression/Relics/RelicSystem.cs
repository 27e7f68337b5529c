/*
 * Answers a request to open it with the localized "generic/coming_soon" tip.
 */
namespace Gridhold;

/// <summary>The relics.</summary>
public sealed class RelicSystem : Singleton<RelicSystem>
{
    public void Init() { }

    public void Open() => TipManager.Instance.OnTip(LocalizationUtility.GetLocalization("generic/coming_soon"));
}
