namespace Gridhold.PublisherSdk;

/// <summary>What a line of the SDK's log is about.</summary>
public enum Enum_Log
{
    AutoCheckout = 0,
    Adjust = 1,
    DeepLink = 2,
    Firebase = 3,
    CloudStorage = 4,
    AppleLogin = 5,
    FBLogin = 6,
    Antiaddiction = 7,
    Account = 8,
    Event = 9,
    Strategy = 10,

    /// <summary>Why something isn't offered.</summary>
    Strategy_1 = 11,

    /// <summary>Details.</summary>
    Strategy_2 = 12,

    AutoEvent = 13,
    ABTest = 14,
    DynamicLevel = 15,
    Push = 16,
    Time = 17,
    Test = 18,
    Ranking = 19,
    Guild = 20,
    Thread = 21,
    Game = 22,
    Warning = 23,
    Error = 24,
}
