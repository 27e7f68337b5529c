namespace Gridhold.PublisherSdk;

/// <summary>A set of levels that takes the place of the game's own from a level on.</summary>
public sealed class ABLevel
{
    public string ID = "", START = "", RES_PATH = "";
}
