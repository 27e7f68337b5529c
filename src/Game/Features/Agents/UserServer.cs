namespace Gridhold;

/// <summary>Issued by the cloud on registration.</summary>
public sealed class UserServer
{
    public long serverRegisterTime;
    public int serverID;
    public int serverRandomSeed;
    public int initialUserID;
}
