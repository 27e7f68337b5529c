/*
 * Event keys by which ChestSystem has UIChest show a chest or its results.
 */
namespace Gridhold;

public static class ChestEventName
{
    public const string EVENT_CHEST_REFRESH_UI = "EVENT_CHEST_REFRESH_UI";
    public const string EVENT_CHEST_RESULT_UI = "EVENT_CHEST_RESULT_UI";
}
