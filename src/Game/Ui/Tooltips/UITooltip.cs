namespace Gridhold;

/// <summary>The layer of the tooltips. A touch anywhere closes the open one.</summary>
public sealed class UITooltip : Component
{
    [Authored] private readonly SceneObject container = null!;
    [Authored] private readonly SceneObject mask = null!;
    [Authored] private readonly TooltipView viewText = null!;
    [Authored] private readonly TooltipView viewImage = null!;
    [Authored] private readonly TooltipView viewItemReward = null!;
    [Authored] private readonly TooltipView viewItemInfo = null!;

    protected override void OnCreate()
    {
        EventManager.StartListening<UITooltipArgs>(EventNameTooltip.EVENT_OPEN_UI, OnOpen);
        EventManager.StartListening<UITooltipArgs>(EventNameTooltip.EVENT_CLOSE_UI, OnSystemClose);
        mask.Active = false;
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
        view.Clone(container).Init(args.tooltipArgs.contentArgs, args.tooltipArgs.posArgs);
        mask.Active = true;
    }

    private void OnClose()
    {
        mask.Active = false;
        container.DestroyChildren();
    }

    private void OnSystemClose(UITooltipArgs? args) => OnClose();
}
