namespace Gridhold;

/// <summary>A row of "unit_race_data".</summary>
public sealed class UnitRaceArgs
{
    public string raceName = "";

    public void Init() { }
}
