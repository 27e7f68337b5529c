/*
 * Adds one picture for each name and reports the size that TooltipView gives the bubble.
 */
namespace Gridhold;

/// <summary>A row of pictures.</summary>
public sealed class TooltipViewImage : TooltipView
{
    private const int ImageWidth = 178;
    private const int Height = 188;

    [Authored] private readonly SceneObject images = null!;
    [Authored] private readonly Image imageTemplate = null!;

    protected override (int Width, int Height) Fill(TooltipContentArgs contentArgs)
    {
        foreach (string name in contentArgs.imageNameList)
        {
            Image image = imageTemplate.Clone(images);
            GameAssetsManager.Instance.AssignSpriteUI(name, image);
        }
        // Three pictures make 3 * 178 + 10 = 544 wide; MaxWidth caps the bubble, but the pictures
        // beyond it are still added.
        return (Math.Min((ImageWidth * contentArgs.imageNameList.Count) + 10, MaxWidth), Height);
    }
}
