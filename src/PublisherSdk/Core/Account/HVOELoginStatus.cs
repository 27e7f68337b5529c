namespace Gridhold.PublisherSdk;

/// <summary>How a login by <see cref="HVOLoginMgr"/> went.</summary>
public enum HVOELoginStatus
{
    Success = 0,
    FailUTCTime = 1,
    FailTimeOut = 2,
    FailLogin = 3,
    FailCancel = 4,
    FailAccount = 5,
    FailConflict = 6,
}
