namespace Gridhold;

/// <summary>The relics: unlocked and raised with their shards, they help for good.</summary>
public sealed partial class RelicSystem : Singleton<RelicSystem>
{
    /// <summary>The star of a relic that the player doesn't have.</summary>
    public const int LOCKED = -1;

    private const string Lack = "tip/tip_lack_item";

    private readonly HashSet<string> newRelicName = [];

    /// <summary>A star has come while the player looked at the relic; the list follows when that ends.</summary>
    private bool needSort;

    public UIRelicArgs uiRelicArgs { get; } = new();

    private static Dictionary<string, int> Stars => GameData.userData.userRelic.dictRelic;

    private IEnumerable<RelicSlotViewArgs> Slots => uiRelicArgs.dictRelicSlotViewArgs.Values.SelectMany(static list => list);

    /// <summary>All relics are there and have all their stars.</summary>
    public bool IsComplete => Slots.All(static slot => slot.star >= EventNameRelic.RELIC_STAR_MAX);

    public static string GetShardName(string relicName) => "item_shard_" + relicName;

    public void Init()
    {
        foreach (IGrouping<Rarity, RelicData> relics in GameData.allRelic.dictRelicData.Values.GroupBy(relic => relic.rarity).OrderByDescending(group => group.Key))
        {
            uiRelicArgs.dictRelicSlotViewArgs.Add(relics.Key, [.. relics.Select(CreateSlot)]);
        }
        Object.AddComponent<RelicPinHandler>().Init();
    }

    public async void Open()
    {
        await UIMain.Instance.OpenUI("relic", UIPageType.Normal);
        HeaderControl.OnShowUIHideHub("ui_relic", ["gem"]);
        RefreshData();
        uiRelicArgs.needRefresh = true;
        EventManager.TriggerEvent(EventNameRelic.EVENT_RELIC_REFRESH_UI, uiRelicArgs);
        uiRelicArgs.needRefresh = false;
    }

    public void RefreshData()
    {
        foreach (RelicSlotViewArgs slot in Slots)
        {
            slot.count = ItemSystem.Instance.GetItemNum(slot.shardName);
            slot.isNew = newRelicName.Contains(slot.relicData.relicName);
        }
        SortAll();
    }

    /// <summary>Unlocks the relic if the shards are there; otherwise the player looks at it.</summary>
    /// <param name="onSuccess">The relic is no longer new.</param>
    public void OnClickSlot(RelicSlotViewArgs args, Action? onSuccess)
    {
        if (args.isLocked && args.isReady)
        {
            ItemSystem.Instance.UseItem(args.shardName, args.needCount, () => OnUnlock(args), null, Lack);
            return;
        }
        if (args.isNew)
        {
            args.isNew = false;
            newRelicName.Remove(args.relicData.relicName);
            onSuccess?.Invoke();
        }
        EventManager.TriggerEvent(EventNameRelic.EVENT_RELIC_REFRESH_INFO, args);
    }

    public void OnClickStarUp(RelicSlotViewArgs args)
    {
        if (args.isLocked || args.star >= EventNameRelic.RELIC_STAR_MAX) return;
        ItemSystem.Instance.UseItem(args.shardName, args.needCount, () =>
        {
            needSort = true;
            SetStar(args, args.star + 1);
            CheckGlobalBonusUpdate(args);
            EventManager.TriggerEvent(EventNameRelic.EVENT_RELIC_REFRESH_STARUP, args);
            ActionArgs.Raise(ActionType.RelicUpgrade);
        }, null, Lack);
    }

    /// <summary>The player has looked enough.</summary>
    public void OnCloseInfo()
    {
        if (!needSort) return;
        needSort = false;
        SortAll();
        EventManager.TriggerEvent(EventNameRelic.EVENT_RELIC_REFRESH_UI, uiRelicArgs);
    }

    /// <summary>
    /// Shards of one relic of that rarity that can still grow; nothing if there is none. The caller grants them.
    /// </summary>
    /// <param name="isShard">A few shards; otherwise as many as unlock it.</param>
    public RewardArgs? OnRewardRelic(Rarity rarity, bool isShard)
    {
        List<RelicSlotViewArgs> growing = uiRelicArgs.dictRelicSlotViewArgs.GetValueOrDefault(rarity)?.FindAll(slot => slot.star < EventNameRelic.RELIC_STAR_MAX) ?? [];
        if (growing.Count == 0) return null;
        return new()
        {
            reward = growing[Rng.Rules.Range(0, growing.Count)].shardName,
            isShard = true,
            num = isShard ? 5 : MetaFormula.GetRelicUnlockNeedCount(rarity),
        };
    }

    public void OnDebugGetRelic() => RewardSystem.Instance.OnReward(
        [.. GameData.allRelic.dictRelicData.Keys.Select(static relic => new RewardArgs { reward = GetShardName(relic), num = 100, isShard = true })],
        RewardViewType.Overlay, null);

    private static RelicSlotViewArgs CreateSlot(RelicData relic)
    {
        var slot = new RelicSlotViewArgs { relicData = relic };
        SetStar(slot, Stars.GetValueOrDefault(relic.relicName, LOCKED));
        return slot;
    }

    private static void SetStar(RelicSlotViewArgs slot, int star)
    {
        RelicData relic = slot.relicData;
        slot.star = Stars[relic.relicName] = star;
        slot.count = ItemSystem.Instance.GetItemNum(slot.shardName);
        slot.needCount = GetNeedCount(relic.rarity, star);
    }

    internal static int GetNeedCount(Rarity rarity, int star) =>
        star == LOCKED ? MetaFormula.GetRelicUnlockNeedCount(rarity) : MetaFormula.GetRelicUpgradeNeedCount(star + 1, rarity);

    private void OnUnlock(RelicSlotViewArgs args)
    {
        RelicData relic = args.relicData;
        SetStar(args, 1);
        args.isNew = true;
        newRelicName.Add(relic.relicName);
        RewardSystem.Instance.OnRewardDisplay([new() { name = "icon_" + relic.relicName, rarity = relic.rarity, isGreat = true }], RewardViewType.Overlay, null);
        SortRelic(uiRelicArgs.dictRelicSlotViewArgs[relic.rarity]);
        CheckGlobalBonusUpdate(args);
        EventManager.TriggerEvent(EventNameRelic.EVENT_RELIC_REFRESH_UI, uiRelicArgs);
        ActionArgs.Raise(ActionType.RelicUnlock);
    }

    private void SortAll()
    {
        foreach (List<RelicSlotViewArgs> list in uiRelicArgs.dictRelicSlotViewArgs.Values) SortRelic(list);
    }

    /// <summary>The most stars first, then the locked ones with the most shards.</summary>
    private static void SortRelic(List<RelicSlotViewArgs> list)
    {
        RelicSlotViewArgs[] sorted = [.. list.OrderByDescending(slot => slot.star).ThenByDescending(slot => slot.isLocked ? slot.count : 0)];
        list.Clear();
        list.AddRange(sorted);
    }
}
