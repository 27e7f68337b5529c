namespace Gridhold;

/// <summary>Shows a race in the archives.</summary>
public sealed class ArchivesFooterItem : RaceTab
{
    protected override void OnClickItem() => ArchivesSystem.Instance.ChangeIndex(itemIndex);
}
