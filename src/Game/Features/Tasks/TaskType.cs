/*
 * Tells the daily bar from the weekly one when TaskViewReward sends a claim to TaskSystem.
 */
namespace Gridhold;

public enum TaskType
{
    None = 0,
    DailyTask = 1,
    WeeklyTask = 2,
    Achievenment = 3,
    OnBoardingTask = 4,
}
