using System.Globalization;

namespace Gridhold;

/// <summary>
/// The towers, climbed floor by floor. A floor's team follows from the player's seed, so whoever tries again meets the same.
/// </summary>
public sealed partial class TowerSystem : Singleton<TowerSystem>
{
    private const int ROOM_TYPES = 3;

    private UserTower userTower = null!;
    private Dictionary<int, TowerDynamicData> towerDynamicDataDict = [];

    public TowerArgs currentTower { get; private set; } = new();

    public TowerBattleArgs currentTowerBattle { get; private set; } = new();

    /// <summary>The floors of the towers below the current one.</summary>
    public int completeTowerHeight { get; private set; }

    /// <summary>Floors cleared in the current tower. Behind the last tower all are.</summary>
    public int Progress => IsAllDone ? currentTower.towerHeight : Math.Clamp(userTower.dictTowerProgress.GetValueOrDefault(currentTower.towerName), 0, currentTower.towerHeight);

    /// <summary>Every floor is cleared, and the reward at the top not yet taken.</summary>
    public bool IsClaimable => !IsAllDone && Progress >= currentTower.towerHeight;

    /// <summary>There is no tower left.</summary>
    private bool IsAllDone => userTower.towerPassNum >= GameData.allTower.Count;

    public void Init()
    {
        userTower = GameData.userData.userTower;
        if (userTower.randomSeed == 0) userTower.randomSeed = Rng.Rules.Range(100000, 999999);
        SetTower();
    }

    /// <summary>Goes to the first tower whose reward wasn't taken. Behind the last one, that one stays.</summary>
    public void SetTower()
    {
        int number = Math.Clamp(userTower.towerPassNum, 0, GameData.allTower.Count - 1) + 1;
        currentTower = GameData.allTower[NameOf(number)];
        userTower.dictTowerProgress.TryAdd(currentTower.towerName, 0);
        completeTowerHeight = Enumerable.Range(1, number - 1).Sum(static below => GameData.allTower[NameOf(below)].towerHeight);
        var dice = new SeededRandom(userTower.randomSeed);
        towerDynamicDataDict = [];
        for (int floor = 1; floor <= currentTower.towerHeight; floor++) towerDynamicDataDict[floor] = new() { roomType = dice.Next(1, ROOM_TYPES + 1) };
    }

    public void Open() => OpenPage().Forget();

    public void CloseUI() => EventManager.TriggerEvent(EventNameTower.EVENT_TOWER_CLOSE_UI, new UITowerArgs());

    /// <summary>Against the team of the next floor.</summary>
    public void OnFight()
    {
        int floor = Progress + 1;
        if (floor > currentTower.towerHeight)
        {
            Log.Error("=== TowerSystem.OnFight: 塔层数超过最大层数 ===");
            return;
        }
        currentTowerBattle = TowerFloor.Build(currentTower, floor, userTower.randomSeed);
        StartTowerBattle();
    }

    public void OnNextFloor() => userTower.dictTowerProgress[currentTower.towerName] = Progress + 1;

    /// <summary>Takes the reward at the top and goes on to the next tower.</summary>
    public void OnClaim()
    {
        if (!IsClaimable) return;
        userTower.towerPassNum++;
        SetTower();
        RewardSystem.Instance.OnReward(GetTowerFinalReward(), RewardViewType.Overlay, null);
        Show();
    }

    /// <summary>How strong the enemies of the next floor are. Exploration goes by it.</summary>
    public int GetCurrentTowerEnemyLevel() => TowerFloor.GetLevel(currentTower, Progress + 1);

    public int GetCurrentTowerPetTokenRewardNum() => GetTokens(completeTowerHeight);

    /// <summary>All floors ever cleared.</summary>
    public int GetTotalCompleteTowerHeight() => completeTowerHeight + Progress;

    private static string NameOf(int number) => string.Create(CultureInfo.InvariantCulture, $"tower_{number:D3}");

    private void StartTowerBattle()
    {
        LevelControl.OnPlayPawnBattle(new PawnBattleArgs { pawmBattleType = PawnBattleType.Tower, towerArgs = currentTowerBattle });
        CloseUI();
    }

    private async Task OpenPage()
    {
        await UIMain.Instance.OpenUI("tower", UIPageType.Normal);
        HeaderControl.OnShowUIHideHub("ui_tower", ["gem"]);
        Show();
    }

    private void Show() => EventManager.TriggerEvent(EventNameTower.EVENT_TOWER_INIT_TOWER_UI, new UITowerArgs
    {
        currentTowerName = currentTower.towerName,
        currentTowerProgress = Progress,
        isClaimable = IsClaimable,
        isClaimed = IsAllDone,
        towerDynamicDataDict = towerDynamicDataDict,
    });
}
