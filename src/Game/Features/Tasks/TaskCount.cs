/*
 * Turns a raised action into the number that TaskSystem adds to a task's doneNum.
 * TaskSystem.OnAction asks IsCountable first and then compares action types, so Of is reached only
 * for a task that listens to the action.
 */
namespace Gridhold;

/// <summary>How far an action brings a task.</summary>
public static class TaskCount
{
    /// <summary>Counting raises these itself, so no task may count them.</summary>
    public static bool IsCountable(ActionType action) => action is not (ActionType.TaskClaimed or ActionType.UpdateActivity);

    /// <summary>
    /// Energy and activity tokens count by args.value, and the end of a level by what BattleData
    /// holds at that moment. There a taskActionType that doesn't fit gives 0; under any other
    /// action it is ignored and the task moves by 1.
    /// </summary>
    public static int Of(TaskBaseData taskBase, ActionArgs args) => taskBase.actionType switch
    {
        ActionType.UseEnergy => taskBase.taskActionType == TaskActionType.UseEnergy ? args.value : 0,
        ActionType.GetActivityToken => taskBase.taskActionType == TaskActionType.GetActivityToken ? args.value : 0,
        ActionType.LevelEnd => taskBase.taskActionType switch
        {
            TaskActionType.Kill => BattleData.enemyKilled,
            TaskActionType.EliteKill => BattleData.eliteKilled,
            TaskActionType.BossKill => BattleData.bossKilled,
            TaskActionType.Merge => BattleData.mergeCount,
            TaskActionType.EarnBattleToken => BattleData.battleTokenEarned,
            TaskActionType.PassLevel => BattleData.isPassLevel ? 1 : 0,
            _ => 0,
        },
        _ => 1,
    };
}
