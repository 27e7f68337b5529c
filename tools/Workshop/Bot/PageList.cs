namespace Gridhold.Workshop;

/// <summary>All that the game can lay over the scene.</summary>
public static class PageList
{
    /// <summary>The templates that are pages, popups or message boxes, with the component that makes them so.</summary>
    public static List<(string Address, Component Root)> Find()
    {
        var found = new List<(string, Component)>();
        // Under an inactive parent nothing begins to live.
        var shelf = new SceneObject("shelf") { Active = false };
        foreach (string address in Assets.Addresses<Template>())
        {
            if (!address.StartsWith("ui_", StringComparison.Ordinal) && !address.StartsWith("popup_", StringComparison.Ordinal) && !address.StartsWith("msg_", StringComparison.Ordinal)) continue;
            SceneObject built = Assets.Get<Template>(address)!.Instantiate(shelf);
            if (built.Components.FirstOrDefault(static each => each is UIBase or PopupBase or MsgBase) is { } root) found.Add((address, root));
        }
        shelf.Destroy();
        return found;
    }
}
