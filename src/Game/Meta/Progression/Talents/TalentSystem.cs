/*
 * Completes Init at once and answers Open with the localized "generic/coming_soon" tip.
 */
namespace Gridhold;

/// <summary>The talents.</summary>
public sealed class TalentSystem : Singleton<TalentSystem>
{
    public Task Init() => Task.CompletedTask;

    public void Open() => TipManager.Instance.OnTip(LocalizationUtility.GetLocalization("generic/coming_soon"));
}
