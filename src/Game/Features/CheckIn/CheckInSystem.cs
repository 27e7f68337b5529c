namespace Gridhold;

/// <summary>The daily check-in.</summary>
public sealed class CheckInSystem : Singleton<CheckInSystem>
{
    public void Init() { }

    public void Open() => TipManager.Instance.OnComingSoon();
}
