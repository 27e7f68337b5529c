/*
 * Draws one enemy from the UnitArgs found under its name. Init picks the frame and icon size
 * through two static helpers, fills in icon and text, and sets the tags. It also stores the name,
 * which OnClick uses to look the unit up again for the bio popup, so Init has to run before a tap.
 */
namespace Gridhold;

/// <summary>An enemy of a level.</summary>
public sealed class UnitViewSlot : Component
{
    [Authored] private readonly Image imgFrame = null!;
    [Authored] private readonly Image iconUnit = null!;
    [Authored] private readonly Label textName = null!;
    [Authored] private readonly SceneObject tagMelee = null!;
    [Authored] private readonly SceneObject tagRanged = null!;
    [Authored] private readonly SceneObject tagTank = null!;
    [Authored] private readonly SceneObject tagElite = null!;
    [Authored] private readonly SceneObject tagBoss = null!;

    private string unitName = "";

    public void Init(string unitName)
    {
        this.unitName = unitName;
        UnitArgs unit = GameData.AllUnit[unitName];
        GameAssetsManager.Instance.AssignSpriteUI(GetFrameName(unit.unitType), imgFrame);
        GameAssetsManager.Instance.AssignIcon(unitName, iconUnit);
        // The single value fills both axes: UnitSize.Large gives an icon of 160 by 160.
        iconUnit.Object.Rect!.Size = new Vector2(GetUnitIconSize(unit.unitSize));
        textName.Text = LocalizationUtility.GetLocalization(unit.displayName);
        SetTag(unit.unitType);
    }

    /// <summary>
    /// Boss and elite have frames of their own. The other types share one, so PVE_Tank gives
    /// "ui_shared_dynamic_slot_enemy_common".
    /// </summary>
    public static string GetFrameName(UnitType unitType) => "ui_shared_dynamic_slot_enemy_" + unitType switch
    {
        UnitType.PVE_Boss => "boss",
        UnitType.PVE_Elite => "elite",
        _ => "common",
    };

    public static float GetUnitIconSize(UnitSize unitSize) => unitSize switch
    {
        UnitSize.Largest => 200f,
        UnitSize.Large => 160f,
        _ => 120f,
    };

    /// <summary>
    /// Sets each tag on or off, so a second call leaves nothing behind from the first. At most one
    /// is lit, and a type outside these five lights none.
    /// </summary>
    public void SetTag(UnitType unitType)
    {
        tagMelee.Active = unitType == UnitType.PVE_Melee;
        tagRanged.Active = unitType == UnitType.PVE_Ranged;
        tagTank.Active = unitType == UnitType.PVE_Tank;
        tagElite.Active = unitType == UnitType.PVE_Elite;
        tagBoss.Active = unitType == UnitType.PVE_Boss;
    }

    private void OnClick() =>
        PopupManager.Instance.OnPopup(new PopupBattleBioInfoArgs { target = "popup_battle_bio_info", unitArgs = GameData.AllUnit[unitName] });
}
