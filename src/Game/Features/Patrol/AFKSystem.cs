namespace Gridhold;

/// <summary>The idle patrol: coins gather while the player is away, and while the game just stands there.</summary>
public sealed class AFKSystem : Singleton<AFKSystem>
{
    private const int MINUTE = 60;

    /// <summary>As much as an enemy drops: enough to look after the patrol every day.</summary>
    private const int COINS_PER_MINUTE = 10;

    private readonly UIAfkArgs uiAfkArgs = new();

    private static UserAFKArgs User => GameData.userData.userAFK.userAFKArgs;

    private static int MaxTime => User.maxHour * 3600;

    public void Init()
    {
        EventManager.StartListening<TimeArgs>(EventNameTime.EVENT_TIME_TICK, OnTick);
        Add(TimeManager.Instance.secAFK);
    }

    /// <summary>The game comes back from the background.</summary>
    public void OnApplyBackendTime()
    {
        Add(TimeManager.Instance.secTempAFK);
        uiAfkArgs.afkTime = User.afkTime;
        EventManager.TriggerEvent(EventNameAfk.EVENT_AFK_REFRESH_TIME, uiAfkArgs);
    }

    public void Open() => OpenPage().Forget();

    /// <summary>Some coins for each whole minute.</summary>
    public List<RewardShowArgs> GetPatrolReward(int patrolTime) =>
        patrolTime < MINUTE ? [] : [new() { name = "icon_item_coin", num = GetCoins(patrolTime) }];

    /// <summary>Pays the patrol and sends it out again.</summary>
    public void OnClickClaim()
    {
        int coins = GetCoins(User.afkTime);
        if (coins == 0) return;
        // Granting saves the game, so the patrol must have begun anew.
        User.afkTime = 0;
        RewardSystem.Instance.OnReward([new() { reward = ConstantItem.COIN, num = coins }], RewardViewType.Overlay, null);
        Open();
    }

    private async Task OpenPage()
    {
        await UIMain.Instance.OpenUI("afk", UIPageType.Normal);
        HeaderControl.OnShowUIHideHub("ui_afk", ["coin", "gem"]);
        Refresh();
    }

    private void Refresh()
    {
        uiAfkArgs.afkTime = User.afkTime;
        uiAfkArgs.maxTime = MaxTime;
        uiAfkArgs.rewards = GetPatrolReward(User.afkTime);
        EventManager.TriggerEvent(EventNameAfk.EVENT_AFK_REFRESH_UI, uiAfkArgs);
    }

    private static int GetCoins(int patrolTime) => patrolTime / MINUTE * COINS_PER_MINUTE;

    /// <summary>What a full minute brings, the page shows at once.</summary>
    private void OnTick(TimeArgs args)
    {
        int before = User.afkTime;
        Add(1);
        if (before / MINUTE != User.afkTime / MINUTE) Refresh();
    }

    private static void Add(long seconds) => User.afkTime = (int)Math.Min(User.afkTime + Math.Max(0, seconds), MaxTime);
}
