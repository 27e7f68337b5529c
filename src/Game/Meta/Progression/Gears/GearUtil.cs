namespace Gridhold;

/// <summary>Names, icons and texts of gears and their skills.</summary>
public static class GearUtil
{
    private const string BranchMark = "_5_";

    /// <summary>The gear a branch grew from; any other name is its own.</summary>
    public static string GetBaseGearName(string gearName)
    {
        int branch = gearName.IndexOf(BranchMark, StringComparison.Ordinal);
        return branch < 0 ? gearName : gearName[..branch];
    }

    /// <summary>Tiles of three cells are paid with an ad.</summary>
    public static bool isAdShape(GearShape shape) => shape is GearShape.Ver3 or GearShape.Hor3 or GearShape.CTopLeft1
        or GearShape.CBottomRight1 or GearShape.CTopRight1 or GearShape.CBottomLeft1;
}
