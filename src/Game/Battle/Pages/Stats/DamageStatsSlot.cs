/*
 * Shows name, icon, damage and share of one entry in the damage list. UIDamageStats calls Show on
 * each update; Show runs the full Init only when the slot gets another name, and otherwise changes
 * just the number and the bar.
 */
namespace Gridhold;

/// <summary>One gear in the list of damage.</summary>
public sealed class DamageStatsSlot : Component
{
    [Authored] private readonly Image image = null!;
    [Authored] private readonly Label textDamagePercent = null!;
    [Authored] private readonly Label textName = null!;
    [Authored] private readonly SlicedBar fill = null!;

    private string damageStatsName = "";

    public string GetDamageStatsName() => damageStatsName;

    /// <summary>Shows an entry; the place in the list may have gone to another gear.</summary>
    public void Show(DamageStatsArgs args)
    {
        if (args.damageStatsName != damageStatsName) Init(args);
        else SetDamage((int)MathF.Ceiling(args.damage), args.damagePercent);
    }

    public void Init(DamageStatsArgs args)
    {
        damageStatsName = args.damageStatsName;
        // An underscore marks the name of a gear, which has its own name lookup and a "gear_"
        // icon; a name without one is looked up among the generic texts.
        if (damageStatsName.Contains('_', StringComparison.Ordinal))
        {
            textName.Text = GearUtil.GetGearName(damageStatsName, GearUtil.IsBranch(damageStatsName));
            GameAssetsManager.Instance.AssignIcon("gear_" + damageStatsName, image);
        }
        else textName.Text = LocalizationUtility.GetLocalizationMapping("mapping/generic/mapping_generic_" + damageStatsName);
        // Rounded up, so any damage above zero shows at least 1.
        SetDamage((int)MathF.Ceiling(args.damage), args.damagePercent);
    }

    public void SetDamage(int damage, float damagePercent)
    {
        Span<char> text = stackalloc char[16];
        textDamagePercent.SetText(Utility.GetNumFormat(damage, text));
        fill.OnSetFill(damagePercent);
    }

    /// <summary>
    /// One group on the slot's object fades its image, texts and bar together.
    /// </summary>
    public void SetAlpha(float alpha) => Object.GetOrAddComponent<CanvasGroup>().Alpha = alpha;
}
