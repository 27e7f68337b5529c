/*
 * Builds the log of a lobby conversation by cloning a template for each line, picture or reward
 * and scrolling to the end. A press on the continue mask asks PlotSystem for the next step, which
 * arrives in OnNext. At a choice the mask is off until an answer is given, and only then does the
 * line enter the log.
 */
namespace Gridhold;

/// <summary>A conversation at home: a log that grows downwards, with a choice of answers now and then.</summary>
public sealed class PlotLobbyView : Component
{
    private const float ScrollSeconds = 0.3f;
    private const float OptionHeight = 600f;

    [Authored] private readonly PlotLobbySlotView lineTemplate = null!;
    [Authored] private readonly PlotLobbyPictureView pictureTemplate = null!;
    [Authored] private readonly PlotLobbyRewardView rewardTemplate = null!;
    [Authored] private readonly CanvasGroup maskContinueCanvasGroup = null!;
    [Authored] private readonly SceneObject objOption = null!;
    /// <summary>
    /// Needs at least two entries, the first for optionKey1 and the second for optionKey2.
    /// </summary>
    [Authored] private readonly List<PlotLobbyOptionView> listOptionView = [];
    [Authored] private readonly SceneObject container = null!;
    [Authored] private readonly ScrollView scrollRect = null!;

    /// <summary>
    /// Kept beyond OnNext, because a choice becomes a line only when the player answers.
    /// </summary>
    private PlotItem currentPlotItem = new();

    public void Init()
    {
        // The log still holds the lines of the conversation before.
        container.DestroyChildren();
        objOption.Active = false;
        SetContinue(true);
    }

    public void OnNext(PlotItem item)
    {
        currentPlotItem = item;
        switch (item.dialogType)
        {
            case PlotLobbyDialogType.Dialog:
                AddLine(1);
                break;
            case PlotLobbyDialogType.Option:
                OnDialogOption();
                break;
            case PlotLobbyDialogType.Image:
                pictureTemplate.Clone(container).Init(item);
                break;
        }
        ScrollToEnd();
    }

    public void OnRewardStep(UIPlotLobbyRewardArgs args)
    {
        rewardTemplate.Clone(container).Init(args.rewardName, args.rewardNum);
        ScrollToEnd();
    }

    private void OnDialogOption()
    {
        ActingSystem.Instance.OnActing();
        // Without this a press beside the answers would move on and leave the choice unanswered.
        SetContinue(false);
        objOption.Active = true;
        objOption.Rect!.Height = 0f;
        listOptionView[0].Init(LocalizationUtility.GetPlotLocalization(currentPlotItem.optionKey1));
        listOptionView[1].Init(LocalizationUtility.GetPlotLocalization(currentPlotItem.optionKey2));
        // Acting, begun above, ends only when the panel is fully open.
        Tween.Value(0f, OptionHeight, 0.3f, height => objOption.Rect.Height = height).SetTarget(objOption).SetEase(Ease.OutBack).SetRealTime()
            .OnComplete(static () => ActingSystem.Instance.StopActing());
    }

    private void OnButtonOption(int optionIndex)
    {
        // A second press after the choice finds the panel closed and adds no second line.
        if (!objOption.Active) return;
        DoneOption(optionIndex);
        // The answer doesn't move the conversation on by itself; the player reads it in the log
        // and then presses continue.
        SetContinue(true);
    }

    private void DoneOption(int optionIndex)
    {
        foreach (PlotLobbyOptionView option in listOptionView) option.Reset();
        objOption.Active = false;
        AddLine(optionIndex);
        ScrollToEnd();
    }

    private void OnButtonContinue() => PlotSystem.Instance.OnNextStep();

    private void AddLine(int optionIndex) => lineTemplate.Clone(container).Init(currentPlotItem, optionIndex);

    private void SetContinue(bool isOn) => maskContinueCanvasGroup.Interactable = maskContinueCanvasGroup.BlocksRaycasts = isOn;

    private void ScrollToEnd()
    {
        // Entries can come faster than the scroll takes, and two tweens would pull at the same
        // view.
        Tween.Kill(scrollRect);
        scrollRect.TweenScroll(Vector2.Zero, ScrollSeconds).SetEase(Ease.OutCubic).SetRealTime();
    }
}
