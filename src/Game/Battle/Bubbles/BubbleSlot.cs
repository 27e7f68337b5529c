namespace Gridhold;

/// <summary>Points to a place that is off the screen, for as long as it is. Who aims a skill needs a free view.</summary>
public sealed class BubbleSlot : Component
{
    private const float SIDE = 210f;
    private const float END = 300f;

    /// <summary>How far the list of damage reaches from the upper left corner, and half an arrow more.</summary>
    private static readonly Vector2 list = new(345f, 540f);

    [Authored] private readonly SceneObject objMain = null!;
    [Authored] private readonly SceneObject rectTransform = null!;

    private Vector2 targetPos;
    private Vector2 playerPos;
    private bool isVisible;

    public void Initialize(Vector2 targetPos, Vector2 playerPos, float duration)
    {
        this.targetPos = targetPos;
        this.playerPos = playerPos;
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
        Object.Position = GetPlace(CameraManager.Instance.WorldToScreenPos(targetPos));
        Vector2 way = targetPos - playerPos;
        rectTransform.Rotation = way.Length() > 1e-5f ? (MathF.Atan2(way.Y, way.X) * (180f / MathF.PI)) - 90f : 0f;
        Show();
    }

    /// <summary>The place nearest to a point of the screen where an arrow covers nothing.</summary>
    public static Vector2 GetPlace(Vector2 point)
    {
        Vector2 place = Vector2.Clamp(point, new Vector2(SIDE, END), Screen.Size - new Vector2(SIDE, END));
        Vector2 covered = new Vector2(list.X, list.Y - Screen.Height) + new Vector2(-place.X, place.Y);
        if (covered.X <= 0f || covered.Y <= 0f) return place;
        return covered.X < covered.Y ? place with { X = list.X } : place with { Y = Screen.Height - list.Y };
    }

    protected override void OnUpdate()
    {
        // The first enemies come while the camera still moves away from the deck.
        if (isVisible) UpdateIndicatorPosition(targetPos, playerPos);
    }

    private void Show() => objMain.Active = !BattleData.isOnCast && !CameraManager.Instance.IsPointOnScreen(targetPos);
}
