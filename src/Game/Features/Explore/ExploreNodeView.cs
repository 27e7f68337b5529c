/*
 * Shows one node of the map and plays its scan. Init ties the view to an index and its data; a
 * click then starts the scan, says that a search is still running, or opens the info popup, whose
 * confirmation goes to ExploreSystem.OnPlayExplore. The scan reports to ExploreSystem.OnExplore
 * only when its last tween is done, so one that is stopped leaves the saved node unexplored.
 */
namespace Gridhold;

/// <summary>A signal on the explore map, or what was found there.</summary>
public sealed class ExploreNodeView : Component
{
    private const float SCAN_SECONDS = 1.5f;
    private const float GROW_SECONDS = 0.2f;
    private const float TURN_SECONDS = 0.5f;
    private const float POP_SECONDS = 0.3f;
    private const float SCAN_SCALE = 1.2f;

    [Authored] private readonly Image imageDifficulty = null!;
    [Authored] private readonly Image imageNodeType = null!;
    [Authored] private readonly SceneObject objNode = null!;
    [Authored] private readonly SceneObject objUnknown = null!;
    [Authored] private readonly Image imageProgress = null!;
    [Authored] private readonly SceneObject objTimer = null!;
    [Authored] private readonly TextTimerHandler textTimer = null!;
    [Authored] private readonly SceneObject objTimerDone = null!;

    /// <summary>
    /// Place of the node in both the saved list and the built list of ExploreSystem. It holds only
    /// as long as the map isn't replaced.
    /// </summary>
    private int exploreIndex;
    private ExploreData exploreData = new();
    /// <summary>
    /// The saved record itself, not a copy: flags and times that ExploreSystem changes are seen
    /// here without another Init.
    /// </summary>
    private UserExploreData userExploreData = new();
    /// <summary>
    /// True from the click until the scan ends or is stopped. It blocks a second scan and tells
    /// StopScan whether there is anything to undo.
    /// </summary>
    private bool isExploreing;
    private TweenSequence? scan;

    /// <summary>The picture of a kind or a difficulty.</summary>
    internal static void AssignIcon<T>(T value, Image image) where T : struct, Enum =>
        GameAssetsManager.Instance.AssignSpriteUI("ui_explore_node_" + value.ToString().ToLowerInvariant(), image);

    public void Init(int index, ExploreData exploreData, UserExploreData userExploreData)
    {
        (exploreIndex, this.exploreData, this.userExploreData) = (index, exploreData, userExploreData);
        // A cleared node is hidden but keeps its view, so the indexes of the others still fit.
        Object.Active = !userExploreData.isClear;
        AssignIcon(exploreData.nodeType, imageNodeType);
        AssignIcon(exploreData.difficulty, imageDifficulty);
        ShowFace(userExploreData.isExplored);
        // The timer marks stay off until ShowSearch is called.
        imageProgress.Object.Active = objTimer.Active = objTimerDone.Active = false;
    }

    public void PopIn(float delay)
    {
        // Scaled to nothing at once, so that the node stays unseen during its delay.
        Object.LocalScale = Vector2.Zero;
        Object.TweenScale(1f, POP_SECONDS).SetDelay(delay).SetEase(Ease.OutBounce).OnComplete(PlayPop);
    }

    public void PopOut()
    {
        // Must come first: a running scan also drives the scale, and it would end by reporting an
        // index that by then belongs to the new map.
        StopScan();
        if (!Object.Active) return;
        PlayPop();
        Object.TweenScale(0f, POP_SECONDS).SetEase(Ease.InBack);
    }

    /// <summary>How far the crew is with the chest.</summary>
    public void ShowSearch()
    {
        // A node that is neither ready nor counting keeps its marks as they are.
        if (userExploreData.isReadyToClaim) SetTimerDone();
        else if (userExploreData.isCounting) SetCounting(userExploreData.remainTimer);
    }

    public void SetCounting(int remainTimer)
    {
        objTimerDone.Active = false;
        objTimer.Active = true;
        // Starts from the saved seconds. The turn to "done" comes from ExploreSystem.ApplyTime
        // through the timer event, not from this label.
        textTimer.OnCount(remainTimer, 0, "", null);
    }

    public void SetTimerDone()
    {
        objTimerDone.Active = true;
        objTimer.Active = false;
    }

    public void SetPass() => Object.Active = false;

    /// <summary>Ends a scan without a result.</summary>
    public void StopScan()
    {
        // This makes the call harmless for idle views, so the page can stop all of them without
        // asking.
        if (!isExploreing) return;
        isExploreing = false;
        scan?.Kill();
        // A killed tween leaves the scale where it was, perhaps half turned. The face goes back
        // too, as it may have changed before the result was saved.
        Object.LocalScale = Vector2.One;
        ShowFace(userExploreData.isExplored);
        imageProgress.Object.Active = false;
    }

    protected override void OnDisable() => StopScan();

    private static void PlayPop() => AudioControl.Instance.PlaySFX("sfx_ui_pop_1", 1f);

    private void OnClick()
    {
        if (isExploreing || userExploreData.isClear) return;
        if (!userExploreData.isExplored) Scan();
        else if (ExploreSystem.Instance.IsEventCounting(exploreIndex)) TipManager.Instance.OnTip(LocalizationUtility.GetLocalization("page/explore/page_explore_searching"));
        else
        {
            AudioControl.Instance.PlaySFX("sfx_ui_btn_openui", 1f);
            PopupManager.Instance.OnPopup(new PopupExploreNodeInfoArgs
            {
                target = "popup_explore_node_info",
                exploreData = exploreData,
                rewards = exploreData.rewards,
                isClaimable = userExploreData.isReadyToClaim,
                onConfirm = OnEvent,
            });
        }
    }

    private void OnEvent() => ExploreSystem.Instance.OnPlayExplore(exploreIndex);

    private void Scan()
    {
        isExploreing = true;
        AudioControl.Instance.PlaySFX("sfx_explore_scan", 1f);
        imageProgress.FillAmount = 0f;
        imageProgress.Object.Active = true;
        // Takes 2.4 seconds: 1.5 to fill the ring, 0.2 to grow, 0.5 to turn and 0.2 to shrink.
        scan = new TweenSequence()
            .Append(Tween.To(imageProgress, 1f, SCAN_SECONDS, static image => image.FillAmount, static (image, share) => image.FillAmount = share).SetEase(Ease.Linear))
            .AppendCallback(() => imageProgress.Object.Active = false)
            .Append(Object.TweenScale(SCAN_SCALE, GROW_SECONDS).SetEase(Ease.InOutSine))
            .Append(Tween.Value(0f, 4f * MathF.Tau, TURN_SECONDS, Turn).SetTarget(Object))
            .AppendCallback(() =>
            {
                // Four full turns end at a cosine of 1, so the face changes at full width, 1.2,
                // and the shrinking starts from there without a jump.
                ShowFace(isExplored: true);
                AudioControl.Instance.PlaySFX("sfx_explore_done", 1f);
            })
            .Append(Object.TweenScale(1f, GROW_SECONDS).SetEase(Ease.InOutSine))
            .OnComplete(() =>
            {
                isExploreing = false;
                // Only here is the node saved as explored. The flag above is lowered first, so
                // whatever this call sets off finds the view idle.
                ExploreSystem.Instance.OnExplore(exploreIndex);
            });
    }

    /// <summary>Spins about the upright axis, like a coin.</summary>
    private void Turn(float angle) => Object.LocalScale = new Vector2(SCAN_SCALE * MathF.Cos(angle), SCAN_SCALE);

    private void ShowFace(bool isExplored)
    {
        objNode.Active = isExplored;
        objUnknown.Active = !isExplored;
    }
}
