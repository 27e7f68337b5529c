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

    /// <summary>Times that no calendar knows would stop every start.</summary>
    public void Fit()
    {
        registerTime = Fit(registerTime);
        saveTime = Fit(saveTime);
        loginTime = Fit(loginTime);

        static long Fit(long time) => Math.Clamp(time, DateTimeOffset.MinValue.ToUnixTimeSeconds(), DateTimeOffset.MaxValue.ToUnixTimeSeconds());
    }

    public void SetUserLoginTime(long timespan)
    {
        if (registerTime < 1) registerTime = timespan;
        loginTime = timespan;
    }
}
