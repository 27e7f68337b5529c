namespace Gridhold.Engine;

/// <summary>The folder of authored files: beside the program when published, at the head of the source tree otherwise.</summary>
public static class Content
{
    private static readonly Dictionary<string, Dictionary<string, string>> folders = [];
    private static string? root;

    /// <summary>Raised when another content folder was chosen, so that caches start afresh.</summary>
    public static event Action? Changed;

    /// <summary>Setting it drops everything known about the files before.</summary>
    public static string Root
    {
        get => root ??= FindRoot();
        set
        {
            root = value;
            lock (folders) folders.Clear();
            Changed?.Invoke();
        }
    }

    /// <summary>The path of the file named <paramref name="name"/> (without extension) anywhere below a folder, or none.</summary>
    public static string? Find(string folder, string name) => Index(folder).GetValueOrDefault(name);

    /// <summary>All names below a folder with their paths, in the order of their paths.</summary>
    public static IReadOnlyDictionary<string, string> Files(string folder) => Index(folder);

    /// <summary>The paths of all files below a folder, also of those that share a name.</summary>
    public static string[] Paths(string folder)
    {
        string path = Path.Combine(Root, folder);
        if (!Directory.Exists(path)) return [];
        string[] found = Array.FindAll(
            Directory.GetFiles(path, "*", SearchOption.AllDirectories), static file => !file.EndsWith(".md", StringComparison.Ordinal));
        Array.Sort(found, StringComparer.Ordinal);
        return found;
    }

    /// <summary>The path as written in messages: from the content folder's parent, with forward slashes.</summary>
    public static string Display(string path) =>
        Path.GetRelativePath(Path.GetDirectoryName(Path.GetFullPath(Root))!, path).Replace('\\', '/');

    private static Dictionary<string, string> Index(string folder)
    {
        // Data may be read on other threads.
        lock (folders)
        {
            if (folders.TryGetValue(folder, out Dictionary<string, string>? files)) return files;
            files = folders[folder] = [];
            foreach (string file in Paths(folder)) files.TryAdd(Path.GetFileNameWithoutExtension(file), file);
            return files;
        }
    }

    private static string FindRoot()
    {
        for (string? folder = AppContext.BaseDirectory; folder is not null; folder = Path.GetDirectoryName(folder))
        {
            string candidate = Path.Combine(folder, "content");
            if (Directory.Exists(Path.Combine(candidate, "templates"))) return candidate;
        }
        return Path.Combine(AppContext.BaseDirectory, "content");
    }
}
