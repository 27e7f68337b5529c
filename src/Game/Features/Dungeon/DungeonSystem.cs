namespace Gridhold;

/// <summary>
/// The dungeons. Each has a boss that is a level stronger after every victory. A fight costs a key, a defeat gives it back,
/// and a boss that was beaten can be swept for its reward.
/// </summary>
public sealed class DungeonSystem : Singleton<DungeonSystem>
{
    private const string LackTip = "tip/tip_lack_item";

    private readonly List<DungeonData> dungeonDataList = [];

    private DungeonData currentDungeon = new();
    private UserDungeon userDungeon = null!;

    public void Init()
    {
        userDungeon = GameData.userData.userDungeon;
        dungeonDataList.Clear();
        dungeonDataList.AddRange(GameData.allDungeon.dictDungeonData.Values);
        foreach (DungeonData dungeon in dungeonDataList) userDungeon.dictDungeonLevel.TryAdd(dungeon.dungeonName, 1);
    }

    /// <summary>Ends when the page is there, so that another can open above it.</summary>
    /// <param name="tabIndex">0 for the other modes, 1 for the dungeons; anything else chooses by what the player has.</param>
    public async Task Open(int tabIndex)
    {
        await UIMain.Instance.OpenUI("dungeon", UIPageType.Normal);
        if (tabIndex is not (0 or 1)) tabIndex = GlobalFeatureData.CheckIsUnlock(FeatureType.Arena) ? 0 : 1;
        HeaderControl.OnShowUIHideHub("ui_dungeon", null);
        EventManager.TriggerEvent(EventNameDungeon.EVENT_ON_DUNGEON_REFRESH_UI, new UIDungeonArgs { tabIndex = tabIndex, dungeonDataList = dungeonDataList });
    }

    public void CloseUI() => EventManager.TriggerEvent(EventNameDungeon.EVENT_ON_DUNGEON_CLOSE_UI);

    /// <summary>The level of the next fight.</summary>
    public int GetLevel(string dungeonName) => Math.Max(1, userDungeon.dictDungeonLevel.GetValueOrDefault(dungeonName));

    /// <summary>Leads to the formation. The key is paid when the fight begins.</summary>
    /// <param name="callback">Runs when it does.</param>
    public void OnPlayDungeon(DungeonData dungeon, Action? callback)
    {
        if (ItemSystem.Instance.GetItemNum(dungeon.costItemName) < 1)
        {
            TipManager.Instance.OnTip(LocalizationUtility.GetLocalization(LackTip));
            return;
        }
        currentDungeon = dungeon;
        LevelControl.OnPlayPawnBattle(new PawnBattleArgs { pawmBattleType = PawnBattleType.Dungeon, dungeonArgs = dungeon, dungeonLevel = GetLevel(dungeon.dungeonName) });
        callback?.Invoke();
    }

    /// <summary>What a victory at this level brings.</summary>
    public List<RewardArgs> GetDungeonReward(string dungeonName, int dungeonLevel) => dungeonName switch
    {
        "dungeon_01" => [Some(ConstantItem.ENERGY, ((dungeonLevel - 1) / 2) + 10), Some(ConstantItem.GEM, (dungeonLevel / 2) + 9)],
        "dungeon_02" => [Some(ConstantItem.TOKEN_STAR, (dungeonLevel / 5) + 1), Some(ConstantItem.GEM, dungeonLevel)],
        _ => [],
    };

    public void OnPassDungeon() => userDungeon.dictDungeonLevel[currentDungeon.dungeonName] = GetLevel(currentDungeon.dungeonName) + 1;

    /// <summary>Brings the reward of the last boss beaten once more, for a key and without a fight.</summary>
    public void OnSweepDungeon(DungeonData dungeon, Action? callback)
    {
        int level = GetLevel(dungeon.dungeonName);
        if (dungeon.isLocked || level < 2) return;
        ItemSystem.Instance.UseItem(dungeon.costItemName, 1, () =>
        {
            RewardSystem.Instance.OnReward(GetDungeonReward(dungeon.dungeonName, level - 1), RewardViewType.Overlay, null);
            callback?.Invoke();
        }, null, LackTip);
    }

    private static RewardArgs Some(string item, int num) => new() { reward = item, num = num };
}
