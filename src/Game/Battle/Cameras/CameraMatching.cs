/*
 * Copies the target's orthographic size on each update, once Init has named one; when the target
 * is gone, the last size stays.
 */
namespace Gridhold;

/// <summary>Keeps a camera as wide as another.</summary>
public sealed class CameraMatching : Component
{
    private Camera self = null!;
    private Camera? target;

    public void Init(Camera targetCam) => target = targetCam;

    protected override void OnCreate() => self = GetComponent<Camera>()!;

    protected override void OnUpdate()
    {
        if (Alive(target)) self.OrthographicSize = target.OrthographicSize;
    }
}
