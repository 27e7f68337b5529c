namespace Gridhold;

/// <summary>A row of "unit_ability_data".</summary>
public sealed class AbilityArg
{
    public string abilityKey = "";

    public void Init() { }
}
