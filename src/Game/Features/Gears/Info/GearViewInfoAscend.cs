/*
 * Fills one row of the star list with a star count, a lock and a bonus text. Init leaves the bonus
 * alone, so one of the two Set methods has to follow it.
 */
using System.Globalization;

namespace Gridhold;

/// <summary>What a star gives.</summary>
public sealed class GearViewInfoAscend : Component
{
    private const int StarsInRow = 5;

    [Authored] private readonly SceneObject objGap = null!;
    [Authored] private readonly SceneObject objLock = null!;
    [Authored] private readonly Label textStar = null!;
    [Authored] private readonly Label textBonus = null!;
    [Authored] private readonly SceneObject objRedStar = null!;

    public void Init(int star, bool isLock)
    {
        objGap.Active = star % 2 == 0;
        objLock.Active = isLock;
        objRedStar.Active = star > StarsInRow;
        // Stars past five start again in red: 5 shows X 5 without the red star, 7 shows X 2 with
        // it.
        textStar.Text = " X " + (star > StarsInRow ? star - StarsInRow : star).ToString(CultureInfo.InvariantCulture);
    }

    public void SetDamageBonusLocalization(DamageType damageType) => textBonus.Text =
        $"{LocalizationUtility.GetLocalizationMapping("mapping/damage_type/mapping_damage_type_" + damageType.ToString().ToLowerInvariant())} {Bonus("damage_bonus")}";

    public void SetBaseHealthBonusLocalization() => textBonus.Text = Bonus("outpost_health_bonus");

    /// <summary>
    /// The 5% is fixed text and does not depend on the star.
    /// </summary>
    private static string Bonus(string attribute) => LocalizationUtility.GetLocalizationMapping("mapping/attr/mapping_attr_" + attribute) + " + 5%";
}
