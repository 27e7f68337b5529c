using System.Reflection;
using System.Security.Cryptography;
using Newtonsoft.Json;

namespace Gridhold.PublisherSdk;

/// <summary>Holds the strategy document: the one that came with the game, or a newer copy from the network.</summary>
public sealed partial class HVOPStrategy : SdkService<HVOPStrategy>
{
    /// <summary>What is empty counts as left out.</summary>
    private static readonly JsonSerializerSettings format = new() { NullValueHandling = NullValueHandling.Ignore, ContractResolver = PlainContracts.Instance };

    private HVOPStrategyModel model = new();
    private bool isLoaded;

    /// <summary>The key that the build has locked the documents with.</summary>
    public static string Key { get; } = typeof(HVOPStrategy).Assembly.GetCustomAttributes<AssemblyMetadataAttribute>()
        .First(static setting => setting.Key == "StrategyKey").Value!;

    /// <summary>Loads the document, once. Without one nothing is offered.</summary>
    public void Init()
    {
        if (isLoaded) return;
        isLoaded = true;
        string name = "strategy_" + HelvoSDK.UTGetSDKPlatfrom();
        try
        {
            if (ReadShipped(name) is { } text) Use(text);
            else HVLog.Log_Error("There is no strategy document ", name);
        }
        catch (Exception exception) when (exception is JsonException or FormatException or CryptographicException)
        {
            HVLog.Log_Error("The strategy document ", name, " can't be read: ", exception.Message);
        }
        if (GetVersion() is { Length: > 0 } version) TakeOnline(version);
    }

    /// <summary>Puts a document in place of the present one. What is no document throws, and changes nothing.</summary>
    public void Use(string json) => Use(Parse(json));

    /// <summary>The text of a document that the build has put into the program, or none.</summary>
    public static string? ReadShipped(string name)
    {
        using Stream? resource = typeof(HVOPStrategy).Assembly.GetManifestResourceStream(name);
        return resource is null ? null : HVUtil.Decrypt(new StreamReader(resource).ReadToEnd(), Key);
    }

    private void Use(HVOPStrategyModel document)
    {
        document.OPSNODE = [.. document.OPSNODE.SelectMany(Split)];
        model = document;
        isLoaded = true;
    }

    /// <summary>Takes the newer copy that is found under the document's version. A broken one, or one without offers, doesn't count.</summary>
    private void TakeOnline(string version)
    {
        string text = HVUInvoke.Instance.GetOnlineConfig(HVDConstant.ONLINE_NAME_OPS + version);
        HVLog.Log_Strategy_Color(1, "The strategy ", version, text.Length == 0 ? " has no newer copy" : " has a newer copy");
        if (text.Length == 0) return;
        try
        {
            HVOPStrategyModel online = Parse(text);
            if (online is { VERSION.Count: > 0, OPSNODE.Count: > 0, OPSITEMLIST.Count: > 0 }) Use(online);
            else HVLog.Log_Error("The newer copy of the strategy ", version, " isn't whole and isn't used");
        }
        catch (JsonException exception)
        {
            HVLog.Log_Error("The newer copy of the strategy ", version, " can't be read and isn't used: ", exception.Message);
        }
    }

    private static HVOPStrategyModel Parse(string json)
    {
        HVOPStrategyModel document = JsonConvert.DeserializeObject<HVOPStrategyModel>(json, format) ?? throw new JsonSerializationException("It is empty");
        document.DropEmptyEntries();
        return document;
    }

    /// <summary>An entry may serve several nodes: each gets its own.</summary>
    private static IEnumerable<HVOPSNodeModel> Split(HVOPSNodeModel node) =>
        node.NODE.Length == 0 ? []
        : node.NODE.Contains(StrategyTexts.ListSeparator) ? node.NODE.Split(StrategyTexts.ListSeparator).Select(node.WithName)
        : [node];
}
