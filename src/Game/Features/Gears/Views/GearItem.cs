/*
 * Draws one gear of the collection, either as owned, with level and upgrade bar, or as locked,
 * with unlock bar. Init decides between the two and fills only the bar that is visible;
 * RefreshLevel can later renew level and bar alone. A click passes the stored arguments to
 * GearSystem, unless the card was drawn while a gear is being equipped.
 */
using System.Globalization;

namespace Gridhold;

/// <summary>The card of a gear in the collection.</summary>
public sealed class GearItem : Component
{
    [Authored] private readonly Image imgFrame = null!;
    [Authored] private readonly Image imgIcon = null!;
    [Authored] private readonly Image imgShape = null!;
    [Authored] private readonly Image imgDmgType = null!;
    [Authored] private readonly Label txtLevel = null!;
    [Authored] private readonly Label textName = null!;
    [Authored] private readonly Label textBar = null!;
    [Authored] private readonly Label textUnlock = null!;
    [Authored] private readonly SlicedBar imgFillFull = null!;
    [Authored] private readonly SlicedBar imgFillUnlock = null!;
    [Authored] private readonly SceneObject objLock = null!;
    [Authored] private readonly SceneObject objBar = null!;
    [Authored] private readonly SceneObject objEquiped = null!;
    [Authored] private readonly SceneObject objUnlockable = null!;
    [Authored] private readonly SceneObject objPin = null!;

    private UIGearItemArgs gearSlotArgs = null!;
    private bool isEquiping;

    public void Init(UIGearItemArgs gearArgs, bool isEquiping)
    {
        (gearSlotArgs, this.isEquiping) = (gearArgs, isEquiping);
        GearArgs gear = gearArgs.gear;
        GearItemLevelData data = gearArgs.levelData;
        GameAssetsManager.Instance.AssignSpriteUI(Utility.GetGearRarityFrameName(gear.rarity), imgFrame);
        // The icon depends on the level, and RefreshLevel doesn't renew it. Where the look changes
        // with a level, Init has to run again.
        GameAssetsManager.Instance.AssignIcon(GearLooks.IconByLevel(gear.gearName, data.level), imgIcon);
        imgIcon.Object.LocalScale = GearUtil.GetGearIconLocalScale(gear.shape);
        GearLooks.AssignMarks(gear, imgShape, imgDmgType);
        textName.Text = GearUtil.GetGearName(gear.gearName, false);
        objLock.Active = !gearArgs.IsOwned;
        objBar.Active = gearArgs.IsOwned;
        objEquiped.Active = gearArgs.IsOwned && gearArgs.isEquiped;
        // Only a locked gear can show this, once its count has reached the need.
        objUnlockable.Active = !gearArgs.IsOwned && data.count >= data.needCount;
        if (gearArgs.IsOwned) RefreshLevel(data.level, data.count, data.needCount);
        else Fill(textUnlock, imgFillUnlock, data.count, data.needCount);
        objPin.Active = GearSystem.Instance.OnCheckGearPin(gear.gearName);
    }

    /// <summary>
    /// Meant for an owned gear: it writes to the upgrade bar, which Init hides on a locked card.
    /// </summary>
    public void RefreshLevel(int level, int count, int needCount)
    {
        txtLevel.Text = LocalizationUtility.GetDynamicLevelText(level);
        Fill(textBar, imgFillFull, count, needCount);
    }

    private static void Fill(Label text, SlicedBar bar, int count, int needCount)
    {
        text.Text = string.Create(CultureInfo.InvariantCulture, $"{count}/{needCount}");
        // The cast avoids integer division, which would leave the bar empty until the need is met.
        // With 15 of 10 the text shows 15/10, while the bar stops at full.
        bar.OnSetFill(Math.Clamp((float)count / needCount, 0f, 1f));
    }

    private void OnClick()
    {
        // Ignored while equipping, when the click that matters is the one on a team slot.
        if (!isEquiping) GearSystem.Instance.OnClickGear(gearSlotArgs);
    }
}
