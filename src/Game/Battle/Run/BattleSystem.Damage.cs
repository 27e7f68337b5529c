namespace Gridhold;

/// <summary>The damage panel: what each gear has dealt, the strongest first.</summary>
public sealed partial class BattleSystem
{
    private const double DAMAGE_LOOK_SECONDS = 0.25;

    /// <summary>A gear and its branches share an entry.</summary>
    private readonly Dictionary<string, string> damageEntryNames = [];
    private bool isDamagePanelOld;
    private double nextDamageLook;

    public void AddDamage(string damageStatsName, float damage)
    {
        if ((Phase == BattlePhase.None && !BattleData.IsSandbox) || damage <= 0f || string.IsNullOrEmpty(damageStatsName)) return;
        if (!damageEntryNames.TryGetValue(damageStatsName, out string? entryName))
        {
            // Branches, zones and units are compared in the sandbox, each for itself.
            entryName = BattleData.IsSandbox ? damageStatsName
                : !BattleData.CheckGearInBattle(damageStatsName) ? ""
                : damageStatsName.Contains('_', StringComparison.Ordinal) ? GearUtil.GetBaseGearName(damageStatsName) + "_1"
                : damageStatsName;
            damageEntryNames[damageStatsName] = entryName;
        }
        if (entryName == "") return;
        BattleData.totalDamage += damage;
        List<DamageStatsArgs> entries = BattleData.damageStatsArgs.Value.listDamageStats;
        int at = 0;
        while (at < entries.Count && entries[at].damageStatsName != entryName) at++;
        if (at == entries.Count) entries.Add(new DamageStatsArgs { damageStatsName = entryName });
        DamageStatsArgs entry = entries[at];
        entry.damage += damage;
        for (; at > 0 && entries[at - 1].damage < entry.damage; at--) entries[at] = entries[at - 1];
        entries[at] = entry;
        foreach (DamageStatsArgs each in entries) each.damagePercent = MathF.Min(each.damage / BattleData.totalDamage, 1f);
        isDamagePanelOld = true;
    }

    /// <summary>Nobody reads numbers that change with every one of hundreds of hits.</summary>
    private void ShowDamage()
    {
        if (!isDamagePanelOld || GameTime.RealNow < nextDamageLook) return;
        isDamagePanelOld = false;
        nextDamageLook = GameTime.RealNow + DAMAGE_LOOK_SECONDS;
        BattleData.damageStatsArgs.NotifyObservers();
    }
}
