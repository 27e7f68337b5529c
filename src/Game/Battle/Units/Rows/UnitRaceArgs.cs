namespace Gridhold;

/// <summary>A row of "unit_race_data": who belongs to a race.</summary>
public sealed class UnitRaceArgs
{
    public string raceName = "";

    [TextRef]
    public string displayName = "";

    public string unitNameJoined = "";

    public List<string> listUnitName { get; private set; } = [];

    public void Init() => listUnitName = ListAssetsParser.ParseListedString(unitNameJoined);
}
