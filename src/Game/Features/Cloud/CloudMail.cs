using Newtonsoft.Json;

namespace Gridhold;

/// <summary>The player's mailbox at the service. It exists once the player has logged in. Answers are handed on as they come.</summary>
public sealed class CloudMail : Singleton<CloudMail>
{
    public Task OnGetMail(int userID, string languageType, Action<string> onSuccess) =>
        OnPostFunction(JsonConvert.SerializeObject(new { action = "Get", userID, languageType, isDev = CloudFunction.IsDev }), onSuccess);

    public Task OnChangeMailStatus(int userID, int mailID, int status, Action<string> onSuccess) =>
        OnPostFunction(JsonConvert.SerializeObject(new { action = "Change", userID, mailID, status, isDev = CloudFunction.IsDev }), onSuccess);

    /// <summary>The service decides which mails go.</summary>
    public Task OnDeleteMail(int userID, Action<string> onSuccess) =>
        OnPostFunction(JsonConvert.SerializeObject(new { action = "Delete", userID, isDev = CloudFunction.IsDev }), onSuccess);

    public Task OnReceiveMail(int userID, IReadOnlyList<int> mailIDs, Action<string> onSuccess) =>
        OnPostFunction(JsonConvert.SerializeObject(new { action = "Receive", userID, mailIDs, isDev = CloudFunction.IsDev }), onSuccess);

    private static Task OnPostFunction(string jsonData, Action<string> onSuccess) => CloudFunction.PostCloudFunctionAsync(
        CloudFunctionAPI.GetFunctionUrl(CloudFunctionNames.F_MAIL), jsonData, onSuccess, null, null, null, needLoading: false);
}
