namespace Gridhold;

/// <summary>The copy of the player's record at the service. It exists once the player has logged in.</summary>
public sealed class CloudProgress : Singleton<CloudProgress>
{
    public void OnUploadProgress(Action success, Action onFailure, Action onTimeout) => onFailure();

    public void OnDownloadProgress(string udid, Action<string> onSuccess, Action onFailure, Action onNoData, Action onTimeout) => onNoData();
}
