namespace Gridhold;

/// <summary>The mail.</summary>
public sealed class MailSystem : Singleton<MailSystem>
{
    public void Init() { }

    public void Open() => TipManager.Instance.OnComingSoon();
}
