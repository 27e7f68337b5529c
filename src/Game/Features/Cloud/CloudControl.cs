namespace Gridhold;

/// <summary>Logs the player in, and brings along what a logged-in player can ask for.</summary>
public sealed class CloudControl : Component
{
    /// <summary>The first callback hears whether the player is new to the service.</summary>
    public void Init(Action<bool> onSuccess, Action onFailure, Action onTimeout)
    {
        CloudAccount account = Object.AddComponent<CloudAccount>();
        Object.AddComponent<CloudMail>();
        Object.AddComponent<CloudProgress>();
        account.Init(onSuccess, onFailure, onTimeout);
    }
}
