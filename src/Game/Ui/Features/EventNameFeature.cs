/*
 * Names the feature events; FeatureEntranceHandler builds its bar on the first and again on the
 * second.
 */
namespace Gridhold;

public static class EventNameFeature
{
    public const string EVENT_FEATURE_LOCKER_INIT_UI = "EVENT_FEATURE_LOCKER_INIT_UI";
    public const string EVENT_FEATURE_UNLOCK_TRIGGER_UI = "EVENT_FEATURE_UNLOCK_TRIGGER_UI";
    public const string EVENT_FEATURE_UNLOCK_OPEN_UI = "EVENT_FEATURE_UNLOCK_OPEN_UI";
}
