/*
 * Points the static Content.Root at a new temporary folder and collects logged errors until it is
 * disposed. With adds a file and returns the same object, so calls can be chained before Build
 * makes an object from a template. Dispose must run, or the root and the log handler stay changed.
 */
namespace Gridhold.Tests;

/// <summary>A content folder of its own for one test, with what was logged meanwhile.</summary>
internal sealed class ContentFolder : IDisposable
{
    private readonly string before = Content.Root;
    private readonly string folder = Directory.CreateTempSubdirectory("gridhold").FullName;

    public ContentFolder()
    {
        Loop = new MainLoop(1);
        Log.Written += Write;
        ContentFaults.Reset();
        Content.Root = Path.Combine(folder, "content");
    }

    public MainLoop Loop { get; }

    public List<string> Errors { get; } = [];

    public ContentFolder With(string path, string text)
    {
        string file = Path.Combine(Content.Root, path);
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        using (StreamWriter writer = File.CreateText(file)) writer.Write(text);
        // Set to the same path for the effect of the setter alone, so it has to follow the closing
        // of the file.
        Content.Root = Content.Root;
        return this;
    }

    public SceneObject Build(string address, SceneObject? parent = null) => Assets.Get<Template>(address)!.Instantiate(parent);

    public void Dispose()
    {
        Log.Written -= Write;
        // The root is put back before the folder it points to is deleted.
        Content.Root = before;
        Directory.Delete(folder, true);
    }

    private void Write(LogLevel level, string text)
    {
        if (level == LogLevel.Error) Errors.Add(text);
    }
}
