namespace Gridhold.Engine;

/// <summary>Files that vanish with the program, for tests and bots. It can lose its power at any byte.</summary>
public sealed class MemoryStorage : Storage
{
    private readonly SortedDictionary<string, byte[]> files = new(StringComparer.Ordinal);

    public MemoryStorage() { }

    /// <summary>What the next start finds: the files of another run, without what that one still had in mind.</summary>
    public MemoryStorage(MemoryStorage before)
    {
        before.Flush();
        foreach ((string path, byte[] content) in before.files) files[path] = content;
    }

    /// <summary>How many bytes and renames still succeed. The one after them breaks off, and so does all that follows.</summary>
    public int PowerLeft { get; set; } = int.MaxValue;

    protected override byte[]? ReadFile(string path) => files.GetValueOrDefault(path);

    protected override void WriteFile(string path, byte[] content)
    {
        int written = Math.Min(content.Length, PowerLeft);
        files[path] = content[..written];
        Spend(content.Length);
    }

    protected override void MoveFile(string from, string to, string? backup)
    {
        if (backup is not null && files.TryGetValue(to, out byte[]? before))
        {
            Spend(1);
            files[backup] = before;
        }
        Spend(1);
        files[to] = files[from];
        files.Remove(from);
    }

    protected override void DeleteFile(string path)
    {
        Spend(1);
        files.Remove(path);
    }

    protected override IReadOnlyList<string> ListFiles(string folder) =>
        [.. files.Keys.Where(path => folder.Length == 0 || path.StartsWith(folder + "/", StringComparison.Ordinal))];

    private void Spend(int amount)
    {
        if (PowerLeft == int.MaxValue) return;
        bool isEnough = amount <= PowerLeft;
        PowerLeft = Math.Max(0, PowerLeft - amount);
        if (!isEnough) throw new IOException("The power went out");
    }
}
