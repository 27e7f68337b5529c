/*
 * Holds popup event names; the values differ from the constants' names, so refer to the constants.
 */
namespace Gridhold;

public static class EventNamePopup
{
    public const string EVENT_POPUP_UI = "OnPopupUI";
    public const string EVENT_CLOSE_ALL_POPUP_UI = "OnCloseAllPopupUI";
    public const string EVENT_CLOSE_BY_NAME = "OnCloseByName";
}
