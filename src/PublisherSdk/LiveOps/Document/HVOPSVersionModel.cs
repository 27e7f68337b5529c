namespace Gridhold.PublisherSdk;

/// <summary>Which document this is. An online copy is asked for by <see cref="info"/>.</summary>
public sealed class HVOPSVersionModel
{
    public string info = "", gameName = "", abbreviation = "";
}
