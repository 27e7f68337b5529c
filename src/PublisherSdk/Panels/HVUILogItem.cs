/*
 * Shows one log tag with a mark; each toggle adds the tag to the panel's filter or removes it.
 */
namespace Gridhold.PublisherSdk;

/// <summary>A tag that the log can be filtered by.</summary>
public sealed class HVUILogItem : Component
{
    [Authored] private readonly Label textTag = null!;
    [Authored] private readonly SceneObject mark = null!;

    private string tag = "";

    public void SetTag(string tag, string text)
    {
        this.tag = tag;
        textTag.Text = text;
        // Starts unmarked, as OpenTagPanel empties the chosen tags first.
        mark.Active = false;
    }

    private void Toggle()
    {
        mark.Active = !mark.Active;
        if (mark.Active) HelvoSDK.ShellLogSetTag(tag);
        else HelvoSDK.ShellLogRemoveTag(tag);
    }
}
