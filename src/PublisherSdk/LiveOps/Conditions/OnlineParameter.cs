namespace Gridhold.PublisherSdk;

/// <summary>A value that can be changed from afar: `online_int_5_revive_level` is the online value `revive_level`, or else 5.</summary>
public static class OnlineParameter
{
    private const string Prefix = "online";

    public static bool IsOnLineP(string value) => value.StartsWith(Prefix, StringComparison.Ordinal);

    /// <summary>What a value stands for; an ordinary value stands for itself.</summary>
    public static string Read(string value)
    {
        if (!IsOnLineP(value)) return value;
        if (value.Split('_', 4) is not [_, _, var fallback, var key]) return SdkTexts.None;
        string online = HelvoSDK.UTGetOnlineConfig(key);
        return online.Length > 0 ? online : fallback;
    }
}
