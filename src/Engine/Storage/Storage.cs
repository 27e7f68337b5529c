using System.Text;

namespace Gridhold.Engine;

/// <summary>
/// The folder that keeps what must outlive the program. A write never leaves half a file: it goes beside, reaches the
/// disk and is renamed over, and the file before it stays as ".bak". What can't be written is kept in mind and tried again
/// with the next write; until then it is what a reader gets. Paths are relative, with "/".
/// </summary>
public abstract partial class Storage
{
    private const string BackupEnding = ".bak";
    private const string UnfinishedEnding = ".new";

    private readonly Lock files = new();

    /// <summary>Where the game keeps its files. The host sets it; until then nothing touches the disk.</summary>
    public static Storage Current { get; set; } = new MemoryStorage();

    /// <summary>The text of a file, or none if it doesn't exist.</summary>
    public string? Read(string path) => ReadBytes(path) is { } bytes ? Decode(bytes) : null;

    /// <summary>The content of a file, or none if it doesn't exist.</summary>
    public byte[]? ReadBytes(string path)
    {
        Flush();
        lock (files)
        {
            TryKeepPledge();
            return ReadNewest(path);
        }
    }

    /// <summary>
    /// Reads a file with <paramref name="parse"/>. One that can't be read is kept aside and the copy before it is used;
    /// without a readable one the answer is none.
    /// </summary>
    public T? Load<T>(string path, Func<string, T?> parse) where T : class
    {
        Flush();
        lock (files)
        {
            TryKeepPledge();
            foreach (string candidate in (string[])[path, path + BackupEnding])
            {
                try
                {
                    if (ReadNewest(candidate) is not { } bytes) continue;
                    if (parse(Decode(bytes)) is { } found) return found;
                }
                catch (Exception exception)
                {
                    Log.Warning($"{candidate} can't be read: {exception.Message}");
                }
                KeepAside(candidate);
            }
            return null;
        }
    }

    public bool Exists(string path) => ReadBytes(path) is not null;

    /// <summary>Removes a file and the copy before it.</summary>
    public void Delete(string path) => Delete(name => name == path, () => [path, path + BackupEnding, path + UnfinishedEnding]);

    /// <summary>Removes everything in a folder, folders below it too.</summary>
    public void DeleteFolder(string folder) =>
        Delete(name => name.StartsWith(folder + "/", StringComparison.Ordinal), () => ListFiles(folder));

    /// <summary>The paths of all files in a folder and below it, in alphabetical order.</summary>
    public IReadOnlyList<string> List(string folder)
    {
        Flush();
        lock (files)
        {
            TryKeepPledge();
            return [.. ListFiles(folder).Order(StringComparer.Ordinal)];
        }
    }

    protected abstract byte[]? ReadFile(string path);

    /// <summary>Creates the file and returns when its content is on the disk.</summary>
    protected abstract void WriteFile(string path, byte[] content);

    /// <summary>Renames over <paramref name="to"/>, whose old content stays under the name of <paramref name="backup"/>.</summary>
    protected abstract void MoveFile(string from, string to, string? backup);

    protected abstract void DeleteFile(string path);

    protected abstract IReadOnlyList<string> ListFiles(string folder);

    protected static string Inside(string path) => Path.IsPathRooted(path) || path.Split('/', '\\').Contains("..")
        ? throw new ArgumentException($"{path} leaves the game's folder")
        : path;

    private static byte[] Encode(string text, bool byteOrderMark)
    {
        byte[] content = Encoding.UTF8.GetBytes(text);
        return byteOrderMark ? [.. Encoding.UTF8.Preamble, .. content] : content;
    }

    private static string Decode(byte[] content)
    {
        ReadOnlySpan<byte> text = content;
        return Encoding.UTF8.GetString(text.StartsWith(Encoding.UTF8.Preamble) ? text[Encoding.UTF8.Preamble.Length..] : text);
    }

    private byte[]? ReadNewest(string path)
    {
        lock (waiting)
        {
            if (waiting.TryGetValue(path, out byte[]? unsaved)) return unsaved;
        }
        return ReadFile(path);
    }

    /// <summary>On a protected disk the file stays where it is. That must stop nobody.</summary>
    private void KeepAside(string path)
    {
        string aside = $"{path}.corrupt-{Clock.UtcNow:yyyyMMdd-HHmmss}";
        try
        {
            MoveFile(path, aside, null);
            Log.Warning($"{path} is kept as {aside}, and the copy before it is used if there is one");
        }
        catch (Exception exception)
        {
            Log.Warning($"{path} can't be kept aside: {exception.Message}");
        }
    }

    private void Delete(Predicate<string> isMeant, Func<IReadOnlyList<string>> list)
    {
        Flush();
        lock (files)
        {
            lock (waiting)
            {
                foreach (string path in waiting.Keys.Where(path => isMeant(path)).ToArray()) waiting.Remove(path);
            }
            // A copy must not outlive its file, or the next start would take it for the newest.
            foreach (string path in list().OrderByDescending(static path => path, StringComparer.Ordinal)) DeleteFile(path);
        }
    }
}
