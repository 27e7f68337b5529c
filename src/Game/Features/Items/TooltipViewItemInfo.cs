namespace Gridhold;

/// <summary>Where an item comes from, with a button that leads there.</summary>
public sealed class TooltipViewItemInfo : TooltipView
{
    [Authored] private readonly Label textItemSource = null!;

    private string itemName = "";

    private bool IsShard => itemName.Contains("shard", StringComparison.Ordinal);

    public void OnJump()
    {
        if (IsShard && !Jump(FeatureType.Tavern, () => TavernSystem.Instance.Open())) return;
        if (itemName == ConstantItem.TOKEN_STAR && !Jump(FeatureType.Dungeon, () => DungeonSystem.Instance.Open(1))) return;
        TooltipManager.Instance.CloseTooltip();
        PopupManager.Instance.CloseByName("popup_gear_info");
    }

    protected override (int Width, int Height) Fill(TooltipContentArgs contentArgs)
    {
        itemName = contentArgs.itemName;
        string source = IsShard ? "page/gear/page_gear_obtain" : GameData.allItem.dictItemData[itemName].textSource;
        textItemSource.Text = LocalizationUtility.GetLocalization(source);
        return ((int)Object.Rect!.Width, (int)Object.Rect.Height);
    }

    private static bool Jump(FeatureType feature, Action open)
    {
        bool isUnlocked = GlobalFeatureData.CheckIsUnlock(feature);
        if (isUnlocked) open();
        else TipManager.Instance.OnTip(LocalizationUtility.GetLocalization("generic/locked"));
        return isUnlocked;
    }
}
