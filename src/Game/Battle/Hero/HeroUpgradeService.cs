/*
 * Holds the tables for drawing upgrades: an index gives a type, a type gives its shown name, and a
 * drawn value gives a level. The level bounds are strict, so 0.85 itself still gives level 2 and
 * 0.5 gives level 1.
 */
namespace Gridhold;

/// <summary>What upgrades are drawn from.</summary>
public static class HeroUpgradeService
{
    /// <summary>
    /// Must match the number of HeroUpgradeType members, so that indexes 0 to 5 are all found in
    /// IndexToUpgradeType.
    /// </summary>
    public const int UPGRADE_TYPE_COUNT = 6;

    public static readonly IReadOnlyDictionary<int, HeroUpgradeType> IndexToUpgradeType =
        Enum.GetValues<HeroUpgradeType>().ToDictionary(type => (int)type);

    public static readonly IReadOnlyDictionary<HeroUpgradeType, string> UpgradeTypeToDisplayName =
        new Dictionary<HeroUpgradeType, string>
        {
            [HeroUpgradeType.Damage] = "Damage",
            [HeroUpgradeType.BulletSpeed] = "Bullet Speed",
            [HeroUpgradeType.AttackSpeed] = " Attack Speed",
            [HeroUpgradeType.SpreadCount] = "Spread Count",
            [HeroUpgradeType.ReloadSpeed] = "Reload Speed",
            [HeroUpgradeType.MaxAmmo] = "Max Ammo",
        };

    /// <summary>The level that a draw from 0 to 1 gives.</summary>
    public static int GetUpgradeLevel(float value) => value switch
    {
        > 0.85f => 3,
        > 0.5f => 2,
        _ => 1,
    };
}
