namespace Gridhold;

/// <summary>
/// The armory: gears that the crew builds with the player. Each help brings it a step further, and gems on the way. A gear
/// is begun once the player has left the chapter of its key behind.
/// </summary>
public sealed class AdGearSystem : Singleton<AdGearSystem>
{
    public const int GEMS = 10;
    public const int SHARDS = 20;

    /// <summary>In place of the count, once the player has the gear.</summary>
    public const int CLAIMED = -1;

    private Dictionary<int, AdGearArgs> adGearDict = [];

    private static Dictionary<int, int> Counts => GameData.userData.userAdGear.dictAdGear;

    public static int GetCount(int chapter) => Counts.GetValueOrDefault(chapter);

    public static bool IsOpen(int chapter) => chapter < GameData.userData.userProgress.normalProgress.chapter;

    public void Init() => adGearDict = new()
    {
        [0] = new() { gearName = "107_blade", adRequire = 2 },
        [1] = new() { gearName = "106_tesla", adRequire = 3 },
        [3] = new() { gearName = "105_laser", adRequire = 4 },
        [4] = new() { gearName = "109_silo", adRequire = 5 },
        [5] = new() { gearName = "110_pulse", adRequire = 5 },
    };

    public void Open() => OpenPage().Forget();

    public void InitUI() => Raise(AdGearEventName.EVENT_AD_GEAR_INIT_UI);

    public void Refresh() => Raise(AdGearEventName.EVENT_AD_GEAR_REFRESH_UI);

    /// <summary>The crew has helped once.</summary>
    public void OnADCharge(int chapter)
    {
        int count = GetCount(chapter);
        if (count == CLAIMED || count >= adGearDict[chapter].adRequire) return;
        Counts[chapter] = ++count;
        if (count < adGearDict[chapter].adRequire) RewardSystem.Instance.OnReward([new RewardArgs { reward = ConstantItem.GEM, num = GEMS }], RewardViewType.Overlay, null);
        // The last help pays nothing that would save it.
        else GameSaver.Instance.OnSave();
        Refresh();
    }

    /// <summary>Hands a finished gear over, with shards for its first levels.</summary>
    public void OnGetGear(int chapter, Action? success)
    {
        if (GetCount(chapter) < adGearDict[chapter].adRequire) return;
        string gearName = adGearDict[chapter].gearName;
        Counts[chapter] = CLAIMED;
        GearSystem.Instance.GrantGear(gearName);
        RewardSystem.Instance.OnReward([new RewardArgs { reward = ConstantItem.SHARD_GEAR_HEAD + gearName, num = SHARDS }], RewardViewType.Overlay, null);
        success?.Invoke();
        Refresh();
    }

    /// <summary>The gears that can be worked on or taken.</summary>
    public int OnCheckPin() => adGearDict.Keys.Count(static chapter => IsOpen(chapter) && GetCount(chapter) != CLAIMED);

    private async Task OpenPage()
    {
        await UIMain.Instance.OpenUI("ad_gear", UIPageType.Normal);
        HeaderControl.OnShowUIHideHub("ui_ad_gear", ["gem"]);
        InitUI();
    }

    private void Raise(string eventName) => EventManager.TriggerEvent(eventName, new UIAdGearArgs { adGearDict = adGearDict });
}
