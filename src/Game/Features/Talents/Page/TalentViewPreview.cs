using System.Collections;

namespace Gridhold;

/// <summary>The path through all ranks: the titles on the left, every milestone on the right, the way leading up.</summary>
public sealed class TalentViewPreview : Component
{
    [Authored] private readonly TalentScrollControl scrolControl = null!;
    [Authored] private readonly SceneObject contentTier = null!;
    [Authored] private readonly TalentViewPreviewSlotTier objTier = null!;
    [Authored] private readonly ScrollView scroll = null!;

    public void Refresh(UITalentPreviewArgs args)
    {
        contentTier.DestroyChildren();
        SceneObject? current = null;
        foreach (UITalentPreviewTierArgs tier in args.listTier)
        {
            TalentViewPreviewSlotTier row = objTier.Clone(contentTier);
            row.Init(tier);
            row.Object.SiblingIndex = 0;
            if (tier.isCurrent) current = row.Object;
        }
        StartRoutine(ShowCurrent(current));
        scrolControl.Init(args.listTalentItem);
    }

    /// <summary>The column has its full height a frame later.</summary>
    private IEnumerator ShowCurrent(SceneObject? current)
    {
        yield return null;
        scroll.VerticalPosition = 0f;
        if (current is not null) scroll.Reveal(current);
    }

    private void OnClose() => Object.Active = false;
}
