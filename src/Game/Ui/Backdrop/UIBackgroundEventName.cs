/*
 * Names the events that UIBackgroundControl sends and UIBackground listens to.
 */
namespace Gridhold;

public static class UIBackgroundEventName
{
    public const string UI_BG_SHOW = "UI_BG_SHOW";
    public const string UI_BG_HIDE = "UI_BG_HIDE";
    public const string UI_BG_REFRESH = "UI_BG_REFRESH";
}
