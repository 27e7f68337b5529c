namespace Gridhold.Engine;

/// <summary>
/// Files that only save time and can be made again. They never take the last of a disk, which the player's progress will
/// need, and never stop the game.
/// </summary>
internal static class SpareFile
{
    /// <summary>Bytes that stay free.</summary>
    private const long Reserve = 200L << 20;

    /// <summary>Whether it is worth making something ahead of its use: without room it would be made again.</summary>
    public static bool HasRoom(string path, long size = 0) => Free(path) >= size + Reserve;

    /// <summary>Writes the file unless the disk is nearly full. Only where the power went out may a reader find half of one.</summary>
    /// <param name="path">Where it goes.</param>
    /// <param name="size">About how many bytes it will have.</param>
    /// <param name="write">Fills it.</param>
    /// <returns>Whether it is there.</returns>
    public static bool Write(string path, long size, Action<Stream> write)
    {
        string unfinished = $"{path}.{Environment.ProcessId}";
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            if (!HasRoom(path, size))
            {
                Log.Info($"{Path.GetFileName(path)} isn't kept, as the disk is nearly full");
                return false;
            }
            using (FileStream file = File.Create(unfinished)) write(file);
            File.Move(unfinished, path, overwrite: true);
            return true;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"{Path.GetFileName(path)} can't be kept: {exception.Message}");
            Delete(unfinished);
            return false;
        }
    }

    /// <summary>Removes what was kept for the same purpose before. Another run of the game may just be writing this file.</summary>
    public static void DeleteOld(string path, string pattern)
    {
        string folder = Path.GetDirectoryName(path)!;
        if (!Directory.Exists(folder)) return;
        foreach (string old in Directory.GetFiles(folder, pattern))
        {
            if (!old.StartsWith(path, StringComparison.Ordinal)) Delete(old);
        }
    }

    private static void Delete(string path)
    {
        try
        {
            File.Delete(path);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"{Path.GetFileName(path)} can't be deleted: {exception.Message}");
        }
    }

    private static long Free(string path)
    {
        try
        {
            return new DriveInfo(Path.GetDirectoryName(Path.GetFullPath(path))!).AvailableFreeSpace;
        }
        catch (Exception exception) when (exception is ArgumentException or IOException or UnauthorizedAccessException)
        {
            // A folder in the network belongs to no drive. Whether it can be written will show.
            return long.MaxValue;
        }
    }
}
