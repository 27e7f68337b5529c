/*
 * Names the events of team editing and of the battle's start, for those who raise them and those
 * who listen, and sets the size of a team.
 */
namespace Gridhold;

public static class EventNamePawnBattle
{
    public const string EVENT_PAWN_EDIT_OPEN = "EVENT_PAWN_EDIT_OPEN";
    public const string EVENT_PAWN_BATTLE_REFRESH_UI = "EVENT_PAWN_BATTLE_REFRESH_UI";
    public const string EVENT_PAWN_BATTLE_IN_EQUIPING = "EVENT_PAWN_BATTLE_IN_EQUIPING";
    public const string EVENT_PAWN_BATTLE_IN_EQUIPING_END = "EVENT_PAWN_BATTLE_IN_EQUIPING_END";
    public const string EVENT_PAWN_BATTLE_FOMATION_TYPE_REFRESH = "EVENT_PAWN_BATTLE_FOMATION_TYPE_REFRESH";
    public const string EVENT_PAWN_BATTLE_START_MOVE = "EVENT_PAWN_BATTLE_START_MOVE";

    /// <summary>
    /// Places are numbered from 0 to 4.
    /// </summary>
    public const int EQUIP_SLOT_COUNT = 5;
}
