using Newtonsoft.Json;

namespace Gridhold.PublisherSdk;

/// <summary>The one record, kept as a text among the device's settings.</summary>
public sealed partial class HVDUserData
{
    public const string STR_SAVE_KEY = "HVCLocalData";

    private const string ARCHIVE_KEY = "HVCLocalArchive";
    private const string UNREADABLE_KEY = "HVCLocalData_unreadable";

    private static readonly JsonSerializerSettings format = new()
    {
        NullValueHandling = NullValueHandling.Ignore,
        ContractResolver = PlainContracts.Instance,
        Converters = { new PairListConverter<string, int>(), new PairListConverter<string, string>(), new PairListConverter<int, int>() },
    };

    /// <summary>Ask each time: a reload puts another record in its place.</summary>
    public static HVDUserData GetInstance()
    {
        if (Holder.Instance.Data is null) SetData();
        return Holder.Instance.Data!;
    }

    /// <summary>Takes the record from a text, or else from the device. An unreadable text changes nothing.</summary>
    public static void SetData(string? text = null)
    {
        bool isOwn = string.IsNullOrEmpty(text);
        if (isOwn) text = Prefs.GetString(STR_SAVE_KEY);
        if (Read(text!) is { } data) Holder.Instance.Data = data;
        // The next save would overwrite what might still be rescued.
        else if (isOwn && text!.Length > 0) Prefs.SetString(UNREADABLE_KEY, text);
        Holder.Instance.Data ??= new HVDUserData();
    }

    /// <summary>Goes back to what the archive holds, if that can be read.</summary>
    public static void ReloadData() => SetData(HelvoSDK.CloudArchiveGetData(ARCHIVE_KEY));

    /// <summary>Nothing else writes the record: it runs when the player turns away, and when a purchase mustn't be forgotten.</summary>
    public void Save()
    {
        m_Long_Test = Time.GetTimestampToLocal();
        string text = JsonConvert.SerializeObject(this, format);
        Prefs.SetString(STR_SAVE_KEY, text);
        HelvoSDK.CloudArchiveSetData(ARCHIVE_KEY, text);
        HelvoSDK.CASaveLocal(ARCHIVE_KEY, text);
    }

    private static HVDUserData? Read(string text)
    {
        if (text.Length == 0) return null;
        try
        {
            return JsonConvert.DeserializeObject<HVDUserData>(text, format);
        }
        catch (JsonException exception)
        {
            Log.Warning($"What the SDK knew about the player can't be read: {exception.Message}");
            return null;
        }
    }

    private sealed class Holder : SdkService<Holder>
    {
        public HVDUserData? Data;
    }
}
