namespace Gridhold;

/// <summary>The layer of the tooltips. A touch beside the open one closes it, and still does what it was meant for.</summary>
public sealed class UITooltip : Component
{
    [Authored] private readonly SceneObject container = null!;
    [Authored] private readonly TooltipView viewText = null!;
    [Authored] private readonly TooltipView viewImage = null!;
    [Authored] private readonly TooltipView viewItemReward = null!;
    [Authored] private readonly TooltipView viewItemInfo = null!;

    private SceneObject? entry;

    protected override void OnCreate()
    {
        EventManager.StartListening<UITooltipArgs>(EventNameTooltip.EVENT_OPEN_UI, OnOpen);
        EventManager.StartListening<UITooltipArgs>(EventNameTooltip.EVENT_CLOSE_UI, OnSystemClose);
        Pointer.Began += OnTouch;
    }

    /// <summary>What it tells about may go away without a touch: with its page, by the escape key.</summary>
    protected override void OnUpdate()
    {
        if (container.Children.Count > 0 && !(Alive(entry) && entry.ActiveInHierarchy)) OnClose();
    }

    protected override void OnDestroy() => Pointer.Began -= OnTouch;

    private void OnTouch(PointerEvent touch)
    {
        if (container.Children.Count > 0 && !HitTest.Reaches(container, touch.Position)) OnClose();
    }

    private void OnOpen(UITooltipArgs args)
    {
        container.DestroyChildren();
        TooltipView view = args.tooltipArgs.tooltipType switch
        {
            TooltipType.IMAGE => viewImage,
            TooltipType.ITEMREWARD => viewItemReward,
            TooltipType.ITEMINFO => viewItemInfo,
            _ => viewText,
        };
        entry = args.tooltipArgs.posArgs.entryTransform;
        view.Clone(container).Init(args.tooltipArgs.contentArgs, args.tooltipArgs.posArgs);
    }

    private void OnClose() => container.DestroyChildren();

    private void OnSystemClose(UITooltipArgs? args) => OnClose();
}
