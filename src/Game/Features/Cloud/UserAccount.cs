namespace Gridhold;

/// <summary>The cloud identity. Times are Unix seconds.</summary>
public sealed class UserAccount
{
    /// <summary>Issued by the cloud on registration; empty before.</summary>
    public string? udid;

    public int userID;
    public string? openID;
    public long registerTime;
    public long saveTime;
    public long loginTime;

    public void SetUserLoginTime(long timespan)
    {
        if (registerTime < 1) registerTime = timespan;
        loginTime = timespan;
    }
}
