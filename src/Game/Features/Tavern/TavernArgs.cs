namespace Gridhold;

/// <summary>A row of "tavern_data": a pool of gears to draw from.</summary>
public sealed class TavernArgs
{
    public string tavernName = "";
    public string listGearName = "";
    public int duration;

    /// <summary>Draws until one counts three times.</summary>
    public int guaranteeTimes;

    /// <summary>Wish points needed to choose a gear.</summary>
    public int selfSelectTimes;

    [Ref(typeof(GearArgs))]
    public List<string> gearNamePool = [];

    public void Init() => gearNamePool = ListAssetsParser.ParseListedString(listGearName);
}
