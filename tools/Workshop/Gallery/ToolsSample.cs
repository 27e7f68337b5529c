namespace Gridhold.Workshop;

/// <summary>Pages are drawn as players see them: without the developers' tools.</summary>
public sealed class ToolsSample : GallerySample
{
    private const string TOOLS = "debug";

    public override bool Fits(string address) => !address.StartsWith(TOOLS, StringComparison.Ordinal);

    public override void Fill(SceneObject root)
    {
        foreach (SceneObject child in root.Children)
        {
            if (child.Name == TOOLS) child.Active = false;
            else Fill(child);
        }
    }
}
