namespace Gridhold;

/// <summary>The chip of a tag. A tap explains it.</summary>
public sealed class TagView : Component
{
    [Authored] private readonly Image imgFrame = null!;
    [Authored] private readonly Label textName = null!;

    private TagData? tagData;

    /// <summary>Units and gears of no known kind show no chip.</summary>
    public void Init(string tagName)
    {
        Object.Active = GameData.allTag.dictTagData.TryGetValue(tagName, out tagData);
        if (tagData is null) return;
        textName.Text = LocalizationUtility.GetLocalization(tagData.displayName);
        textName.Color = tagData.color;
        GameAssetsManager.Instance.AssignSpriteUI("ui_" + tagName, imgFrame);
    }

    public void OnClick()
    {
        if (tagData is null) return;
        TooltipManager.Instance.ShowTooltipText([LocalizationUtility.GetLocalization(tagData.contentKey)], Object, Object.Position, Direction.Bottom);
    }
}
