/*
 * Writes the damage figures of the sandbox into a label every quarter of a second. OnUpdate keeps
 * the clock and starts it over when BattleData holds other stats than last time, and Tell builds
 * the text from that clock, the ship and both damage lists.
 */
using System.Text;

namespace Gridhold;

/// <summary>What gears, zones and units have dealt since the gear was picked, a second too, and what the ship has taken from whom.</summary>
public sealed class SandboxBattleStats : Component
{
    private const float INTERVAL = 0.25f;
    private const int LINES = 8;

    [Authored] private readonly Label textStats = null!;

    private UIDamageStatsArgs? counted;
    private float seconds;
    private float timer;

    protected override void OnUpdate()
    {
        // Leaves before both clocks advance, so a pause doesn't lower the damage per second.
        if (BattleBehaviourManager.Instance.IsPaused) return;
        UIDamageStatsArgs now = BattleData.damageStatsArgs.Value;
        if (now != counted) (counted, seconds) = (now, 0f);
        // The time begins with the first hit.
        if (now.listDamageStats.Count > 0) seconds += GameTime.Delta;
        timer += GameTime.Delta;
        if (timer < INTERVAL) return;
        timer = 0f;
        textStats.Text = Tell(now);
    }

    private string Tell(UIDamageStatsArgs stats)
    {
        var text = new StringBuilder();
        if (BaseControl.Instance.BaseObject is { } ship) text.Append(FormattableString.Invariant($"Ship {ship.Health:0}/{ship.MaxHealth:0}   enemies {UnitSystem.Instance.GetCurrentEnemyCount()}   {seconds:0} s"));
        // Dealt damage keeps the order of its list; only damage taken is sorted here, highest
        // first.
        foreach (DamageStatsArgs entry in stats.listDamageStats.Take(LINES))
        {
            // The divisor is at least one second, so a first hit doesn't show a huge rate: 50
            // damage after 0.25 s reads 50/s, after 10 s it reads 5/s.
            text.Append(FormattableString.Invariant($"\n{entry.damageStatsName}  {entry.damage:0}  {entry.damage / Math.Max(seconds, 1f):0}/s"));
        }
        foreach ((string enemy, float damage) in BattleData.dictDamageTaken.OrderByDescending(static entry => entry.Value).Take(LINES))
        {
            text.Append(FormattableString.Invariant($"\n< {enemy}  {damage:0}"));
        }
        return text.ToString();
    }
}
