namespace Gridhold;

/// <summary>Lets a finger drag a view a little, around where it stands.</summary>
public sealed class CameraDrag : Component
{
    /// <summary>A drag shorter than this, in world units, is none.</summary>
    private const float MinDrag = 0.1f;

    private Vector2 touchStartMouseWorldPos;
    private Vector2 touchStartWorldPos;
    private Vector2 targetPos;
    private Vector2 originPos;

    /// <summary>Side of the square that the view stays in, in world units.</summary>
    public float confine { get; set; } = 0.1f;

    /// <summary>How fast the view catches up, per second.</summary>
    public float dragLerp { get; set; } = 5f;

    public bool isCameraMoving { get; private set; }

    public void ResetPos() => Object.Position = targetPos = originPos;

    protected override void OnEnable()
    {
        originPos = targetPos = Object.Position;
        Pointer.Began += OnFingerDown;
        Pointer.Moved += OnFingerMove;
        Pointer.Ended += OnFingerUp;
    }

    protected override void OnDisable()
    {
        Pointer.Began -= OnFingerDown;
        Pointer.Moved -= OnFingerMove;
        Pointer.Ended -= OnFingerUp;
        isCameraMoving = false;
    }

    protected override void OnUpdate() =>
        Object.Position = Vector2.Lerp(Object.Position, targetPos, Math.Clamp(GameTime.Delta * dragLerp, 0f, 1f));

    private void OnFingerDown(PointerEvent touch)
    {
        if (Pointer.IsOverUI()) return;
        isCameraMoving = true;
        touchStartMouseWorldPos = CameraManager.Instance.ScreenToWorldPos(touch.Position);
        touchStartWorldPos = Object.Position;
    }

    private void OnFingerMove(PointerEvent touch)
    {
        if (!isCameraMoving) return;
        Vector2 dragged = touchStartMouseWorldPos - CameraManager.Instance.ScreenToWorldPos(touch.Position);
        if (dragged.Length() <= MinDrag) return;
        var reach = new Vector2(confine / 2f);
        targetPos = Vector2.Clamp(touchStartWorldPos + dragged, originPos - reach, originPos + reach);
    }

    private void OnFingerUp(PointerEvent touch) => isCameraMoving = false;
}
