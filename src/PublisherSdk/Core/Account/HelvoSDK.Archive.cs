/*
 * Turns archive and account calls into coded messages for the native part, and its text answers
 * into strings, numbers and bools. Reads return at once through Invoke, while cloud and account
 * queries answer later through a callback under the code they were sent with. The storage status
 * is held in HVDUserData, where the getter, the setter and OnStorageStatus all write it.
 */
namespace Gridhold.PublisherSdk;

/// <summary>The player's data in the cloud, and the accounts that lead to it.</summary>
public sealed partial class HelvoSDK
{
    /// <summary>The storage has been settled; later news doesn't change it.</summary>
    private const int STORAGE_SETTLED = 2;

    private const string USER = "user_id", ARCHIVE = "archive_id";

    public static string CloudArchiveGetUserId() => Invoke(CLOUD_ARCHIVE_GET_USER_ID);

    public static string CloudArchiveGetData(string key) => Invoke(CLOUD_ARCHIVE_GET_DATA, key);

    public static void CloudArchiveSetData(string key, string? value) => Store(CLOUD_ARCHIVE_SET_DATA, key, value);

    public static void CASaveLocal(string key, string? value) => Store(CLOUD_ARCHIVE_SAVE_LOCAL, key, value);

    public static void CloudArchiveChooseStorage(bool isLocal) => Invoke(CLOUD_ARCHIVE_CHOOSE_STORAGE, isLocal ? SdkTexts.Yes : SdkTexts.No);

    public static string CloudArchiveGetLocalData(string key) => Invoke(CLOUD_ARCHIVE_GET_LOCALDATA, key);

    public static string CloudArchiveGetCloudData(string key) => Invoke(CLOUD_ARCHIVE_GET_CLOUDDATA, key);

    public static void CloudArchiveUpload(onBoolCallback? callback) => AskCloud("Upload", CLOUD_ARCHIVE_UPLOAD, callback);

    public static void CloudArchiveDelete(onBoolCallback? callback) => AskCloud("Deletion", CLOUD_ARCHIVE_DELETE, callback);

    public static void CAQueryCloud(onBoolCallback? callback) => AskCloud("Query", CLOUD_ARCHIVE_QUERY_CLOUD, callback);

    /// <summary>
    /// The archive's number is text here, while AAgentDefine takes it as an int. Both send it under
    /// the same key.
    /// </summary>
    public static void CAQueryCloudByID(string userid, string archiveID, onBoolCallback? callback) => AskCloud(
        "Query of another archive", CLOUD_ARCHIVE_QUERY_USERID, callback, HVUtil.GetJsonByHashtable(new Dictionary<string, string> { [USER] = userid, [ARCHIVE] = archiveID }));

    /// <summary>
    /// Sends no question; it only registers for the next status event. Any answer other than
    /// SdkTexts.Yes is heard as false.
    /// </summary>
    public static void CloudArchiveStatusListener(onBoolCallback? callback) =>
        HVUCallback.Instance.AddOnce(EV_CLOUD_ARCHIVE_STATUS, answer => callback?.Invoke(answer == SdkTexts.Yes));

    /// <summary>
    /// Writes the status without the check in OnStorageStatus, so a call with another value than 2
    /// lets later news change it again.
    /// </summary>
    public static void CASetCloudStorageStatus(int status)
    {
        HVDUserData.GetInstance().m_QueryCloudStorageStatus = status;
        Invoke(CLOUD_ARCHIVE_SET_STATUS, Write(status));
    }

    /// <summary>
    /// Reading has a side effect: the native part's answer replaces the kept status, even a settled
    /// one, and StorageListener isn't told.
    /// </summary>
    public static int CAGetCloudStorageStatus() =>
        HVDUserData.GetInstance().m_QueryCloudStorageStatus = HVUtil.ParseInt(Invoke(CLOUD_ARCHIVE_GET_STATUS));

    /// <summary>
    /// There is one place for a listener: a new one replaces the last, and null removes it.
    /// </summary>
    public static void CAMonitorCloudStorageStatus(onIntCallback? callback) => State.Instance.StorageListener = callback;

    /// <summary>Hears that the player is logged in to the cloud.</summary>
    public static void CACloudStorageLoginSuccess(onCallback? callback) => State.Instance.CloudLoginListener = callback;

    /// <summary>Whether the cloud may be offered in the player's country. It may be everywhere.</summary>
    public static bool CAIsCloudCountry() => true;

    public static void CASaveCloud() => Invoke(CLOUD_ARCHIVE_SAVE_CLOUD);

    /// <summary>All that the game has stored, by key. The native part tells it as "key=value&amp;key=value", each part escaped.</summary>
    public static Dictionary<string, string> CAGetGameStorage()
    {
        Dictionary<string, string> storage = [];
        foreach (string entry in HVUInvoke.Instance._CAGetGameStorage().Split('&'))
        {
            // Splitting comes before unescaping, so escaped separators survive: "a%26b=1%3D2"
            // gives the key "a&b" and the value "1=2". The limit of 2 keeps further equals signs
            // in the value. An entry without one is skipped, as is the empty entry of an empty
            // answer. Of duplicate keys the first wins.
            if (entry.Split('=', 2) is [var key, var value]) storage.TryAdd(Uri.UnescapeDataString(key), Uri.UnescapeDataString(value));
        }
        return storage;
    }

    /// <summary>The callback hears the account and its number.</summary>
    public static void AAgentQuery(onStrIntCallback? callback) => AskAccount(ACCOUNT_AGENT_QUERY, SdkTexts.None, callback);

    public static void AAgentRegist(string account_id, onStrIntCallback? callback) => AskAccount(ACCOUNT_AGENT_REGIST, account_id, callback);

    public static void AAgentVerify(string verification_code, string reg_req_id, onStrIntCallback? callback) => AskAccount(
        ACCOUNT_AGENT_VERIFY,
        HVUtil.GetJsonByHashtable(new Dictionary<string, string> { ["code"] = verification_code, ["request_id"] = reg_req_id }),
        callback);

    public static void AAgentDefine(string userid, int archiveID) => HVUInvoke.Send(ACCOUNT_AGENT_SET_USERID, (USER, userid), (ARCHIVE, archiveID));

    /// <summary>
    /// The name in "what" is only for the log; the code decides what is asked.
    /// </summary>
    private static void AskCloud(string what, int code, onBoolCallback? callback, string message = "")
    {
        HVLog.Log_CloudStorage(what, " begins");
        AskLater(code, isYes =>
        {
            HVLog.Log_CloudStorage(what, isYes ? " done" : " refused");
            callback?.Invoke(isYes);
        }, message);
    }

    private static void AskAccount(int code, string message, onStrIntCallback? callback)
    {
        // The listener is added before the question is sent, so an answer that comes during Invoke
        // still finds it.
        HVUCallback.Instance.AddOnce(code, answer =>
        {
            // "u42|7" gives the account "u42" and the number 7. Split returns at least one entry,
            // so parts[0] exists even for an empty answer; the callback then hears an empty
            // account.
            string[] parts = answer.Split('|');
            HVLog.Log_Account(parts[0].Length > 0 ? "The account agent knows the player" : "The account agent knows nobody");
            callback?.Invoke(parts[0], HVUtil.ParseInt(parts.ElementAtOrDefault(1)));
        });
        Invoke(code, message);
    }

    /// <summary>
    /// Refuses an empty key or a null value before anything reaches the native part. An empty value
    /// is let through and stored. The log names the key but not the value.
    /// </summary>
    private static void Store(int code, string key, string? value)
    {
        if (key.Length == 0 || value is null)
        {
            // If both are wrong, the missing value is what gets reported.
            string fault = value is null ? $"There is nothing to archive under \"{key}\"" : "Nothing can be archived without a key";
            // The same fault is an error for local saving but a warning for the cloud.
            if (code == CLOUD_ARCHIVE_SAVE_LOCAL) HVLog.Log_Error(fault);
            else HVLog.Log_Warning(fault);
            return;
        }
        HVLog.Log_CloudStorage(code == CLOUD_ARCHIVE_SAVE_LOCAL ? "Kept on the device: " : "Kept for the cloud: ", key);
        Invoke(code, key, value);
    }

    /// <summary>
    /// Takes in the status the native part reports and passes it to the one listener.
    /// </summary>
    private static void OnStorageStatus(string answer)
    {
        HVDUserData data = HVDUserData.GetInstance();
        // The check looks at the old status, so the news that brings 2 is still stored and told.
        // With 1 kept, "2" reaches the listener, and a "1" after it is dropped.
        if (data.m_QueryCloudStorageStatus == STORAGE_SETTLED) return;
        data.m_QueryCloudStorageStatus = HVUtil.ParseInt(answer);
        HVLog.Log_CloudStorage("The cloud's status is ", answer);
        State.Instance.StorageListener?.Invoke(data.m_QueryCloudStorageStatus);
    }
}
