namespace Gridhold;

/// <summary>Shows the comic that leads from the opening battle to the home screen.</summary>
public sealed class StoryboardSystem : Singleton<StoryboardSystem>
{
    private Action? action;

    public void Init() { }

    /// <param name="storyboardName">There is one so far.</param>
    /// <param name="action">Runs once, when the player has seen it.</param>
    public void OnOpen(string storyboardName, Action? action) => Open(action).Forget();

    /// <summary>The player has seen it. The page stays a moment longer, so that what comes next is there already.</summary>
    public void OnClose() => Close().Forget();

    private async Task Open(Action? action)
    {
        this.action = action;
        await UIMain.Instance.OpenUI("storyboard", UIPageType.Normal);
        HeaderControl.OnShowUIHideHub("ui_storyboard", []);
        EventManager.TriggerEvent(EventNameStoryboard.EVENT_STORYBOARD_OPEN);
    }

    private async Task Close()
    {
        Action? callback = action;
        action = null;
        callback?.Invoke();
        await Delay.Game(0.4);
        EventManager.TriggerEvent(EventNameStoryboard.EVENT_STORYBOARD_CLOSE);
    }
}
