/*
 * Hands a run's damage entries, one per gear, to the UI.
 */
namespace Gridhold;

public sealed class UIDamageStatsArgs : UIBaseArgs
{
    public List<DamageStatsArgs> listDamageStats = [];
}
