namespace Gridhold;

/// <summary>Shows a race in the handbook.</summary>
public sealed class HandbookFooterItem : RaceTab
{
    protected override void OnClickItem() => HandbookSystem.Instance.ChangeIndex(itemIndex);
}
