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
    AutoEvent = 13,
    ABTest = 14,
    DynamicLevel = 15,
    Push = 16,
    Time = 17,
    Test = 18,
    Ranking = 19,
    Guild = 20,
    Game = 22,
}
