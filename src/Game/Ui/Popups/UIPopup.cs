namespace Gridhold;

/// <summary>The root of the popups: builds each from the template that its request names.</summary>
public sealed class UIPopup : Component
{
    protected override void OnCreate()
    {
        EventManager.StartListening<PopupArgs>(EventNamePopup.EVENT_POPUP_UI, OnPopup);
        EventManager.StartListening<PopupArgs>(EventNamePopup.EVENT_CLOSE_ALL_POPUP_UI, CloseAllPopup);
        EventManager.StartListening<PopupArgs>(EventNamePopup.EVENT_CLOSE_BY_NAME, CloseByName);
    }

    private void OnPopup(PopupArgs args) => Open(args).Forget();

    private async Task Open(PopupArgs args)
    {
        Template? template = await GameAssets.GetPrefabAsync(args.target);
        if (template is null)
        {
            // Whoever waits for the popup must not wait for ever.
            Log.Error($"=== UIPopup: no template found for {args.target} ===");
            args.callback?.Invoke();
            return;
        }
        SceneObject popup = template.Instantiate(Object);
        popup.Name = args.target;
        popup.GetComponent<PopupBase>()!.OnOpen(args);
    }

    // A closed popup stays a child until it is destroyed; closing it again would run its callbacks twice.
    private void CloseAllPopup(PopupArgs args)
    {
        foreach (SceneObject popup in Object.Children.ToArray())
        {
            if (popup.Active) popup.GetComponent<PopupBase>()?.OnClose();
        }
    }

    private void CloseByName(PopupArgs args)
    {
        string name = args.target;
        Object.Children.FirstOrDefault(popup => popup.Active && popup.Name == name)?.GetComponent<PopupBase>()?.OnClose();
    }
}
