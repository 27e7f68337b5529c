namespace Gridhold.Workshop;

/// <summary>
/// All that a player owns and mustn't lose or be given twice: in the running game, or as the files tell it. What a won
/// battle still owes belongs to it.
/// </summary>
public sealed class Wealth
{
    private readonly SortedDictionary<string, long> goods = new(StringComparer.Ordinal);

    private Wealth(UserData player, UserBattleData? run)
    {
        bool isOwed = run is { isReady: true, gridArgsData: null };
        foreach ((string item, int count) in player.userItem.userItemDict.Concat(isOwed ? run!.itemRewardDict ?? [] : []))
        {
            if (!ComesByItself(item)) Add(item, count);
        }
        foreach ((string gear, UserGearArgs args) in player.userGear.dictGear)
        {
            Add(gear + " level", args.level);
            Add(gear + " star", args.star);
        }
        for (int i = 0; i < player.userTalent.listTalentLevel.Count; i++) Add("talent " + i, player.userTalent.listTalentLevel[i]);
        foreach ((string relic, int star) in player.userRelic.dictRelic) Add(relic, Math.Max(0, star));
        Add("loot points", player.userLoot.point);
        Add("loot milestone", player.userLoot.lockIndex);
        ProgressData progress = player.userProgress.normalProgress;
        Add("level", (10 * progress.chapter) + progress.level + (progress.isReadyToUnlockSector ? 1 : 0));
        Add("chest", (10 * progress.chapterRewarded) + progress.levelRewarded);
        Add("summons", player.userTavern.totalSummonCount);
        Add("enemies met", player.userBio.dictBioData?.Values.Count(static state => state != BioSystem.LOCKED) ?? 0);
        Add("called " + player.userProfile.userName, 1);
        foreach (SequenceTaskArgs task in player.userSequenceTask.listSeqTask.Where(static task => task is { toldItems: 0, seqTaskType: not SequenceTaskType.Popup }))
        {
            Add($"waits at home: {task.plotSeqID ?? task.unlockFeatureType.ToString()}", 1);
        }
    }

    /// <summary>What the player has now; nothing before the game has read it.</summary>
    public static Wealth? Current =>
        Game.Exists && Game.Instance.CurrentState is GameStates.Home or GameStates.Battle ? new(GameData.userData, BattleData.userBattleData) : null;

    public static bool IsSaved => Storage.Current.Exists(ReadWrite.UserFolder + "/userdata.json");

    /// <summary>What a start from these files would find.</summary>
    public static Wealth? Saved(Storage disk) =>
        disk.Read(ReadWrite.UserFolder + "/userdata.json") is { } player && SaveFormat.Read<UserData>(player) is { } record
            ? new(record, disk.Read(ReadWrite.UserFolder + "/battledata.json") is { } run ? SaveFormat.Read<UserBattleData>(run) : null)
            : null;

    /// <summary>What has changed since, or nothing.</summary>
    public string ChangesSince(Wealth before) => string.Join(", ", goods.Keys.Union(before.goods.Keys)
        .Where(good => goods.GetValueOrDefault(good) != before.goods.GetValueOrDefault(good))
        .Select(good => $"{good} {before.goods.GetValueOrDefault(good)} -> {goods.GetValueOrDefault(good)}"));

    /// <summary>Energy does, the keys of a new day, and the tokens of an event, on top of whatever is paid. Passes end with their funds.</summary>
    private static bool ComesByItself(string item) =>
        item is ConstantItem.ENERGY or ConstantItem.TOKEN_PVP
        || item.StartsWith("item_key", StringComparison.Ordinal) || item.StartsWith("item_pass_fund", StringComparison.Ordinal) || item.StartsWith("item_token_activity", StringComparison.Ordinal);

    private void Add(string good, long count) => goods[good] = goods.GetValueOrDefault(good) + count;
}
