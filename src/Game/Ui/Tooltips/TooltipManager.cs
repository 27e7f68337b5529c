/*
 * Turns requests for tooltips into events that UITooltip answers. The typed methods each fill the
 * one content field that belongs to their type, and Show packs it with the position for
 * ShowTooltip. No state is kept here: UITooltip removes the old bubble before it builds the new
 * one.
 */
namespace Gridhold;

/// <summary>Opens a bubble beside whatever the player wants to know about. There is one at a time.</summary>
public sealed class TooltipManager : Singleton<TooltipManager>
{
    public void Init() { }

    /// <summary>
    /// The bubble is placed beside entryTransform and closes once that element is gone or inactive.
    /// The centerPoint only steers the arrow: its X counts for Top and Bottom, and neither
    /// coordinate for the sides.
    /// </summary>
    public void ShowTooltipText(List<string> contentList, SceneObject entryTransform, Vector2 centerPoint, Direction direction) =>
        Show(TooltipType.TEXT, new() { contentList = contentList }, entryTransform, centerPoint, direction);

    public void ShowTooltipImage(List<string> imageNameList, SceneObject entryTransform, Vector2 centerPoint, Direction direction) =>
        Show(TooltipType.IMAGE, new() { imageNameList = imageNameList }, entryTransform, centerPoint, direction);

    public void ShowTooltipItemReward(List<RewardArgs> itemRewardList, SceneObject entryTransform, Vector2 centerPoint, Direction direction) =>
        Show(TooltipType.ITEMREWARD, new() { itemRewardList = itemRewardList }, entryTransform, centerPoint, direction);

    public void ShowTooltipItemInfo(string itemName, SceneObject entryTransform, Vector2 centerPoint, Direction direction) =>
        Show(TooltipType.ITEMINFO, new() { itemName = itemName }, entryTransform, centerPoint, direction);

    public void ShowTooltip(TooltipArgs args) =>
        EventManager.TriggerEvent(EventNameTooltip.EVENT_OPEN_UI, new UITooltipArgs { tooltipArgs = args });

    /// <summary>
    /// The type is spelled out because null gives nothing to infer it from; UITooltip closes
    /// without reading the argument.
    /// </summary>
    public void CloseTooltip() => EventManager.TriggerEvent<UITooltipArgs>(EventNameTooltip.EVENT_CLOSE_UI, null);

    private void Show(TooltipType type, TooltipContentArgs content, SceneObject entryTransform, Vector2 centerPoint, Direction direction) => ShowTooltip(new()
    {
        tooltipType = type,
        contentArgs = content,
        posArgs = new() { entryTransform = entryTransform, centerPoint = centerPoint, direction = direction },
    });
}
