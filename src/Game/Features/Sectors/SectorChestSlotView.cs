/*
 * Draws one chest as out of reach, ready to claim or claimed, as SectorSystem answers during Init.
 * A click acts on the answers kept from then, so the slot must get Init again whenever progress
 * changes; UISector does this on each refresh.
 */
namespace Gridhold;

/// <summary>The chest of a level. Reached ones pay, the others show what they hold.</summary>
public sealed class SectorChestSlotView : Component
{
    [Authored] private readonly Label textLevel = null!;
    [Authored] private readonly SceneObject objDotOn1 = null!;
    [Authored] private readonly SceneObject objDotOn2 = null!;
    [Authored] private readonly SceneObject objPin = null!;
    [Authored] private readonly SceneObject objUnOpen = null!;
    [Authored] private readonly SceneObject objClaimed = null!;

    private bool isReached;
    private bool isClaimed;
    private int chapterID;
    private int levelID;

    public void Init(int chapterID, int levelID)
    {
        (this.chapterID, this.levelID) = (chapterID, levelID);
        isReached = SectorSystem.Instance.IsChestReached(chapterID, levelID);
        isClaimed = SectorSystem.Instance.IsChestClaimed(chapterID, levelID);
        textLevel.Text = $"{chapterID}-{levelID}";
        objDotOn1.Active = objDotOn2.Active = isReached;
        // With the player at 2-4 and two chests of chapter 2 taken, only the slot of 2-3 gets the
        // pin.
        objPin.Active = isReached && !isClaimed;
        objUnOpen.Active = !isClaimed;
        objClaimed.Active = isClaimed;
    }

    private void OnClick()
    {
        if (isClaimed) return;
        // This pays earlier unclaimed chests too. OnClaimChest then triggers the refresh that runs
        // Init here again, which sets isClaimed.
        if (isReached) SectorSystem.Instance.OnClaimChest(chapterID, levelID, null);
        else TooltipManager.Instance.ShowTooltipItemReward(SectorSystem.Instance.GetSectorChestReward(chapterID, levelID), objUnOpen, objUnOpen.Position, Direction.Top);
    }
}
