/*
 * Ties the comic's page to StoryboardSystem, which raises the open event once OpenUI has been
 * awaited, and the close event 0.4 seconds after the follow-up action has run; the arguments are
 * ignored.
 */
namespace Gridhold;

public sealed class UIStoryboard : UIBase
{
    [Authored] private readonly StoryboardOpen storyboardOpen = null!;

    protected override void OnCreate()
    {
        EventManager.StartListening<UIShowStoryboardArgs>(EventNameStoryboard.EVENT_STORYBOARD_OPEN, OnShowStoryboard);
        EventManager.StartListening<UIShowStoryboardArgs>(EventNameStoryboard.EVENT_STORYBOARD_CLOSE, OnClose);
    }

    private void OnShowStoryboard(UIShowStoryboardArgs args) => storyboardOpen.OnInit();

    private void OnClose(UIShowStoryboardArgs args) => CloseUI();
}

public sealed class UIShowStoryboardArgs : UIBaseArgs;
