/*
 * Opens the page of side modes within the home screen. Init creates the page; Open switches home
 * mode, header and footer to it, then triggers the refresh event on which UIWorld chooses its
 * cards.
 */
namespace Gridhold;

/// <summary>The page of the side modes.</summary>
public sealed class WorldSystem : Singleton<WorldSystem>
{
    public Task Init() => UIMain.Instance.CreateModeSubPage("world", "home");

    public void Open()
    {
        ModeHomeControl.OnOpen("world");
        HeaderControl.OnShowMainHideHub(["gem", "coin"]);
        FooterControl.OnSelect("world");
        EventManager.TriggerEvent(EventNameWorld.EVENT_WORLD_REFRESH_UI, new UIWorldArgs());
    }

    public void CloseUI() => EventManager.TriggerEvent(EventNameWorld.EVENT_WORLD_CLOSE_UI, new UIWorldArgs());
}

/// <summary>
/// Adds no data of its own; it is the type under which both world events are sent and heard.
/// </summary>
public sealed class UIWorldArgs : UIBaseArgs;
