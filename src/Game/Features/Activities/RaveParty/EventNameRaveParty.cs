/*
 * Holds the EventManager keys for the party's page; use the constants on both ends, as the
 * spelling of the strings is uneven and a retyped one would not match.
 */
namespace Gridhold;

public static class EventNameRaveParty
{
    public const string RAAVE_PARTY_REFRESH_UI = "RAAVE_PARTY_REFRESH_UI";
    public const string RAAVE_PARTY_REFRESH_LEVEL = "RAAVE_PARTY_REFRESH_LEVEL";
    public const string RAAVE_PARTY_REFRESH_COUNT = "RAAVE_PARTY_REFRESH_COUNT";
    public const string RAAVE_PARTY_REFRESH_LEVEL_REWARD = "RAAVE_PARTY_REFRESH_LEVEL_REWARD";
    public const string RAAVE_PARTY_REFRESH_TAKE_LEVEL = "RAAVE_PARTY_REFRESH_TAKE_LEVEL";

    /// <summary>The event has ended while its page is open.</summary>
    public const string RAVE_PARTY_OVER = "RAVE_PARTY_OVER";
}
