/*
 * Pairs an upgrade's type with its level and shown name; Unit_Hero.HandleUpgrade picks the stat to
 * raise by the type.
 */
namespace Gridhold;

/// <summary>One upgrade drawn for the hero.</summary>
public struct HeroUpgradeData
{
    public string displayName;
    public int upgradeLevel;
    public HeroUpgradeType heroUpgradeType;
}

public enum HeroUpgradeType
{
    Damage,
    BulletSpeed,
    AttackSpeed,
    SpreadCount,
    ReloadSpeed,
    MaxAmmo,
}
