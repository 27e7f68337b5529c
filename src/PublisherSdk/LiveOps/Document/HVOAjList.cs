namespace Gridhold.PublisherSdk;

/// <summary>An event with its one token, for games that are sold in one store only.</summary>
public sealed class HVOAjList
{
    public string NAME = "", TOKEN = "";
}
