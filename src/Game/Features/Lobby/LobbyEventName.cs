/*
 * Names the events that LobbySystem triggers and UILobby listens for.
 */
namespace Gridhold;

public static class LobbyEventName
{
    public const string EVENT_LOBBY_REFRESH_UI = "EVENT_LOBBY_REFRESH_UI";
    public const string EVENT_LOBBY_SHOW_BOTTOM = "EVENT_LOBBY_SHOW_BOTTOM";
}
