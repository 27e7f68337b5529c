namespace Gridhold.Engine;

/// <summary>A folder on the disk.</summary>
public sealed class DiskStorage(string root) : Storage
{
    /// <summary>Where a program's own files belong on this system. The folder may be missing, or impossible to create.</summary>
    public static string UserFolder(string program) => Path.Combine(
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), program);

    protected override byte[]? ReadFile(string path) =>
        File.Exists(Full(path)) ? File.ReadAllBytes(Full(path)) : null;

    protected override void WriteFile(string path, byte[] content)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Full(path))!);
        try
        {
            using var file = new FileStream(Full(path), FileMode.Create, FileAccess.Write, FileShare.None);
            file.Write(content);
            file.Flush(flushToDisk: true);
        }
        catch (IOException)
        {
            // On a full disk the part that fitted would take the room from everything else.
            File.Delete(Full(path));
            throw;
        }
    }

    protected override void MoveFile(string from, string to, string? backup)
    {
        if (backup is not null && File.Exists(Full(to))) File.Replace(Full(from), Full(to), Full(backup));
        else File.Move(Full(from), Full(to), overwrite: true);
    }

    protected override void DeleteFile(string path) => File.Delete(Full(path));

    protected override IReadOnlyList<string> ListFiles(string folder)
    {
        if (!Directory.Exists(Full(folder))) return [];
        string[] found = Directory.GetFiles(Full(folder), "*", SearchOption.AllDirectories);
        return Array.ConvertAll(found, path => Path.GetRelativePath(root, path).Replace('\\', '/'));
    }

    private string Full(string path) => Path.GetFullPath(Path.Combine(root, Inside(path)));
}
