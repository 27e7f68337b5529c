namespace Gridhold;

/// <summary>The server that the player lives on. Issued on registration; without a service the game founds one of its own.</summary>
public sealed class UserServer
{
    public long serverRegisterTime;
    public int serverID;
    public int serverRandomSeed;
    public int initialUserID;

    /// <summary>Makes this the first server, as old as the player's time in it. Does nothing where there is one.</summary>
    public bool Found()
    {
        if (serverRegisterTime != 0) return false;
        serverRegisterTime = TimeManager.Instance.GetCurrentTimeSpan();
        serverID = 1;
        serverRandomSeed = Rng.Looks.Range(1, int.MaxValue);
        initialUserID = GameData.userData.userAccount.userID;
        return true;
    }
}
