/*
 * Shows at most one guide line: SetUpgradeGearPos replaces the last one, OnUpdate moves its ends
 * each frame, and CloseUpgradeGearLine destroys it and stops the updates.
 */
namespace Gridhold;

/// <summary>A line from a held brick to its partner.</summary>
public sealed class LinkGuideLine : Singleton<LinkGuideLine>
{
    private LinkGuideLineArgs args = new();
    private UILineRenderer? lineObject;

    public void SetUpgradeGearPos(LinkGuideLineArgs args)
    {
        CloseUpgradeGearLine();
        this.args = args;
        lineObject = new SceneObject("UpgradeGearLine", Object).AddComponent<UILineRenderer>();
        Follow(lineObject);
    }

    public void CloseUpgradeGearLine()
    {
        lineObject?.Object.Destroy();
        lineObject = null;
    }

    protected override void OnUpdate()
    {
        if (lineObject is not null) Follow(lineObject);
    }

    /// <summary>
    /// World ends are projected again at each call, so the line stays on them while the camera
    /// moves; SetPoints skips the rebuild when neither end has changed.
    /// </summary>
    private void Follow(UILineRenderer line) => line.SetPoints(ScreenPoint(args.obj1, args.worldPos1), ScreenPoint(args.obj2, args.worldPos2));

    /// <summary>Objects of the interface stand on the screen already.</summary>
    private static Vector2 ScreenPoint(SceneObject? sceneObject, Vector2 worldPos) =>
        Alive(sceneObject) ? sceneObject.Position : Camera.Main?.WorldToScreen(worldPos) ?? Vector2.Zero;
}
