/*
 * Leads the player through a chest. ChestSystem's refresh event resets the page and starts the
 * chest's entrance; after that, each OnReward call takes one step. It draws the next item, then
 * asks ChestSystem for the result view, and finally fades the page out. The stretches of animation
 * are enclosed by OnActing and StopActing, the latter called from the callback that ends them.
 */
namespace Gridhold;

/// <summary>Opening a chest: each touch brings out one thing, then all of them are shown together.</summary>
public sealed class UIChest : UIBase
{
    [Authored] private readonly CanvasGroup canvasGroup = null!;
    [Authored] private readonly SceneObject objActionDetector = null!;
    [Authored] private readonly ChestViewBox viewBox = null!;
    [Authored] private readonly ChestViewDisplay viewDisplay = null!;
    [Authored] private readonly ChestViewResult viewResult = null!;

    private List<UIChestItemViewArgs> listChestItemArgs = [];
    private int drawItemCount;
    /// <summary>
    /// Set once the result has been asked for, not when the last item is drawn; from then on a
    /// touch leaves the page.
    /// </summary>
    private bool isChestEmpty;

    protected override void OnCreate()
    {
        EventManager.StartListening<UIChestArgs>(ChestEventName.EVENT_CHEST_REFRESH_UI, OnRefresh);
        EventManager.StartListening<UIChestArgs>(ChestEventName.EVENT_CHEST_RESULT_UI, OnResult);
    }

    private void OnRefresh(UIChestArgs args)
    {
        // Stops a fade still running from before, so that it doesn't work against the new one.
        Tween.Kill(canvasGroup);
        canvasGroup.Alpha = 0f;
        canvasGroup.TweenAlpha(1f, 0.2f);
        ActingSystem.Instance.OnActing();
        listChestItemArgs = args.listChestItemArgs;
        isChestEmpty = false;
        Reset();
        // Touches stay off until the chest has finished growing, when the callback turns them on
        // again.
        objActionDetector.Active = false;
        viewBox.OnShow(args.chestName, listChestItemArgs.Count, () =>
        {
            ActingSystem.Instance.StopActing();
            objActionDetector.Active = true;
        });
    }

    private void Reset()
    {
        drawItemCount = 0;
        viewDisplay.OnOpen();
        viewResult.OnClose();
    }

    private void OnReward()
    {
        if (isChestEmpty)
        {
            Leave();
            return;
        }
        if (drawItemCount == 0) viewBox.OnOpen();
        // With three items, touches 1 to 3 draw, the fourth brings the result and the fifth
        // leaves.
        if (drawItemCount >= listChestItemArgs.Count)
        {
            isChestEmpty = true;
            ChestSystem.Instance.OnResult();
            return;
        }
        viewBox.OnDraw();
        // The count is also the index of the next item, so it may go up only after the draw.
        viewDisplay.OnDraw(listChestItemArgs[drawItemCount]);
        drawItemCount++;
    }

    private void OnResult(UIChestArgs args)
    {
        ActingSystem.Instance.OnActing();
        viewResult.OnOpen(args.listChestItemArgs, ActingSystem.Instance.StopActing);
        viewDisplay.OnClose();
    }

    private void Leave()
    {
        ActingSystem.Instance.OnActing();
        // The page closes only after the fade, and ChestOpened is raised after that, so its
        // listeners run once CloseUI has been called.
        canvasGroup.TweenAlpha(0f, 0.3f).SetEase(Ease.OutSine).OnComplete(() =>
        {
            ActingSystem.Instance.StopActing();
            CloseUI();
            ActionArgs.Raise(ActionType.ChestOpened);
        });
    }
}
