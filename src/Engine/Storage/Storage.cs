using System.Text;
using Newtonsoft.Json;

namespace Gridhold.Engine;

/// <summary>
/// The folder that keeps what must outlive the program. A write never leaves half a file: it goes beside, reaches the
/// disk and is renamed over, and the file before it stays as ".bak". Paths are relative, with "/".
/// </summary>
public abstract class Storage
{
    private const string BackupEnding = ".bak";
    private const string UnfinishedEnding = ".new";
    private const string Pledge = "together.json";

    private readonly Lock files = new();
    private readonly Dictionary<string, byte[]> waiting = [];
    private Task writer = Task.CompletedTask;
    private bool isWriting;

    /// <summary>Where the game keeps its files. The host sets it; until then nothing touches the disk.</summary>
    public static Storage Current { get; set; } = new MemoryStorage();

    /// <summary>The text of a file, or none if it doesn't exist.</summary>
    public string? Read(string path) => ReadBytes(path) is { } bytes ? Decode(bytes) : null;

    /// <summary>The content of a file, or none if it doesn't exist.</summary>
    public byte[]? ReadBytes(string path)
    {
        Flush();
        lock (files) return ReadFile(path);
    }

    /// <summary>
    /// Reads a file with <paramref name="parse"/>. One that fails to parse is kept aside and the copy before it is used;
    /// without a readable one the answer is none.
    /// </summary>
    public T? Load<T>(string path, Func<string, T?> parse) where T : class
    {
        Flush();
        lock (files)
        {
            foreach (string candidate in (string[])[path, path + BackupEnding])
            {
                if (ReadFile(candidate) is not { } bytes) continue;
                try
                {
                    if (parse(Decode(bytes)) is { } found) return found;
                }
                catch (Exception exception)
                {
                    Log.Warning($"{candidate} can't be read: {exception.Message}");
                }
                string aside = $"{candidate}.corrupt-{Clock.UtcNow:yyyyMMdd-HHmmss}";
                Log.Warning($"{candidate} is kept as {aside}, and the copy before it is used if there is one");
                MoveFile(candidate, aside, null);
            }
            return null;
        }
    }

    /// <summary>Writes a text in UTF-8, if wanted with a byte-order mark, before it returns.</summary>
    public void Write(string path, string text, bool byteOrderMark = false) => Write(path, Encode(text, byteOrderMark));

    public void Write(string path, byte[] content)
    {
        lock (waiting) waiting.Remove(path);
        lock (files) Replace(path, content);
    }

    /// <summary>
    /// Writes several texts as one, before it returns: whenever the power goes out, either all of them are kept or none.
    /// What was interrupted is done by <see cref="FinishTogether"/>, which belongs before the first reading.
    /// </summary>
    public void WriteTogether(IReadOnlyDictionary<string, string> texts, bool byteOrderMark = false)
    {
        Flush();
        byte[] pledge = Encode(JsonConvert.SerializeObject(texts.ToDictionary(text => text.Key, text => Encode(text.Value, byteOrderMark))), false);
        lock (files)
        {
            WriteFile(Pledge + UnfinishedEnding, pledge);
            MoveFile(Pledge + UnfinishedEnding, Pledge, null);
            Keep(pledge);
        }
    }

    public void FinishTogether()
    {
        Flush();
        lock (files)
        {
            if (ReadFile(Pledge) is { } pledge) Keep(pledge);
        }
    }

    /// <summary>Writes in the background, one file at a time. Of several texts for one file only the last is written.</summary>
    /// <returns>A task that ends when nothing is left to write, and fails if a file couldn't be written.</returns>
    public Task WriteLater(string path, string text, bool byteOrderMark = false) =>
        WriteLater(path, Encode(text, byteOrderMark));

    public Task WriteLater(string path, byte[] content)
    {
        lock (waiting)
        {
            waiting[path] = content;
            if (!isWriting)
            {
                isWriting = true;
                writer = Task.Run(WriteWaiting);
            }
            return writer;
        }
    }

    /// <summary>Returns when all that was to be written later is on the disk. Belongs before every exit.</summary>
    public void Flush()
    {
        Task last;
        lock (waiting) last = writer;
        // Whoever started the write hears of a fault in it.
        last.ContinueWith(static _ => { }, TaskScheduler.Default).GetAwaiter().GetResult();
    }

    public bool Exists(string path)
    {
        Flush();
        lock (files) return ReadFile(path) is not null;
    }

    /// <summary>Removes a file and the copy before it.</summary>
    public void Delete(string path)
    {
        Flush();
        lock (files)
        {
            DeleteFile(path);
            DeleteFile(path + BackupEnding);
        }
    }

    /// <summary>Removes everything in a folder, folders below it too.</summary>
    public void DeleteFolder(string folder)
    {
        Flush();
        lock (files)
        {
            foreach (string path in ListFiles(folder)) DeleteFile(path);
        }
    }

    /// <summary>The paths of all files in a folder and below it, in alphabetical order.</summary>
    public IReadOnlyList<string> List(string folder)
    {
        Flush();
        lock (files) return [.. ListFiles(folder).Order(StringComparer.Ordinal)];
    }

    protected abstract byte[]? ReadFile(string path);

    /// <summary>Creates the file and returns when its content is on the disk.</summary>
    protected abstract void WriteFile(string path, byte[] content);

    /// <summary>Renames over <paramref name="to"/>, whose old content stays under the name of <paramref name="backup"/>.</summary>
    protected abstract void MoveFile(string from, string to, string? backup);

    protected abstract void DeleteFile(string path);

    protected abstract IReadOnlyList<string> ListFiles(string folder);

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

    private void Keep(byte[] pledge)
    {
        foreach ((string path, byte[] content) in JsonConvert.DeserializeObject<Dictionary<string, byte[]>>(Decode(pledge))!) Replace(path, content);
        DeleteFile(Pledge);
    }

    private void Replace(string path, byte[] content)
    {
        string unfinished = path + UnfinishedEnding;
        WriteFile(unfinished, content);
        MoveFile(unfinished, path, path + BackupEnding);
    }

    private void WriteWaiting()
    {
        Exception? fault = null;
        while (true)
        {
            string path;
            byte[] content;
            lock (waiting)
            {
                if (waiting.Count == 0)
                {
                    isWriting = false;
                    break;
                }
                (path, content) = waiting.First();
                waiting.Remove(path);
            }
            try
            {
                lock (files) Replace(path, content);
            }
            catch (Exception exception)
            {
                fault = new IOException($"{path} couldn't be written", exception);
            }
        }
        if (fault is not null) throw fault;
    }
}
