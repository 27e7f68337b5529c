namespace Gridhold;

/// <summary>Falls from a drone onto the point it was aimed at and bursts there.</summary>
public sealed class UnitBullet_DroneBomb : UnitBullet_Bomb
{
    /// <summary>Seen from above, a fall is a way down the screen and a loss of size.</summary>
    private const float DROP_HEIGHT = 5f;

    public float groundSize = 0.5f;
    private Vector2 initPos;
    private Vector2 horizontalTravel;
    private float dropTime;
    private float dropTimer;

    protected override void OnLaunch()
    {
        initPos = Object.Position;
        horizontalTravel = targetPos - (initPos - new Vector2(0f, DROP_HEIGHT));
        dropTime = horizontalTravel.Length() / speed;
    }

    protected override void Fly()
    {
        dropTimer += GameTime.Delta;
        float share = dropTime > 0f ? Math.Min(dropTimer / dropTime, 1f) : 1f;
        float fall = share * share;
        Object.Position = initPos + (horizontalTravel * share) - new Vector2(0f, DROP_HEIGHT * fall);
        Object.LocalScale = new Vector2(float.Lerp(1f, groundSize, fall));
        AlignMotionTo(targetPos);
        if (share >= 1f) OnHit(null, Object.Position, 0f);
    }
}
