/*
 * Collects a hero's upgrade totals as plain values, which Unit_Hero raises in HandleUpgrade and
 * reads when it shoots or reloads.
 */
namespace Gridhold;

/// <summary>What upgrades have made of a hero.</summary>
public struct HeroUpgradeArgs
{
    /// <summary>
    /// Multipliers begin at 1, which changes nothing, and a ReloadSpeed of 0.5 fills a reload in 2
    /// seconds.
    /// </summary>
    public static readonly HeroUpgradeArgs defaultArg = new()
    {
        MaxPenetrate = 1,
        MaxBulletCount = 1,
        MaxSpreadCount = 1,
        ReloadSpeed = 0.5f,
        bulletSpeedMultiplier = 1f,
        bulletDamageMultiplier = 1f,
        attackSpeedMultiplier = 1f,
    };

    public int MaxAmmoIncrease;
    public int MaxPenetrate;
    public int MaxBulletCount;
    public int MaxSpreadCount;
    public float ReloadSpeed;
    public float bulletSpeedMultiplier;
    public float bulletDamageMultiplier;
    public float attackSpeedMultiplier;
}
