/*
 * Shows the feature that FeatureLock finds as the next to open, and hides the whole object when
 * there is none. Refresh stores that feature, and OnClick describes it in a tooltip.
 */
namespace Gridhold;

/// <summary>What opens next, and at which level. A tap tells what it is good for.</summary>
public sealed class LobbyViewNext : Component
{
    [Authored] private readonly Image imgNext = null!;
    [Authored] private readonly Label textNext = null!;
    [Authored] private readonly Label textNextLevel = null!;

    private FeatureData? next;

    public void Refresh()
    {
        next = FeatureLock.FindNext();
        Object.Active = next is not null;
        if (next is null) return;
        GameAssetsManager.Instance.AssignSpriteUI(next.iconName, imgNext);
        textNext.Text = LocalizationUtility.GetLocalization(next.displayName);
        // Takes the last of the feature's lines, so there has to be at least one.
        textNextLevel.Text = FeatureLock.GetLines(next.featureType)[^1];
    }

    /// <summary>
    /// Relies on Refresh having hidden the object whenever next is null.
    /// </summary>
    private void OnClick() => TooltipManager.Instance.ShowTooltipText(FeatureLock.Describe(next!.featureType), Object, Object.Position, Direction.Top);
}
