/*
 * Restores energy at one point per 300 seconds, by ticks while the game runs and in one step for
 * time away. The points themselves are an item in ItemSystem; only the seconds towards the next
 * one are kept in UserEnergy.
 */
namespace Gridhold;

/// <summary>The energy that levels cost. It comes back with time, up to the player's maximum.</summary>
public sealed class EnergySystem : Singleton<EnergySystem>
{
    /// <summary>Seconds for one point.</summary>
    public const int ENERGY_RECOVER_TIME = 300;

    public const int AD_ENERGY_DAILY_LIMIT = 2;
    public const int GEM_ENERGY_DAILY_LIMIT = 4;

    private const int BaseMaximum = 30;

    private static UserEnergy User => GameData.userData.userEnergy;

    public void Init()
    {
        // A new player starts with a full bar. This comes before the catch-up, which then finds no
        // room to add more.
        if (GameData.userData.userProgress.isFirstGame) AddEnergy(Math.Max(0, GetUserMaxEnergy() - GetCurrentEnergy()));
        ApplyEnergyTime(TimeManager.Instance.secAFK);
        EventManager.StartListening<TimeArgs>(EventNameTime.EVENT_TIME_TICK, OnTick);
    }

    public int GetUserMaxEnergy() => BaseMaximum + (int)GlobalBonusData.energyLimitBonus;

    public int GetCurrentEnergy() => ItemSystem.Instance.GetItemNum(ConstantItem.ENERGY);

    public void AddEnergy(int num) => ItemSystem.Instance.GainItem(ConstantItem.ENERGY, num);

    public void UseEnergy(int num, Action? callbackSucceed, Action? callbackFailed) =>
        ItemSystem.Instance.UseItem(ConstantItem.ENERGY, num, callbackSucceed, callbackFailed, "tip/tip_lack_energy");

    public void OnPopupAddEnergy() => PopupManager.Instance.OnPopup(new PopupAddEnergyArgs { target = "popup_add_energy" });

    public void OnApplyBackendTime() => ApplyEnergyTime(TimeManager.Instance.secTempAFK);

    /// <summary>Catches up with time in which nothing ticked. Beyond a full bar one period at most is kept.</summary>
    public void ApplyEnergyTime(long offlineTime)
    {
        // With 100 seconds on the timer and 1000 away, total is 1100: 3 points and 200 seconds
        // left. With room for only 1 point, the 800 left are cut to 300, so the first tick after
        // energy is spent gives a point.
        long total = User.energyTimer + Math.Max(0, offlineTime);
        int gained = (int)Math.Clamp(total / ENERGY_RECOVER_TIME, 0, Math.Max(0, GetUserMaxEnergy() - GetCurrentEnergy()));
        if (gained > 0) AddEnergy(gained);
        User.energyTimer = Math.Clamp(total - ((long)ENERGY_RECOVER_TIME * gained), 0, ENERGY_RECOVER_TIME);
        HeaderControl.OnUpdateHeaderItemNumDisplay(ConstantItem.ENERGY, 0, GetCurrentEnergy(), false);
    }

    private void OnTick(TimeArgs args)
    {
        // At a full bar the condition ends before the increment, so the timer stands still.
        if (GetCurrentEnergy() >= GetUserMaxEnergy() || ++User.energyTimer < ENERGY_RECOVER_TIME) return;
        User.energyTimer = 0;
        AddEnergy(1);
    }
}
