/*
 * Draws one pawn of the roster from its UIPawnSlotArgs and passes clicks on to PawnSystem. Level 0
 * stands for a pawn not yet unlocked, and shards decide both on unlocking and on the next star.
 */
namespace Gridhold;

/// <summary>A pawn of the roster: its stars, or how many of its shards are there.</summary>
public sealed class PawnSlot : Component
{
    [Authored] private readonly SceneObject objLock = null!;
    [Authored] private readonly SceneObject objInfo = null!;
    [Authored] private readonly SceneObject objImgLevel = null!;
    [Authored] private readonly SceneObject objImgStar = null!;
    [Authored] private readonly SceneObject objImgLock = null!;
    [Authored] private readonly SceneObject objUnlock = null!;
    [Authored] private readonly Image imgBg = null!;
    [Authored] private readonly Image imgIcon = null!;
    [Authored] private readonly Label textLevel = null!;
    [Authored] private readonly Label textFillBar = null!;
    [Authored] private readonly SlicedBar imgFill = null!;
    [Authored] private readonly PawnStarComponent petStar = null!;

    /// <summary>
    /// OnClickSlot reads this as an index into the roster, so after a sort the card needs a
    /// Refresh, or its click would reach another pawn.
    /// </summary>
    private int slotIndex;

    public void Refresh(int index, UIPawnSlotArgs pawn)
    {
        slotIndex = index;
        UIPawnLevelArgs level = pawn.levelArgs;
        UIPawnStarArgs star = pawn.starArgs;
        GameAssetsManager.Instance.AssignSpriteUI(Utility.GetGearRarityFrameName(pawn.pawnData.rarity), imgBg);
        GameAssetsManager.Instance.AssignIcon(pawn.pawnData.pawnName, imgIcon);
        textLevel.Text = $"Lv.{level.level}";
        bool isHere = level.level > 0;
        bool hasShards = star.currentCount >= star.needCount;
        objLock.Active = !isHere;
        objInfo.Active = isHere;
        petStar.SetStar(star.star);
        // At the highest star no hint appears, however many shards are left.
        objImgStar.Active = isHere && hasShards && star.star < EventNamePawn.MAX_STAR;
        // The star hint goes first: the level hint shows only without it, and only if the tokens
        // cover the next level.
        objImgLevel.Active = isHere && !objImgStar.Active && level.canUpgrade && ItemSystem.Instance.GetItemNum(ConstantItem.TOKEN_PET) >= level.needCount;
        // More shards than needed fill the bar just to 1, as 12 of 10 do. A need of 0 counts as
        // full, which also avoids dividing by zero.
        imgFill.OnSetFill(star.needCount > 0 ? Math.Min((float)star.currentCount / star.needCount, 1f) : 1f);
        textFillBar.Text = $"{star.currentCount}/{star.needCount}";
        objUnlock.Active = hasShards;
        objImgLock.Active = !hasShards;
    }

    private void OnClick() => PawnSystem.Instance.OnClickSlot(slotIndex);
}
