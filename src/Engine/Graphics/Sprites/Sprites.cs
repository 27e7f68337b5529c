namespace Gridhold.Engine;

/// <summary>
/// All sprites by address: the name of their picture file in content/art, with the variant's name where a file holds
/// several. A folder's pictures are drawn together when the first of them is wanted, and kept for the next start.
/// </summary>
public static class Sprites
{
    private static readonly Dictionary<string, Sprite> sprites = [];
    private static readonly HashSet<string> loaded = [];
    private static ArtFolder? folder;
    private static float density = 1f;

    static Sprites() => Content.Changed += Forget;

    /// <summary>Where drawn pictures are kept.</summary>
    public static string CacheFolder { get; set; } = Path.Combine(Path.GetTempPath(), "engine-art");

    /// <summary>Drawn pixels for one pixel of the virtual screen. Pictures drawn for another density are drawn again.</summary>
    public static float Density
    {
        get => density;
        set
        {
            if (density == value) return;
            density = value;
            foreach (string group in loaded) Load(group);
        }
    }

    /// <summary>Every address, in alphabetical order.</summary>
    public static IReadOnlyList<string> Addresses => [.. Folder.Files.SelectMany(ArtReader.Addresses).Order(StringComparer.Ordinal)];

    private static ArtFolder Folder => folder ??= new ArtFolder();

    /// <summary>The sprite of this address, or none.</summary>
    public static Sprite? Find(string address)
    {
        if (sprites.TryGetValue(address, out Sprite? sprite)) return sprite;
        if (Folder.FindGroup(address) is not { } group || !loaded.Add(group)) return null;
        Load(group);
        return sprites.GetValueOrDefault(address);
    }

    public static bool Exists(string address) => Find(address) is not null;

    /// <summary>
    /// Draws in the background what was never drawn in this density, so that after the first start no page has to wait
    /// for its pictures.
    /// </summary>
    internal static Task Prepare()
    {
        (ArtFolder art, float wanted, string cache) = (Folder, density, CacheFolder);
        _ = Styles.Colors;
        return Task.Run(() =>
        {
            foreach (string group in art.Groups) art.Prepare(group, wanted, cache);
        });
    }

    /// <summary>Reads all picture files; what is wrong with one is reported.</summary>
    internal static void ReadAll()
    {
        foreach (string group in Folder.Groups) Folder.Read(group);
    }

    private static void Load(string group)
    {
        foreach (Sprite sprite in Folder.Load(group, density, CacheFolder))
        {
            if (!sprites.TryGetValue(sprite.Name, out Sprite? known))
            {
                sprites[sprite.Name] = sprite;
                continue;
            }
            // Renderers hold the sprites, so a new drawing goes into the old ones.
            known.Texture!.Dispose();
            known.Place(sprite.Texture!, sprite.Source, sprite.Visible);
        }
    }

    private static void Forget()
    {
        sprites.Clear();
        loaded.Clear();
        folder = null;
    }
}
