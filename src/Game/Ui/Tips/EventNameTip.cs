/*
 * Names the event that carries a tip from TipManager to UITip.
 */
namespace Gridhold;

public static class EventNameTip
{
    public const string EVENT_TIP_ON_UI = "EVENT_TIP_ON_UI";
}
