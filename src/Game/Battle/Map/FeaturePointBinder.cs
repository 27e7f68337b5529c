using System.Text.RegularExpressions;
using Newtonsoft.Json;
using Newtonsoft.Json.Serialization;

namespace Gridhold;

/// <summary>The types that a map file may name. It comes from outside the program, so it gets to create nothing else.</summary>
public sealed partial class FeaturePointBinder : ISerializationBinder
{
    private static readonly Type[] known =
    [
        typeof(LevelRawData),
        typeof(SpawnPointArgs),
        typeof(FeaturePointArgs),
        typeof(SupplyPointArgs),
        typeof(OrderedDictionary<string, OrderedDictionary<string, List<string>>>),
        typeof(OrderedDictionary<string, List<string>>),
        typeof(OrderedDictionary<int, List<string>>),
    ];

    public Type BindToType(string? assemblyName, string typeName)
    {
        foreach (Type type in known)
        {
            if (typeName == type.Name || typeName == FullName(type)) return type;
        }
        throw new JsonSerializationException($"A map can't hold a {typeName}");
    }

    public void BindToName(Type serializedType, out string? assemblyName, out string? typeName)
    {
        bool isFeature = typeof(FeaturePointArgs).IsAssignableFrom(serializedType);
        assemblyName = isFeature ? null : serializedType.Assembly.GetName().Name;
        typeName = isFeature ? serializedType.Name : FullName(serializedType);
    }

    /// <summary>Without the versions of the modules, which change with every update of the platform.</summary>
    private static string FullName(Type type) => Versions().Replace(type.FullName!, "");

    [GeneratedRegex(@", Version=[^\]]*")]
    private static partial Regex Versions();
}
