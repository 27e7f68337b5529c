using Newtonsoft.Json;

namespace Gridhold.Engine;

/// <summary>How files reach the disk: in the background, and all that waits at one moment as one.</summary>
public abstract partial class Storage
{
    /// <summary>Names the files that lie ready beside their old ones. Once it is there, all of them count.</summary>
    private const string Pledge = "together.json";

    /// <summary>What isn't on the disk yet, by path.</summary>
    private readonly Dictionary<string, byte[]> waiting = [];

    private Task writer = Task.CompletedTask;
    private bool isWriting;

    /// <summary>There may be a pledge on the disk, from the last run or because it couldn't be kept at once.</summary>
    private bool mayBePledged = true;

    /// <summary>Writes a text in UTF-8, if wanted with a byte-order mark, before it returns.</summary>
    public void Write(string path, string text, bool byteOrderMark = false) => Write(path, Encode(text, byteOrderMark));

    public void Write(string path, byte[] content) => WriteLater([new(path, content)]).GetAwaiter().GetResult();

    /// <summary>Writes in the background. Of several texts for one file only the last is written.</summary>
    /// <returns>A task that ends when nothing is left to write, and fails if something couldn't be written.</returns>
    public Task WriteLater(string path, string text, bool byteOrderMark = false) =>
        WriteLater([new(path, Encode(text, byteOrderMark))]);

    /// <summary>Writes several texts as one: whenever the power goes out, either all of them are kept or none.</summary>
    public Task WriteLater(IReadOnlyDictionary<string, string> texts, bool byteOrderMark = false) =>
        WriteLater([.. texts.Select(text => KeyValuePair.Create(text.Key, Encode(text.Value, byteOrderMark)))]);

    /// <summary>Gives up what couldn't be written, so that a reader gets what is on the disk.</summary>
    public void Discard(string path)
    {
        lock (waiting) waiting.Remove(path);
    }

    /// <summary>Returns when all that was to be written is on the disk, or can't be written. Belongs before every exit.</summary>
    public void Flush()
    {
        // Whoever started the write hears of a fault in it.
        WriteLater([]).ContinueWith(static _ => { }, TaskScheduler.Default).GetAwaiter().GetResult();
    }

    private Task WriteLater(KeyValuePair<string, byte[]>[] contents)
    {
        lock (waiting)
        {
            foreach ((string path, byte[] content) in contents) waiting[Inside(path)] = content;
            if (!isWriting && waiting.Count > 0)
            {
                isWriting = true;
                writer = Task.Run(WriteWaiting);
            }
            return writer;
        }
    }

    private void WriteWaiting()
    {
        while (true)
        {
            KeyValuePair<string, byte[]>[] next;
            lock (waiting)
            {
                next = [.. waiting];
                isWriting = next.Length > 0;
                if (!isWriting) return;
            }
            try
            {
                lock (files) Replace(next);
            }
            catch (Exception exception)
            {
                lock (waiting) isWriting = false;
                throw new IOException($"{string.Join(", ", next.Select(static file => file.Key))} couldn't be written", exception);
            }
            lock (waiting)
            {
                foreach ((string path, byte[] content) in next)
                {
                    if (waiting.GetValueOrDefault(path) == content) waiting.Remove(path);
                }
            }
        }
    }

    private void Replace(KeyValuePair<string, byte[]>[] contents)
    {
        // An older pledge that is kept later would put its old files over these.
        KeepPledge();
        foreach ((string path, byte[] content) in contents) WriteFile(path + UnfinishedEnding, content);
        if (contents is [var (only, _)])
        {
            MoveFile(only + UnfinishedEnding, only, only + BackupEnding);
            return;
        }
        WriteFile(Pledge + UnfinishedEnding, Encode(JsonConvert.SerializeObject(contents.Select(static file => file.Key)), false));
        mayBePledged = true;
        MoveFile(Pledge + UnfinishedEnding, Pledge, null);
        KeepPledge();
    }

    /// <summary>Puts all files in place that are pledged. Those that are there already have left nothing beside them.</summary>
    private void KeepPledge()
    {
        if (!mayBePledged) return;
        if (ReadFile(Pledge) is { } pledge)
        {
            foreach (string path in FilesBeside(pledge)) MoveFile(path + UnfinishedEnding, path, path + BackupEnding);
            DeleteFile(Pledge);
        }
        mayBePledged = false;
    }

    private string[] FilesBeside(byte[] pledge)
    {
        try
        {
            string[] paths = JsonConvert.DeserializeObject<string[]>(Decode(pledge)) ?? throw new FormatException("It is empty");
            return Array.FindAll(paths, path => ReadFile(path + UnfinishedEnding) is not null);
        }
        catch (Exception exception) when (exception is not (IOException or UnauthorizedAccessException))
        {
            Log.Warning($"{Pledge} can't be read: {exception.Message}");
            KeepAside(Pledge);
            return [];
        }
    }

    /// <summary>For a reader it is better to get the old file than none.</summary>
    private void TryKeepPledge()
    {
        try
        {
            KeepPledge();
        }
        catch (Exception exception)
        {
            Log.Warning($"{Pledge} can't be kept yet: {exception.Message}");
        }
    }
}
