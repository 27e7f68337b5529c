/*
 * Shows one owned gear in the edit popup and sends a click on it to GearSystem. It keeps the very
 * object from the edit list, whose isEquiped GearSystem changes, while the popup calls the two
 * setters to bring the marks in line. Init must come before any click.
 */
namespace Gridhold;

/// <summary>A gear that can go into the team.</summary>
public sealed class GearViewEditSlot : Component
{
    [Authored] private readonly Image imgFrame = null!;
    [Authored] private readonly Image imgIcon = null!;
    [Authored] private readonly Image imgShape = null!;
    [Authored] private readonly Image imgDmgType = null!;
    [Authored] private readonly SceneObject objIsEquiped = null!;
    [Authored] private readonly SceneObject objIsWaiting = null!;
    [Authored] private readonly Label textLevel = null!;

    private UIGearEditItemArgs data = null!;

    public void Init(UIGearEditItemArgs data)
    {
        this.data = data;
        GameAssetsManager.Instance.AssignSpriteUI(Utility.GetGearRarityFrameName(data.rarity), imgFrame);
        GameAssetsManager.Instance.AssignIcon($"gear_{data.gearName}_1", imgIcon);
        imgIcon.Object.LocalScale = GearUtil.GetGearIconLocalScale(data.shape);
        GearLooks.AssignMarks(GameData.AllGear[GearType.Gear][data.gearName], imgShape, imgDmgType);
        textLevel.Text = LocalizationUtility.GetDynamicLevelText(data.level);
        // The waiting mark isn't touched here; it changes only through SetIsWaiting.
        SetIsEquiped(data.isEquiped);
    }

    public void SetIsEquiped(bool isEquiped) => objIsEquiped.Active = isEquiped;

    /// <summary>Marks the gear that waits for a place.</summary>
    public void SetIsWaiting(bool isWaiting) => objIsWaiting.Active = isWaiting;

    /// <summary>
    /// Returns the same object that GearSystem may hold as waitingGear, so the popup can find the
    /// waiting card by comparing.
    /// </summary>
    public UIGearEditItemArgs GetData() => data;

    /// <summary>
    /// Reads the flag at the time of the click, so one button both puts the gear in and takes it
    /// out.
    /// </summary>
    private void OnClick() => GearSystem.Instance.ChangeEditBySlotIndex(data.slotIndex, data.gearName, data.isEquiped);
}
