namespace Gridhold;

/// <summary>Runs a battle from its first wave to its end.</summary>
public sealed class BattleSystem : Singleton<BattleSystem>
{
    public BattleLaunchManager launchManager = null!;

    public void AddDamage(string damageStatsName, float damage) { }
}
