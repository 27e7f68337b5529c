namespace Gridhold;

/// <summary>The hub of the smaller pages.</summary>
public sealed class TerminalSystem : Singleton<TerminalSystem>
{
    public void Init() { }

    public void Open() => TipManager.Instance.OnTip(LocalizationUtility.GetLocalization("generic/coming_soon"));
}
