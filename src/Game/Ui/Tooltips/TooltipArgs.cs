namespace Gridhold;

/// <summary>The side of the touched element on which a tooltip opens.</summary>
public enum Direction
{
    Top = 0,
    Bottom = 1,
    Left = 2,
    Right = 3,
}

public enum TooltipType
{
    TEXT = 0,
    IMAGE = 1,
    ITEMREWARD = 2,
    ITEMINFO = 3,
}

public sealed class TooltipArgs
{
    public TooltipType tooltipType;
    public TooltipContentArgs contentArgs = new();
    public TooltipPosArgs posArgs = new();
}

/// <summary>What a tooltip shows; only what belongs to its type is filled.</summary>
public sealed class TooltipContentArgs
{
    public string itemName = "";
    public List<string> contentList = [];
    public List<string> imageNameList = [];
    public List<RewardArgs> itemRewardList = [];
}

/// <summary>Where a tooltip belongs.</summary>
public sealed class TooltipPosArgs
{
    /// <summary>The touched element.</summary>
    public SceneObject entryTransform = null!;

    /// <summary>The point the arrow shows at.</summary>
    public Vector2 centerPoint;

    public Direction direction;
}

public sealed class UITooltipArgs : UIBaseArgs
{
    public TooltipArgs tooltipArgs = null!;
}
