namespace Gridhold.PublisherSdk;

/// <summary>The channel by which a message leaves.</summary>
public enum EnumEvent
{
    USEREVENT = 0,
    GAEVENT = 1,
    ADJUST = 2,
    ADJUST_PARAMS = 3,
    FIREBASE = 4,
}
