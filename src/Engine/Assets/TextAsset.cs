/*
 * Finds a text file by its name without extension in one of three content folders and reads it
 * whole when the object is made. Assets registers Load, Find and Addresses for this type.
 */
namespace Gridhold.Engine;

/// <summary>A text file of content/tables, content/maps or content/data.</summary>
public sealed class TextAsset(string name, string path)
{
    /// <summary>
    /// The order decides: a name in both tables and data gives the file in tables.
    /// </summary>
    private static readonly string[] homes = ["tables", "maps", "data"];

    public string Name { get; } = name;

    /// <summary>The file, for messages.</summary>
    public string Path { get; } = path;

    public string Text { get; } = File.ReadAllText(path);

    internal static TextAsset? Load(string address) => Find(address) is { } path ? new TextAsset(address, path) : null;

    internal static string? Find(string address)
    {
        foreach (string home in homes)
        {
            if (Content.Find(home, address) is { } path) return path;
        }
        return null;
    }

    internal static IEnumerable<string> Addresses() => homes.SelectMany(home => Content.Files(home).Keys);
}
