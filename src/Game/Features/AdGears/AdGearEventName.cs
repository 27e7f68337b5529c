namespace Gridhold;

public static class AdGearEventName
{
    public const string EVENT_AD_GEAR_INIT_UI = "EVENT_AD_GEAR_INIT_UI";
    public const string EVENT_AD_GEAR_REFRESH_UI = "EVENT_AD_GEAR_REFRESH_UI";
}
