/*
 * Holds the names of two interface effect events as constants.
 */
namespace Gridhold;

public static class EventNameVFX
{
    public const string EVENT_ON_VFX_UI = "OnVFXUI";
    public const string EVENT_ON_VFX_UI_FLYER = "OnUIVFXFlyerUI";
}
