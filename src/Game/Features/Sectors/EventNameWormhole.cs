/*
 * Holds the key under which WormholeSystem hands its UIWormholeArgs to UIWormhole.
 */
namespace Gridhold;

public static class EventNameWormhole
{
    public const string EVENT_WORMHOLE_OPEN_UI = "EVENT_WORMHOLE_OPEN_UI";
}
