namespace Gridhold;

public sealed class UserMisc
{
    public SpeedType gameSpeed;

    /// <summary>A new day has begun; the game's start tells everyone and clears it.</summary>
    public bool isNewDayLogin;

    public void ResetDaily() => isNewDayLogin = true;
}
