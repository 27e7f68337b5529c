namespace Gridhold.Engine;

/// <summary>
/// Keeps a folder for one running program. Two games on the same files would overwrite each other's progress. The system
/// lets go of the claim when the program ends, however it ends.
/// </summary>
public sealed class FolderClaim : IDisposable
{
    /// <summary>What Linux, macOS and Windows call a file that somebody else holds.</summary>
    private static readonly int[] heldByOther = [11, 35, unchecked((int)0x80070020)];

    private readonly FileStream? file;

    private FolderClaim(FileStream? file) => this.file = file;

    /// <summary>The claim, or none if another program has it.</summary>
    public static FolderClaim? Take(string folder)
    {
        try
        {
            Directory.CreateDirectory(folder);
            return new(new FileStream(Path.Combine(folder, "running.lock"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None));
        }
        catch (IOException exception) when (heldByOther.Contains(exception.HResult))
        {
            return null;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            // Where nothing can be written, nothing can be overwritten.
            Log.Warning($"{folder} can't be claimed: {exception.Message}");
            return new(null);
        }
    }

    public void Dispose() => file?.Dispose();
}
