/*
 * Fills one panel from a UnitArgs, from top to bottom of Init: texts, picture, role mark,
 * weakness, tags, two attribute levels and recommended gears. The panel is reused for unit after
 * unit, so Init sets each mark on or off and empties both containers before cloning into them.
 * ShowWeakness and Show are its helpers for the damage type icon and the attribute labels.
 */
namespace Gridhold;

/// <summary>What the player knows about a unit, and the gears that beat it.</summary>
public sealed class HandbookInfo : Component
{
    [Authored] private readonly Label textName = null!;
    [Authored] private readonly Label textSkill = null!;
    [Authored] private readonly Image typeIcon = null!;
    [Authored] private readonly List<Label> listTextAttr = [];
    [Authored] private readonly Image imgS = null!;
    [Authored] private readonly Image imgM = null!;
    [Authored] private readonly Image imgL = null!;
    [Authored] private readonly Image imgH = null!;
    [Authored] private readonly SceneObject tagContainer = null!;
    [Authored] private readonly TagView tagTemplate = null!;
    [Authored] private readonly Image objCaution = null!;
    [Authored] private readonly SceneObject objWarning = null!;
    [Authored] private readonly SceneObject objDanger = null!;
    [Authored] private readonly SceneObject objHelp = null!;
    [Authored] private readonly SceneObject containerGear = null!;
    [Authored] private readonly GearViewSlot gearTemplate = null!;

    public void Init(UnitArgs unitArgs)
    {
        textName.Text = LocalizationUtility.GetLocalization(unitArgs.displayName);
        textSkill.Text = LocalizationUtility.GetLocalization(unitArgs.unitInfo);
        // There is one image for each of four sizes. Smaller and Small share imgS, and a size not
        // named here falls to imgM.
        Image shown = unitArgs.unitSize switch
        {
            UnitSize.Smaller or UnitSize.Small => imgS,
            UnitSize.Large => imgL,
            UnitSize.Largest => imgH,
            _ => imgM,
        };
        // The other three are switched off, or the picture of the unit shown before would stay
        // beside this one.
        foreach (Image size in (Image[])[imgS, imgM, imgL, imgH]) size.Object.Active = size == shown;
        GameAssetsManager.Instance.AssignIcon(unitArgs.unitName, shown);
        objWarning.Active = unitArgs.unitType == UnitType.PVE_Elite;
        objDanger.Active = unitArgs.unitType == UnitType.PVE_Boss;
        // Reads the two flags just set, so it must come after them. An elite has the warning, a
        // boss the danger mark, and other types the role icon.
        objCaution.Object.Active = !objWarning.Active && !objDanger.Active;
        // For an elite or a boss this picks the melee icon, which stays unseen because objCaution
        // is switched off above.
        GameAssetsManager.Instance.AssignIcon(unitArgs.unitType switch
        {
            UnitType.PVE_Ranged => "unit_role_ranged",
            UnitType.PVE_Tank => "unit_role_tank",
            _ => "unit_role_melee",
        }, objCaution);
        ShowWeakness(unitArgs.unitRace);
        tagContainer.DestroyChildren();
        foreach (string tag in unitArgs.optionalTags) tagTemplate.Clone(tagContainer).Init(tag);
        // The labels are told apart by position, health at 0 and damage at 1, so the list needs at
        // least two.
        Show(listTextAttr[0], unitArgs.healthLevel);
        Show(listTextAttr[1], unitArgs.damageLevel);
        containerGear.DestroyChildren();
        foreach (string gearName in unitArgs.recommendedGearNameList) gearTemplate.Clone(containerGear).Init(gearName);
        // The help block is hidden when no gear is recommended, as its container would be empty.
        objHelp.Active = unitArgs.recommendedGearNameList.Count > 0;
    }

    /// <summary>Each race's tag begins with what hurts it most.</summary>
    private void ShowWeakness(UnitRace unitRace)
    {
        // The weakness is null both when the race has no tag and when its tag lists no resistance,
        // and the icon is then hidden.
        Resistance? weakness = UnitService.RaceTag(unitRace) is { } race ? GameData.allTag.dictTagData[race].resistanceList.FirstOrDefault() : null;
        typeIcon.Object.Active = weakness is not null;
        if (weakness is not null) GameAssetsManager.Instance.AssignIcon(GearLooks.DamageTypeIcon(weakness.damageType), typeIcon);
    }

    private static void Show(Label text, AttributeValueType level)
    {
        // The key is built from the enum's name in lower case, so renaming a value of
        // AttributeValueType also needs a new text key.
        text.Text = LocalizationUtility.GetLocalization("unit/value_" + level.ToString().ToLowerInvariant());
        text.Color = UtilityColor.Instance.GetAttributeValueColor(level);
    }
}
