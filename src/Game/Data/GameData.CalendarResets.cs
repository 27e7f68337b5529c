namespace Gridhold;

/// <summary>What a new day, week or month gives back. Looked at once in every start.</summary>
public static partial class GameData
{
    public static void CheckDateTime()
    {
        TimeManager time = TimeManager.Instance;
        if (time.CheckIsNewDay())
        {
            Log.Info(" === GameData: New Day ===");
            userData.userAnalytics.ResetDaily();
            userData.userItem.OnResetDaily();
            userData.userTavern.OnResetDaily();
            userData.userMisc.ResetDaily();
            userData.userTask.ResetDaily();
            userData.userRecruit.OnResetDaily();
            userData.userShop.OnResetDaily();
            userData.userMarket.OnResetDaily();
            userData.userPromo.ResetDaily();
            userData.userArena.ResetDaily();
            userData.userEnergy.OnResetDaily();
            userData.userCheckIn.OnResetDaily();
            userData.userRanking.OnResetDaily();
            userData.userActivity.OnResetDaily();
            userData.userExplore.ResetDaily();
        }
        if (time.CheckIsNewWeek())
        {
            userData.userItem.OnResetWeekly();
            userData.userArena.ResetWeekly();
            userData.userTask.ResetWeekly();
            userData.userShop.OnResetWeekly();
            userData.userWormhole.OnResetWeekly();
            Log.Info(" === GameData: New Week ===");
        }
        if (time.CheckIsNewMonth())
        {
            userData.userItem.OnResetMonthly();
            userData.userShop.OnResetMonthly();
            Log.Info(" === GameData: New Month ===");
        }
        bool isSetBack = time.loginTimespan < userData.userAccount.loginTime;
        time.UpdateLoginTime();
        // Tomorrow is a new day by the clock as it is now, even if nothing else is saved today.
        if (isSetBack) OnSave();
    }
}
