namespace Gridhold;

/// <summary>Both sides of a gear's values: how it launches and what its bullets do.</summary>
public sealed class BattleGearArgsTemplate
{
    public string gearName = "";
    public BattleGearArgs battleGearArgs = null!;
    public BattleBulletArgs battleBulletArgs = null!;
    public TargetingTeamType targetingTeamType;
}
