namespace Gridhold.PublisherSdk;

/// <summary>What the SDK and a plug-in tell each other.</summary>
public enum E_EventId
{
    E_IPHONE_INVOKE = 0,
    E_FIREBASE_START = 1,
    E_FIREBASE_LOGEVENT = 2,
    E_FIREBASE_POSTEVENT = 3,
    E_FIREBASE_REMOTE_CONFIG = 4,
    E_FIREBASE_IAP_REVENUE = 5,
}
