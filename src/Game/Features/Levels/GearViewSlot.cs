/*
 * Draws a gear with its name, frame, shape and lock, and marks it when it is equipped. Init does
 * everything once; Refresh renews only the equipped mark, so it can follow a change of equipment
 * without a redraw.
 */
namespace Gridhold;

/// <summary>A gear that helps against the enemies of a level.</summary>
public sealed class GearViewSlot : Component
{
    [Authored] private readonly Image imgFrame = null!;
    [Authored] private readonly Image iconGear = null!;
    [Authored] private readonly Image imgShape = null!;
    [Authored] private readonly Label textGearName = null!;
    [Authored] private readonly SceneObject objLock = null!;
    [Authored] private readonly SceneObject objIsEquiped = null!;

    private string gearName = "";

    public void Init(string gearName)
    {
        this.gearName = gearName;
        // The name must be listed under GearType.Gear.
        GearArgs gear = GameData.AllGear[GearType.Gear][gearName];
        textGearName.Text = GearUtil.GetGearName(gearName, false);
        GameAssetsManager.Instance.AssignSpriteUI(Utility.GetGearRarityFrameName(gear.rarity), imgFrame);
        GameAssetsManager.Instance.AssignIcon($"gear_{gearName}_1", iconGear);
        GameAssetsManager.Instance.AssignIcon(GearLooks.ShapeIcon(gear.shape), imgShape);
        // Read only here, so a gear unlocked later keeps its lock until the next Init.
        objLock.Active = !GearSystem.userGear.IsGearUnlocked(gearName);
        Refresh();
    }

    /// <summary>
    /// Goes by the name that Init stored, so Init has to come first.
    /// </summary>
    public void Refresh() => objIsEquiped.Active = GearSystem.userGear.listEquipGear.Contains(gearName);
}
