using System.Collections.Concurrent;
using System.Security.Cryptography;
using System.Text;
using System.Xml;

namespace Gridhold.Engine;

/// <summary>The pictures of content/art and the atlases made of them: one for each folder directly below it.</summary>
internal sealed class ArtFolder
{
    private const string PartsFolder = "parts";

    private readonly Dictionary<string, List<string>> filesByGroup = new(StringComparer.Ordinal);
    private readonly Dictionary<string, string> files = [];
    private readonly Dictionary<string, string> parts = [];
    private readonly ConcurrentDictionary<string, Lock> locks = [];
    private readonly string? palettes;
    private readonly Lazy<byte[]> shared;

    public ArtFolder()
    {
        shared = new Lazy<byte[]>(StampShared);
        string root = Path.Combine(Content.Root, "art");
        if (!Directory.Exists(root)) return;
        foreach (string path in Directory.EnumerateFiles(root, "*.svg", SearchOption.AllDirectories).Order(StringComparer.Ordinal))
        {
            string name = Path.GetFileNameWithoutExtension(path);
            string relative = Path.GetRelativePath(root, path);
            int slash = relative.IndexOf(Path.DirectorySeparatorChar, StringComparison.Ordinal);
            string group = slash < 0 ? "" : relative[..slash];
            Dictionary<string, string> kind = group == PartsFolder ? parts : files;
            if (!kind.TryAdd(name, path)) ContentFaults.Report(Content.Display(path), 1, $"{Content.Display(kind[name])} has the same name");
            if (group == PartsFolder) continue;
            if (!filesByGroup.TryGetValue(group, out List<string>? members)) filesByGroup[group] = members = [];
            members.Add(path);
            GroupOf[name] = group;
        }
        string colors = Path.Combine(root, "palettes.xml");
        if (File.Exists(colors)) palettes = colors;
    }

    public IEnumerable<string> Groups => filesByGroup.Keys;

    public IEnumerable<string> Files => files.Values;

    private Dictionary<string, string> GroupOf { get; } = [];

    /// <summary>The group that holds an address. A variant's address begins with its file's name.</summary>
    public string? FindGroup(string address)
    {
        for (string name = address; ;)
        {
            if (GroupOf.TryGetValue(name, out string? group)) return group;
            int end = name.LastIndexOf('_');
            if (end <= 0) return null;
            name = name[..end];
        }
    }

    /// <summary>The sprites of a group: from the cache if its files are the same as then, otherwise drawn now.</summary>
    public List<Sprite> Load(string group, float density, string cacheFolder)
    {
        lock (locks.GetOrAdd(group, static _ => new Lock())) return LoadAlone(group, density, cacheFolder);
    }

    /// <summary>Draws a group now, unless the cache has it or no room for it.</summary>
    public void Prepare(string group, float density, string cacheFolder)
    {
        string path = PathOf(group, density, cacheFolder);
        if (!File.Exists(path) && SpareFile.HasRoom(path)) Load(group, density, cacheFolder);
    }

    /// <summary>The pictures of a group; those with faults are logged and left out.</summary>
    public List<ArtPicture> Read(string group)
    {
        var reader = new ArtReader(new ArtColors(palettes), parts.GetValueOrDefault);
        var pictures = new List<ArtPicture>();
        foreach (string path in filesByGroup.GetValueOrDefault(group) ?? [])
        {
            try
            {
                pictures.AddRange(reader.Read(path));
            }
            catch (FormatException exception)
            {
                ContentFaults.Report(Content.Display(reader.Place.File), reader.Place.Line, exception.Message);
            }
            catch (XmlException exception)
            {
                ContentFaults.Report(Content.Display(reader.Place.File), exception.LineNumber, exception.Message);
            }
        }
        return pictures;
    }

    private List<Sprite> LoadAlone(string group, float density, string cacheFolder)
    {
        string path = PathOf(group, density, cacheFolder);
        if (AtlasFile.Read(path) is { } kept) return kept;
        List<Sprite> drawn = Draw(group, density, path);
        // Drawing takes far more memory than the game does, which would otherwise keep it for a long time.
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive);
        return drawn;
    }

    private string PathOf(string group, float density, string cacheFolder) =>
        Path.Combine(cacheFolder, $"{(group.Length == 0 ? "_" : group)}-{density:0.##}-{Stamp(group)}.atlas");

    private List<Sprite> Draw(string group, float density, string path)
    {
        AtlasData atlas = AtlasBaker.Bake(Read(group), density);
        SpareFile.DeleteOld(path, $"{(group.Length == 0 ? "_" : group)}-{density:0.##}-*");
        return (AtlasFile.Write(path, atlas) ? AtlasFile.Read(path) : null) ?? AtlasFile.Keep(atlas);
    }

    /// <summary>Differs whenever any file that goes into the group does.</summary>
    private string Stamp(string group)
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        foreach (string path in filesByGroup[group]) Add(hash, path);
        hash.AppendData(shared.Value);
        return Convert.ToHexStringLower(hash.GetHashAndReset().AsSpan(0, 8));
    }

    /// <summary>What goes into all groups: parts and colours.</summary>
    private byte[] StampShared()
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        foreach (string path in parts.Values) Add(hash, path);
        if (palettes is not null) Add(hash, palettes);
        foreach ((string name, Rgba color) in Styles.Colors) hash.AppendData(Encoding.UTF8.GetBytes($"{name}{color}"));
        return hash.GetHashAndReset();
    }

    private static void Add(IncrementalHash hash, string path)
    {
        hash.AppendData(Encoding.UTF8.GetBytes(Path.GetFileName(path)));
        hash.AppendData(File.ReadAllBytes(path));
    }
}
