/*
 * Draws the board of a level, works out what its rewards are worth and pays the prizes of the
 * levels. The state is in uiRavePartyArgs: ConfigRavePartyMap replaces its map name and slots, and
 * OnClickNextLevelReward moves its takeLevel on, each followed by Store. Amounts come from
 * GetRewardArgs for tiles and prizes alike, which differ only in the rounding. Rows of gear shards
 * take their item from the event's record, so userActivityData has to be set before they are asked
 * for.
 */
using System.Globalization;

namespace Gridhold;

/// <summary>How boards are laid out, what their tiles hold, and the prizes of the levels.</summary>
public sealed partial class RavePartyActivity
{
    /// <summary>Lays out the board of a level: its own, or the last one again.</summary>
    public void ConfigRavePartyMap(int level)
    {
        // Three steps: the map that unlocks at just this level, else the one played last by its
        // name, else the highest unlocked so far, for when no known name is stored.
        RavePartyMapData? map = Tables.dictRavePartyMapData.Values.FirstOrDefault(map => map.unlockLevel == level)
            ?? Tables.dictRavePartyMapData.GetValueOrDefault(uiRavePartyArgs.mapName) ?? GetMapAt(level);
        if (map is null || map.listRavePartyMapRewardData.Count == 0) return;
        int[] left = [.. map.listRavePartyMapRewardData.Select(static reward => reward.rewardCount)];
        // There are never more tiles than rewards to fill them: a grid of 25 with 20 rewards gets
        // 20 tiles. So the draw below has at least one reward left each time.
        int count = Math.Min(map.gridCount, left.Sum());
        int exit = Rng.Rules.Range(0, count);
        Dictionary<int, RavePartySlotArgs> slots = [];
        for (int i = 0; i < count; i++)
        {
            // Draws among the rows and not the single pieces: a row with 1 left is listed once,
            // just as one with 9 left.
            int reward = Rng.Rules.Pick([.. Enumerable.Range(0, left.Length).Where(at => left[at] > 0)]);
            left[reward]--;
            slots[i] = new() { isLock = true, rewardIndex = reward, isExit = i == exit };
        }
        uiRavePartyArgs.mapName = map.mapName;
        uiRavePartyArgs.dictRavePartySlot = slots;
        Store();
    }

    /// <param name="needCeil">A started step counts as a whole one.</param>
    public RewardArgs GetRewardArgs(RavePartyMapRewardData row, int level, bool needCeil)
    {
        // At level 7 with a divideValue of 5 there are 1.4 steps. A multiplyValue of 10 then gives
        // 20 rounded up and 10 rounded down. The Max keeps a divideValue of 0 from dividing by
        // zero.
        float steps = level / (float)Math.Max(1, row.divideValue);
        string item = row.itemName;
        // The empty name is tested first, so a shard row needs some itemName to be paid in shards
        // and not in gems.
        if (item.Length == 0) item = ConstantItem.GEM;
        else if (row.isWeaponFragment) item = (row.weaponQuality == Rarity.Mythic ? userActivityData!.mythicGearName : userActivityData!.arcaneGearName) ?? ConstantItem.GEM;
        return new() { reward = item, num = row.multiplyValue * (int)(needCeil ? MathF.Ceiling(steps) : MathF.Floor(steps)), isShard = row.isWeaponFragment };
    }

    /// <summary>The next level with a prize to claim, or -1.</summary>
    public int GetNextRewardLevel() => GetNextRewardLevel(uiRavePartyArgs.takeLevel);

    /// <summary>Whether a prize waits in a record whose board isn't open.</summary>
    public static bool HasLevelReward(UserActivityData record) =>
        Read(record.activityInfo) is { } board && GetNextRewardLevel(board.takeLevel) is var next && next > 0 && board.level >= next;

    /// <summary>Claims the next prize, or shows it while it is out of reach.</summary>
    public void OnClickNextLevelReward(SceneObject button)
    {
        int next = GetNextRewardLevel();
        // Without a prize left, next is -1.
        if (next < 0 || !CheckIsRunning()) return;
        List<RewardArgs> rewards = GetLevelRewards(next);
        if (uiRavePartyArgs.level < next)
        {
            TooltipManager.Instance.ShowTooltipItemReward(rewards, button, button.Position, Direction.Top);
            return;
        }
        // Marked as taken and stored before the payout, so a second click already looks for the
        // next prize.
        uiRavePartyArgs.takeLevel = next;
        Store();
        RewardSystem.Instance.OnReward(rewards, RewardViewType.Overlay, null, withTokens: false);
        EventManager.TriggerEvent(EventNameRaveParty.RAAVE_PARTY_REFRESH_TAKE_LEVEL);
    }

    /// <summary>Everything that the boards of all levels hold.</summary>
    public List<RavePartyScrollData> GetAllReward()
    {
        // Built once and then reused while the list has entries, so the shards in it are those of
        // the record at the time of building.
        if (listRavePartyScrollData.Count > 0) return listRavePartyScrollData;
        for (int level = 1; level <= MAX_LEVEL; level++)
        {
            // Levels below the first map have no entry.
            if (GetMapAt(level) is not { } map) continue;
            listRavePartyScrollData.Add(new()
            {
                level = level,
                listItem = [.. map.listRavePartyMapRewardData.Select(row => (Row: row, Reward: GetRewardArgs(row, level, true)))
                    .Select(static each => new ItemViewSlotArgs { itemName = each.Reward.reward, num = each.Reward.num * each.Row.rewardCount })],
            });
        }
        return listRavePartyScrollData;
    }

    /// <summary>What the current level holds; behind the last one, what that holds.</summary>
    public RavePartyScrollData? GetCurrentReward() => GetAllReward().Find(entry => entry.level == Math.Min(uiRavePartyArgs.level, MAX_LEVEL));

    public void OnClickInfo()
    {
        List<string> lines = [];
        // Starts from nothing taken and feeds each prize level back in, until -1 ends the walk.
        for (int next = GetNextRewardLevel(0); next > 0; next = GetNextRewardLevel(next))
        {
            string prizes = string.Join(", ", GetLevelRewards(next).Select(static reward => $"{LocalizationUtility.GetLocalization(GameData.allItem.dictItemData[reward.reward].displayName)} ×{reward.num}"));
            lines.Add(LocalizationUtility.GetLocalization("page/rave_party/page_rave_party_tier_grand_prize", next.ToString(CultureInfo.InvariantCulture), prizes));
        }
        PopupManager.Instance.OnPopup(new PopupActivityInfoArgs
        {
            target = "popup_activity_info",
            title = LocalizationUtility.GetLocalization(activityData!.displayName),
            info = LocalizationUtility.GetLocalization(activityData.activityInfo, "\n" + string.Join("\n", lines)),
        });
    }

    private static int GetNextRewardLevel(int takeLevel)
    {
        RavePartyRewardData prizes = Tables.ravePartyRewardData;
        int interval = Math.Max(1, prizes.levelInterval);
        // With a startLevel of 5 and an interval of 5, taking 0 leads to 5, and both 5 and 7 lead
        // to 10. The whole-number division drops the part of an interval.
        int next = takeLevel < prizes.startLevel ? prizes.startLevel : prizes.startLevel + ((((takeLevel - prizes.startLevel) / interval) + 1) * interval);
        return next <= MAX_LEVEL ? next : -1;
    }

    /// <summary>
    /// With maps that unlock at 1 and 5, level 4 gets the first. Null if none is unlocked yet.
    /// </summary>
    private static RavePartyMapData? GetMapAt(int level) =>
        Tables.dictRavePartyMapData.Values.Where(map => map.unlockLevel <= level).MaxBy(static map => map.unlockLevel);

    /// <summary>
    /// Rounded down, unlike the tiles, so a row gives 0 until its first whole step is reached.
    /// </summary>
    private List<RewardArgs> GetLevelRewards(int level) => [.. Tables.ravePartyRewardData.listRavePartyMapRewardData.Select(row => GetRewardArgs(row, level, false))];
}
