using Newtonsoft.Json;

namespace Gridhold.Engine;

/// <summary>
/// Data assets: the public fields of a record as JSON, enums by name or number. A field that doesn't exist or fit is
/// reported with its line and left out.
/// </summary>
public static class DataAssets
{
    public static T? Load<T>(string address) where T : class =>
        Content.Find("data", address) is { } path ? Read<T>(File.ReadAllText(path), Content.Display(path)) : null;

    public static bool Exists(string address) => Content.Find("data", address) is not null;

    /// <summary>Reads JSON text; <paramref name="source"/> names it in messages.</summary>
    public static T? Read<T>(string json, string source) where T : class
    {
        var settings = new JsonSerializerSettings
        {
            TypeNameHandling = TypeNameHandling.None,
            ContractResolver = PlainContracts.Instance,
            MissingMemberHandling = MissingMemberHandling.Error,
            ObjectCreationHandling = ObjectCreationHandling.Replace,
            Converters = { new ValueConverter() },
            Error = (_, args) => Report(args, source),
        };
        return JsonConvert.DeserializeObject<T>(json, settings);
    }

    private static void Report(Newtonsoft.Json.Serialization.ErrorEventArgs args, string source)
    {
        // The same fault rises through every object around it; it is told where it happened.
        if (args.CurrentObject == args.ErrorContext.OriginalObject)
        {
            int line = args.ErrorContext.Error switch
            {
                JsonReaderException reader => reader.LineNumber,
                JsonSerializationException serialization => serialization.LineNumber,
                _ => 0,
            };
            Log.Error($"{source}({line}): {args.ErrorContext.Error.Message}");
        }
        args.ErrorContext.Handled = true;
    }
}
