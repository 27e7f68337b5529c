namespace Gridhold;

/// <summary>What one gear has dealt in this run.</summary>
public sealed class DamageStatsArgs
{
    public string damageStatsName = "";
    public float damage;

    /// <summary>Its share of all damage, 0 to 1.</summary>
    public float damagePercent;
}
