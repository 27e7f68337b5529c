namespace Gridhold;

/// <summary>What is known of the races.</summary>
public sealed class ArchivesSystem : Singleton<ArchivesSystem>
{
    public void Init() { }

    public void Open() => TipManager.Instance.OnComingSoon();
}
