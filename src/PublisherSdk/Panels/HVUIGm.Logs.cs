namespace Gridhold.PublisherSdk;

/// <summary>The way from the panel to the log.</summary>
public sealed partial class HVUIGm
{
    /// <summary>Tags under which the SDK itself, and its native side, write.</summary>
    private static readonly string[] clientTags =
    [
        nameof(Enum_Log.Strategy), nameof(Enum_Log.AutoEvent), nameof(Enum_Log.ABTest), nameof(Enum_Log.DynamicLevel), nameof(Enum_Log.Event), nameof(Enum_Log.Push),
        nameof(Enum_Log.DeepLink), nameof(Enum_Log.Adjust), nameof(Enum_Log.Firebase), nameof(Enum_Log.CloudStorage),
        nameof(Enum_Log.FBLogin), nameof(Enum_Log.AppleLogin), nameof(Enum_Log.Account), nameof(Enum_Log.Antiaddiction), nameof(Enum_Log.Game),
    ];

    private static readonly string[] nativeTags =
        ["native_ads", "native_iap", "native_push", "native_adjust", "native_firebase", "native_event", "native_cloud", "native_login", "native_link", "native_online"];

    [Authored] private readonly SceneObject tagContent = null!;
    [Authored] private readonly HVUILogItem tagTemplate = null!;

    private readonly List<string> logTags = [];

    public void SetLogTag(string tag)
    {
        if (!logTags.Contains(tag)) logTags.Add(tag);
    }

    public void RemoveLogTag(string tag) => logTags.Remove(tag);

    /// <summary>Shows texts in the log viewer.</summary>
    /// <param name="tags">What the viewer clears, if anything.</param>
    public void OpenErrorSV(List<string> list, List<string>? tags)
    {
        logViewer.Object.Active = true;
        logViewer.ShowUI(list, tags);
    }

    /// <summary>Lets the developer choose what to read. Nothing chosen means everything.</summary>
    private void OpenTagPanel()
    {
        tagPanel.Active = true;
        logTags.Clear();
        tagContent.DestroyChildren();
        foreach (string tag in (string[])[.. HVUText.Instance.GetNodeNames(), .. clientTags, .. nativeTags]) tagTemplate.Clone(tagContent).SetTag(tag, tag);
    }

    private void OnCloseTags() => tagPanel.Active = false;

    /// <summary>Shows the lines of the chosen tags, or all.</summary>
    public void ViewLog()
    {
        if (logTags.Count == 0) OpenErrorSV(HVUText.Instance.GetAllText(), [HVUText.AllLines]);
        else OpenErrorSV(HVUText.Instance.GetText(logTags), logTags);
    }

    private void ShowSignalText(string text) => OpenErrorSV([text], null);
}
