/*
 * Fills the tooltip with the item's source and shows either the button or its counterpart,
 * depending on whether the source is there. The name kept by Fill is what OnJump follows.
 */
namespace Gridhold;

/// <summary>Where an item comes from, with a button that leads there.</summary>
public sealed class TooltipViewItemInfo : TooltipView
{
    [Authored] private readonly Label textItemSource = null!;
    [Authored] private readonly SceneObject objGo = null!;
    [Authored] private readonly SceneObject objComing = null!;

    private string itemName = "";

    public void OnJump()
    {
        // Tooltip and gear popup close only after the jump succeeded; otherwise both stay.
        if (!ItemSource.TryGo(itemName)) return;
        TooltipManager.Instance.CloseTooltip();
        PopupManager.Instance.CloseByName("popup_gear_info");
    }

    protected override (int Width, int Height) Fill(TooltipContentArgs contentArgs)
    {
        itemName = contentArgs.itemName;
        textItemSource.Text = ItemSource.GetText(itemName);
        objGo.Active = ItemSource.IsThere(itemName);
        objComing.Active = !objGo.Active;
        // Measures its own rectangle and cuts fractions off: 300.7 becomes 300.
        return ((int)Object.Rect!.Width, (int)Object.Rect.Height);
    }
}
