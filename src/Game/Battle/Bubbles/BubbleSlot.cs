namespace Gridhold;

/// <summary>Points to a place that is off the screen, for as long as it is.</summary>
public sealed class BubbleSlot : Component
{
    private const float SIDE = 210f;
    private const float END = 300f;

    [Authored] private readonly SceneObject objMain = null!;
    [Authored] private readonly SceneObject rectTransform = null!;

    private Vector2 targetPos;
    private bool isVisible;

    public void Initialize(Vector2 targetPos, Vector2 playerPos, float duration)
    {
        this.targetPos = targetPos;
        isVisible = true;
        UpdateIndicatorPosition(targetPos, playerPos);
        StartRoutine(TimerTick.Start(duration, () =>
        {
            isVisible = false;
            BubbleSystem.Instance.RemoveBubble(this);
        }));
    }

    /// <summary>Stands at the edge of what the HUD leaves free, and turns towards the place.</summary>
    public void UpdateIndicatorPosition(Vector2 targetPos, Vector2 playerPos)
    {
        Object.Position = Vector2.Clamp(CameraManager.Instance.WorldToScreenPos(targetPos), new Vector2(SIDE, END), Screen.Size - new Vector2(SIDE, END));
        Vector2 way = targetPos - playerPos;
        rectTransform.Rotation = way.Length() > 1e-5f ? (MathF.Atan2(way.Y, way.X) * (180f / MathF.PI)) - 90f : 0f;
        Show();
    }

    protected override void OnUpdate()
    {
        if (isVisible) Show();
    }

    private void Show() => objMain.Active = !CameraManager.Instance.IsPointOnScreen(targetPos);
}
