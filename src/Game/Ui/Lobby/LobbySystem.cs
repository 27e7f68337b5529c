/*
 * Announces the return to the lobby as an action event, while Init has nothing to wait for.
 */
namespace Gridhold;

/// <summary>The home screen.</summary>
public sealed class LobbySystem : Singleton<LobbySystem>
{
    public Task Init() => Task.CompletedTask;

    public void Open() => EventManager.TriggerEvent(EventNameAction.EVENT_ON_ACTION, new ActionArgs { action = ActionType.OnBackToLobby });
}
