using Newtonsoft.Json;

namespace Gridhold;

/// <summary>The copy of the player's record at the service. It exists once the player has logged in.</summary>
public sealed class CloudProgress : Singleton<CloudProgress>
{
    /// <summary>Sends the record as it is now.</summary>
    /// <param name="onConflict">The service has a newer one. Without it this is a failure like any other.</param>
    public void OnUploadProgress(Action success, Action onFailure, Action onTimeout, Action? onConflict = null) => Ask(
        new { action = "Upload", GameData.userData.userAccount.udid, data = SaveFormat.WriteCompact(GameData.userData), isDev = CloudFunction.IsDev },
        _ => success(),
        onConflict ?? onFailure,
        onFailure,
        onTimeout);

    /// <summary>Fetches the record of any account.</summary>
    public void OnDownloadProgress(string udid, Action<string> onSuccess, Action onFailure, Action onNoData, Action onTimeout) =>
        Ask(new { action = "Download", udid, isDev = CloudFunction.IsDev }, onSuccess, onFailure, onNoData, onTimeout);

    private static void Ask(object request, Action<string> onSuccess, Action onConflict, Action onFailure, Action onTimeout) => CloudFunction.PostCloudFunctionAsync(
        CloudFunctionAPI.GetFunctionUrl(CloudFunctionNames.F_PROGRESS_SYNC), JsonConvert.SerializeObject(request), onSuccess, onConflict, onFailure, onTimeout, needLoading: true).Forget();
}
