namespace Gridhold;

public static class EventNameGear
{
    public const string EVENT_GEAR_INIT = "EVENT_GEAR_INIT";
    public const string EVENT_GEAR_REFRESH_UI = "EVENT_GEAR_REFRESH_UI";
    public const string EVENT_GEAR_EDIT_REFRESH_UI = "EVENT_GEAR_EDIT_REFRESH_UI";
    public const string EVENT_GEAR_EDIT_REFRESH_CHANGE = "EVENT_GEAR_EDIT_REFRESH_CHANGE";
    public const string EVENT_GEAR_EDIT_WAITING = "EVENT_GEAR_EDIT_WAITING";
    public const string EVENT_GEAR_EDIT_REFRESH_POWER = "EVENT_GEAR_EDIT_REFRESH_POWER";
    public const string EVENT_GEAR_INFO_REFRESH_UI = "EVENT_GEAR_INFO_REFRESH_UI";
    public const string EVENT_GEAR_INFO_LEVEL_CHANGE = "EVENT_GEAR_INFO_LEVEL_CHANGE";
    public const string EVENT_GEAR_INFO_STAR_CHANGE = "EVENT_GEAR_INFO_STAR_CHANGE";
    public const string EVENT_GEAR_ONEQUIP_UI = "EVENT_GEAR_ONEQUIP_UI";
    public const string EVENT_GEAR_UNLOCK_UI = "EVENT_GEAR_UNLOCK_UI";

    public const int MAX_GEAR_STAR = 10;
    public const int MAX_GEAR_EQUIP = 6;
}
