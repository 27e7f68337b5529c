/*
 * Base for tests that write their own content: the constructor turns Content.Root to a temporary
 * folder, Author fills it and Build makes objects from its templates. Text keys stand for
 * themselves and all count as present, so templates need no text table.
 */
namespace Gridhold.Tests;

/// <summary>Gives each test a content folder of its own.</summary>
public abstract class ContentTest : GameTest
{
    /// <summary>
    /// Field initializers run before any constructor body, the base's included, so this and the
    /// texts below are kept as they were before the test.
    /// </summary>
    private readonly string contentBefore = Content.Root;
    private readonly (Func<string, string> Get, Func<string, bool> Exists) textsBefore = (TemplateTexts.Get, TemplateTexts.Exists);
    private readonly string folder = Directory.CreateTempSubdirectory("gridhold").FullName;

    protected ContentTest()
    {
        ContentFaults.Reset();
        (TemplateTexts.Get, TemplateTexts.Exists) = (static key => key, static _ => true);
        Content.Root = Path.Combine(folder, "content");
    }

    protected void Author(string path, string text)
    {
        string file = Path.Combine(Content.Root, path);
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        using (StreamWriter writer = File.CreateText(file)) writer.Write(text);
        Content.Root = Content.Root;
    }

    protected static SceneObject Build(string address, SceneObject? parent = null) => Assets.Get<Template>(address)!.Instantiate(parent);

    public override void Dispose()
    {
        // Everything static is restored before the folder goes and the base cleans up.
        Content.Root = contentBefore;
        (TemplateTexts.Get, TemplateTexts.Exists) = textsBefore;
        Directory.Delete(folder, true);
        base.Dispose();
        GC.SuppressFinalize(this);
    }
}
