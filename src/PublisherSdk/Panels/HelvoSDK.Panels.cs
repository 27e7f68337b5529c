namespace Gridhold.PublisherSdk;

/// <summary>The way to the panels for developers.</summary>
public sealed partial class HelvoSDK
{
    public static void ShellOpenGM() => HVUIGm.ShowUI();

    public static void ShellLogSetTag(string tag) => HVUIGm.Instance.SetLogTag(tag);

    public static void ShellLogRemoveTag(string tag) => HVUIGm.Instance.RemoveLogTag(tag);
}
