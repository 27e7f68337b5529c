/*
 * Holds the string keys of unit and summon events; CheckDeath passes EVENT_UNIT_ON_DEAD to
 * EventManager.TriggerEvent, and a listener must use the same string.
 */
namespace Gridhold;

public static class EventNameUnit
{
    public const string EVENT_UNIT_ON_SPAWN = "EVENT_UNIT_ON_SPAWN";
    public const string EVENT_UNIT_ON_DEAD = "EVENT_UNIT_ON_DEAD";
    public const string EVENT_UNIT_ON_FLUSHTARGET = "EVENT_UNIT_ON_FLUSHTARGET";
    public const string EVENT_SUMMON_ON_BUFF_UPDATE = "EVENT_SUMMON_ON_BUFF_UPDATE";
    public const string EVENT_SUMMON_ON_SUMMONNEE_REMOVE = "EVENT_SUMMON_ON_SUMMONNEE_REMOVE";
}
