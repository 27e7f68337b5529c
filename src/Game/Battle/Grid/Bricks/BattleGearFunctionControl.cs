namespace Gridhold;

/// <summary>What support gears do at the start of each wave.</summary>
public sealed class BattleGearFunctionControl : Singleton<BattleGearFunctionControl>
{
    public void Init() { }

    public void OnInitBattle() { }
}
