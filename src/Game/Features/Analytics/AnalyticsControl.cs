namespace Gridhold;

/// <summary>Tells the publisher's services how players fare in the levels of the chapters, and what they buy. Offline nobody is told anything.</summary>
public sealed class AnalyticsControl : Singleton<AnalyticsControl>
{
    private const string OUT_OF_LIFE = "lvFailed_outLife";
    private const string STORE_NODE = "storeNode_other";

    private static bool IsOnline => GameConfig.main.productMode != ProductMode.DevOffline;

    public void OnLogin()
    {
        UserAnalytics user = GameData.userData.userAnalytics;
        user.loginCount++;
        user.loginCountDaily++;
        if (IsOnline)
        {
            HVDEvent.Instance.PostGAEvent(new()
            {
                [EventKeys.Name] = "LOGIN",
                ["user_id"] = GameData.userData.userAccount.userID,
                ["install_store"] = Utility.GetStoreName(),
                ["is_paying_user"] = GameData.userData.userTag.isPayUser,
                ["LOGIN DAY"] = user.loginDay,
            });
        }
        Log.Info("=== AnalyticsControl: on login ===");
    }

    public void OnLogLevelStart(LevelType levelType, int levelIndexID, int chapterID, int levelID, string levelDifficulty)
    {
        if (IsTold(levelType)) HVDEvent.Instance.onLvStart(levelIndexID, "main", levelDifficulty, Extras(chapterID, levelID));
    }

    public void OnLogLevelRevive(LevelType levelType, int chapterID, int levelID, int currentWave)
    {
        if (IsTold(levelType)) HVDEvent.Instance.onLvRevive(Extras(chapterID, levelID, ("lv_type", "lvRevive_video"), ("lv_node", OUT_OF_LIFE), ("lv_wave", currentWave)));
    }

    public void OnLogLevelWin(LevelType levelType, int chapterID, int levelID)
    {
        if (IsTold(levelType)) HVDEvent.Instance.onLvComplete(Extras(chapterID, levelID));
    }

    public void OnLogLevelFail(LevelType levelType, int chapterID, int levelID, int currentWave, int totalWave)
    {
        if (!IsTold(levelType)) return;
        int process = (int)MathF.Ceiling(currentWave / (float)totalWave * 100f);
        HVDEvent.Instance.onLvFailed(Extras(chapterID, levelID, ("lv_node", OUT_OF_LIFE), ("lv_process", process), ("lv_wave", currentWave)));
    }

    public void OnLogLevelQuit(LevelType levelType, int chapterID, int levelID, int currentWave)
    {
        if (IsTold(levelType)) HVDEvent.Instance.onLvQuit(Extras(chapterID, levelID, ("lv_wave", currentWave)));
    }

    /// <summary>A page that sells something has opened.</summary>
    public void OnLogIAPShow()
    {
        if (IsOnline) HVDEvent.Instance.onStoreShow(STORE_NODE);
    }

    public void OnLogIAPSelect(string productID, float price)
    {
        if (!IsOnline) return;
        Log.Info($"=== AnalyticsControl: {productID} is chosen for {price} ===");
        HVDEvent.Instance.onStoreClick(productID, "");
    }

    public void OnLogIAPSucceed(string productID, float revenue)
    {
        if (IsOnline) HVDEvent.Instance.onStoreSuccess();
        Log.Info($"=== AnalyticsControl: {productID} is bought for {revenue} ===");
        GameData.userData.userAnalytics.isPayDaily = true;
    }

    private static bool IsTold(LevelType levelType) => levelType == LevelType.Normal && IsOnline;

    private static Dictionary<string, object> Extras(int chapterID, int levelID, params ReadOnlySpan<(string Key, object Value)> more)
    {
        var extras = new Dictionary<string, object> { ["lv_id"] = $"{chapterID}_{levelID}" };
        foreach ((string key, object value) in more) extras[key] = value;
        return extras;
    }
}
