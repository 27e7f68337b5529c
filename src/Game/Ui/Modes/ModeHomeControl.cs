/*
 * Turns a page name into a selection event. UIModeHome hands over its page names through Init on
 * its first activation; OnOpen then works out the neighbours and the direction from that list.
 * lastIndex carries the last opened position from call to call.
 */
namespace Gridhold;

/// <summary>Selects the home page to show. Pages lie side by side in the order of the list.</summary>
public static class ModeHomeControl
{
    public static int lastIndex = -1;
    public static List<string> listModeHome = [];

    public static void Init(List<string> listModeHome)
    {
        ModeHomeControl.listModeHome = listModeHome;
        lastIndex = -1;
    }

    public static void OnOpen(string targetPage)
    {
        int index = listModeHome.IndexOf(targetPage);
        // With pages a, b, c and lastIndex 0, opening c gives index 2, left b, right empty, and
        // isMovingLeft true since 0 < 2.
        var args = new UIModeHomeArgs
        {
            targetPage = targetPage,
            leftPage = index >= 1 ? listModeHome[index - 1] : "",
            rightPage = index < listModeHome.Count - 1 ? listModeHome[index + 1] : "",
            isMovingLeft = lastIndex < index,
        };
        lastIndex = index;
        EventManager.TriggerEvent(EventNameModeHome.EVENT_HOME_ONSELECT_UI, args);
    }

    public static void OnHideCurrentPage() =>
        EventManager.TriggerEvent(EventNameModeHome.EVENT_HOME_HIDE_CURRENT_UI, new UIModeHomeArgs());
}
