/*
 * Fills one row of the rank column with icon, title and state; TalentViewPreview clones a row for
 * each tier and calls Init on it.
 */
namespace Gridhold;

/// <summary>A rank title beside the path.</summary>
public sealed class TalentViewPreviewSlotTier : Component
{
    [Authored] private readonly Image imgTier = null!;
    [Authored] private readonly Label textTierName = null!;
    [Authored] private readonly Label textTierNameFlat = null!;
    [Authored] private readonly SceneObject objLock = null!;
    [Authored] private readonly SceneObject objCurrent = null!;
    [Authored] private readonly SceneObject objUnlock = null!;

    public void Init(UITalentPreviewTierArgs tier)
    {
        GameAssetsManager.Instance.AssignIcon(TalentUtil.GetRankIcon(tier.tierName), imgTier);
        textTierName.Text = textTierNameFlat.Text = TalentUtil.GetTitle(tier.tierName);
        objCurrent.Active = textTierName.Object.Active = tier.isCurrent;
        textTierNameFlat.Object.Active = !tier.isCurrent;
        // One of the three marks is on: objCurrent for the current tier whatever isReach says,
        // objUnlock for another tier that is reached, objLock for one that isn't.
        objUnlock.Active = !tier.isCurrent && tier.isReach;
        objLock.Active = !tier.isCurrent && !tier.isReach;
    }
}
