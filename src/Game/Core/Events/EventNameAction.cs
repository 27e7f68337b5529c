/*
 * Keys for EventManager; sender and listener meet only under the same text.
 */
namespace Gridhold;

public static class EventNameAction
{
    public const string EVENT_ON_ACTION = "OnAction";
    public const string EVENT_ON_BATTLE_ACTION = "OnBattleAction";
    public const string EVENT_ON_MERGEVIEW_REFRESH = "OnMergeViewRefresh";
}
