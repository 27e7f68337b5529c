namespace Gridhold;

/// <summary>A player on a server, as the service lists them.</summary>
public sealed class UserCharacter
{
    public int serverID = 1;
    public string displayName = "Character A";
    public int power = 999;
    public int level = 1;
}
