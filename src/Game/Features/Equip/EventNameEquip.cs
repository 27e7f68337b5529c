/*
 * Names the events that carry EquipSystem's state to the page. A sender and its listeners have to
 * agree on the argument type for each name.
 */
namespace Gridhold;

public static class EventNameEquip
{
    public const string EVENT_EQUIP_INIT = "EVENT_EQUIP_INIT";
    public const string EVENT_EQUIP_REFRESH_UI = "EVENT_EQUIP_REFRESH_UI";
    public const string EVENT_EQUIP_INFO_REFRESH = "EVENT_EQUIP_INFO_REFRESH";
    public const string EVENT_EQUIP_UPGRADE_REFRESH = "EVENT_EQUIP_UPGRADE_REFRESH";
    public const string EVENT_EQUIP_RESET_REFRESH = "EVENT_EQUIP_RESET_REFRESH";
    public const string EVENT_EQUIP_FILTER_REFRESH = "EVENT_EQUIP_FILTER_REFRESH";
    public const string EVENT_EQUIP_MERGE_REFRESH = "EVENT_EQUIP_MERGE_REFRESH";
    /// <summary>
    /// Keeps the candidate views that the refresh above builds.
    /// </summary>
    public const string EVENT_EQUIP_MERGE_CHANGE_REFRESH = "EVENT_EQUIP_MERGE_CHANGE_REFRESH";
}
