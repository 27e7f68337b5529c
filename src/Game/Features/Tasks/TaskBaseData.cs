namespace Gridhold;

/// <summary>What tasks count.</summary>
public sealed class TaskBaseData
{
    public string taskBaseName = "";
    public TaskActionType taskActionType;
    public ActionType actionType;

    [TextRef]
    public string displayName = "";
}

public enum TaskActionType
{
    None = 0,
    Login = 101,
    CompleteAd = 102,
    BuyItem = 103,
    SummonGear = 104,
    Draw = 105,
    SummonPet = 106,
    UseEnergy = 107,
    GearUpgrade = 201,
    HeroUpgrade = 202,
    PetUpgrade = 203,
    TalentUpgrade = 204,
    SupplyClaimed = 205,
    GetActivityToken = 206,
    PassLevel = 302,
    StartDungeon = 303,
    StartArena = 304,
    Kill = 401,
    BossKill = 402,
    Merge = 403,
    EarnBattleToken = 404,
    EliteKill = 405,
}

/// <summary>The data asset "all_task_base".</summary>
public sealed class TaskBaseDataCollection
{
    public List<TaskBaseData> listTaskBaseData = [];
}

public sealed class AllTaskBase
{
    public Dictionary<string, TaskBaseData> dictTaskBaseData = [];

    public async Task Init() =>
        dictTaskBaseData = await DataCollection.Load<TaskBaseDataCollection, string, TaskBaseData>("all_task_base", all => all.listTaskBaseData, row => row.taskBaseName);
}
