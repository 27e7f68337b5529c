namespace Gridhold;

/// <summary>A row of "summon_modifier_data".</summary>
public sealed class SummonModifierArgs
{
    public string summonModifierName = "";

    public void Init() { }
}
