/*
 * The event's text differs from the constant's name, so refer to the constant.
 */
namespace Gridhold;

public static class EventNameItem
{
    public const string EVENT_ON_ITEM_CHANGED = "OnEventItemChanged";
}
