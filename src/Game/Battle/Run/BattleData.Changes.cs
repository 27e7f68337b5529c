/*
 * Changes the state of a run while it goes on: tokens, costs, experience, enemies, rewards, the
 * bricks that can merge and the preview of the next wave. The state is static and shared with the
 * Init methods, which must have created the Subjects and dictionaries before anything here is
 * called. Code that watches a Subject learns of a change through its Value or NotifyObservers.
 */
namespace Gridhold;

public static partial class BattleData
{
    public static string GetBattleBaseName() => battleBase.baseName;

    public static void SetStartGrid(int startX, int endX, int startY, int endY) =>
        (gridStartX, gridEndX, gridStartY, gridEndY) = (startX, endX, startY, endY);

    /// <summary>A copy that the caller may change.</summary>
    public static Dictionary<string, float> GetCurrentGearWeight() => new(dictBattleGearWeight);

    /// <summary>
    /// The name is first reduced to its base gear, so a branch is looked up by the gear it grew
    /// from.
    /// </summary>
    public static bool CheckGearInBattle(string gearName) => listBattleGear.Contains(GearUtil.GetBaseGearName(gearName));

    public static void AddBattleToken(int num)
    {
        battleToken.Value += num;
        // Spending lowers battleToken but not this total. A sandbox run leaves the player's own
        // statistics alone.
        battleTokenEarned += num;
        if (!IsSandbox) GameData.userData.userStats.OnBattleTokenEarned(num);
    }

    public static bool UseBattleToken(int num)
    {
        // All or nothing: false means that no token was taken, so the caller must look at the
        // result. Spending the very last token is allowed.
        if (battleToken < num) return false;
        battleToken.Value -= num;
        return true;
    }

    /// <summary>
    /// Rises by 10 with each expansion and stops at 60: count 0 costs 10, count 5 and above cost
    /// 60.
    /// </summary>
    public static void UpdateExpandCost(int count) => expandCost = Math.Min((10 * count) + 10, 60);

    public static void UpdateChipPerRefresh() =>
        gearRefreshCost.Value = GEAR_REFRESH_COST_DEFAULT - (int)(shopRefreshDiscountRate * GEAR_REFRESH_COST_DEFAULT);

    /// <summary>Adds experience and rises by one level at most; the rest counts at the next gain.</summary>
    public static void AddInGameExp(int exp)
    {
        // The bonus loses its fraction: 7 with a bonus of 0.25 gives 7 + 1 = 8. The gain is booked
        // before the checks below, so experience that cannot raise the level yet is kept.
        inGameExp.Value += exp + (int)(expBonus * exp);
        if (GameConfig.debugToolRunTime == DebugTool.On && !popupSkillUI) return;
        int need = BattleFormula.GetInGameLevelExpNeeded(inGameLevel);
        // A choice is made before the next one comes: several may fall at once.
        if (BattleBehaviourManager.Exists && BattleBehaviourManager.Instance.IsPaused) return;
        // Nothing is taken off while a cast is on or at the highest level, so the experience goes
        // on growing there.
        if (inGameExp < need || isOnCast || inGameLevel >= BattleFormula.GetMaxInGameLevel()) return;
        inGameLevel.Value += 1;
        // The surplus stays: with 130 experience and a need of 100, 30 remain. The event follows
        // only now, so its listeners see the new level and the rest together.
        inGameExp.Value -= need;
        Log.Info($"=== 升级:{inGameLevel.Value} ===");
        EventManager.TriggerEvent(EventNameAction.EVENT_ON_BATTLE_ACTION, new BattleActionArgs { battleAction = BattleActionType.LevelUp });
    }

    public static void IncreaseEnemyCount(int value) => enemyCount.Value += value;

    public static void DecreaseEnemyCount() => enemyCount.Value -= 1;

    public static void AddHeroDynamicUpgrade(HeroUpgradeData data) => heroUpgrades.Push(data);

    public static void AddItemReward(string itemName, int num) =>
        itemRewardDict[itemName] = itemRewardDict.GetValueOrDefault(itemName) + num;

    /// <summary>What the run has collected, with the player's bonus on it.</summary>
    public static List<RewardArgs> GetItemRewardList(float multiplier) =>
    [
        .. itemRewardDict.Select(item => new RewardArgs
        {
            reward = item.Key,
            num = (int)((1f + GlobalBonusData.goldBonus) * item.Value * multiplier),
        }),
    ];

    /// <summary>Two bricks of a kind are on the board.</summary>
    public static bool IsCanUpgradeGear(string gearName, int level) =>
        dictGearMerge.TryGetValue(gearName, out Dictionary<int, int>? levels) && levels.GetValueOrDefault(level) > 1;

    public static void AddGearMerge(string gearName, int level, GearType gearType)
    {
        // Bricks that cannot merge, or can rise no further, are not counted, or IsCanUpgradeGear
        // would report pairs that lead nowhere.
        if (!BattleUtil.IsMergeable(gearType) || BattleUtil.IsMaxLevel(gearType, level)) return;
        if (!dictGearMerge.TryGetValue(gearName, out Dictionary<int, int>? levels)) dictGearMerge[gearName] = levels = [];
        levels[level] = levels.GetValueOrDefault(level) + 1;
    }

    public static void RemoveGearMerge(string gearName, int level)
    {
        // A brick that was never counted, such as one at its highest level, is ignored, so callers
        // need not check first.
        if (!dictGearMerge.TryGetValue(gearName, out Dictionary<int, int>? levels) || !levels.TryGetValue(level, out int count)) return;
        // The last brick takes its entry with it, so no count falls to 0 or below.
        if (count > 1) levels[level] = count - 1;
        else levels.Remove(level);
    }

    public static void ClearGearMerge() => dictGearMerge.Clear();

    /// <summary>Works out what the coming wave brings, and draws its elites.</summary>
    public static void OnBattlePreview(bool needGetElite)
    {
        UIBattlePreviewArgs preview = uibattlePreviewArgs.Value;
        preview.dictEnemyWeight = BattleEnemySpawnerUtility.GetEnemyWeightByWave();
        preview.haveBoss = BattleEnemySpawnerUtility.ChcekIsBossWave();
        // The place of this wave among the elite waves sets how many elites are drawn: -1 for
        // none, 0 for one, 2 for three. An empty name ends the draw early.
        int index = Array.IndexOf(EventNameModeBattle.BATTLE_ELITE_WAVE, currentWave.Value);
        if (needGetElite)
        {
            List<string> elites = [];
            while (elites.Count <= index && BattleEnemySpawnerUtility.GetRandomEliteName() is { Length: > 0 } elite) elites.Add(elite);
            // Several names share one string, parted by '&'. If none was drawn it becomes empty;
            // without needGetElite the earlier draw stays.
            eliteName = string.Join('&', elites);
        }
        preview.haveElite = BattleEnemySpawnerUtility.GetElites().Count > 0;
        // The preview was changed in place and not replaced, so its observers must be told by
        // hand. They hear nothing if the wave has no enemy weights.
        if (preview.dictEnemyWeight.Count > 0) uibattlePreviewArgs.NotifyObservers();
    }

    public static void Debug_LockUnitLevel(bool islocked) => lockUnitLevelToFive = islocked;
}
