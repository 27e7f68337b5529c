/*
 * Carries a shell over a fixed time to a fixed point, then hits around the landing place. Create
 * must find the object at its launch position, since the curve starts there.
 */
namespace Gridhold;

/// <summary>A lobbed shell: it tumbles over everything and explodes where it lands.</summary>
public sealed class Parabola : BulletBase
{
    /// <summary>
    /// The time is the same for any distance, so a far shot flies faster: 12 units are crossed at
    /// 10 units a second.
    /// </summary>
    private const float flightTime = 1.2f;
    private const float rotateRound = 1.5f;

    private Vector2 startPosition;
    private Vector2 targetPosition;
    private float elapsedTime;
    private float dir;

    public void Create(BattleBulletArgs bulletAttrData, Vector2 targetPos)
    {
        startPosition = Position;
        targetPosition = targetPos;
        dir = targetPos.X >= startPosition.X ? 1f : -1f;
        elapsedTime = 0f;
        Begin(bulletAttrData);
    }

    /// <summary>The straight way from start to target, raised by up to 4 units in the middle.</summary>
    public static Vector2 CalculateParabolaPosition(Vector2 start, Vector2 target, float t) =>
        Vector2.Lerp(start, target, Math.Clamp(t, 0f, 1f)) + new Vector2(0f, 16f * (t - (t * t)));

    public override void BattleUpdate()
    {
        elapsedTime += GameTime.Delta;
        float t = elapsedTime / flightTime;
        Position = CalculateParabolaPosition(startPosition, targetPosition, t);
        // The size runs from 1.25 to 1.5 at the top and back, as if the shell came nearer.
        Object.LocalScale = new Vector2((MathF.Sin(t * MathF.PI) * 0.25f) + 1.25f);
        // Over the flight this makes 1.5 * 1.2 = 1.8 turns, with the sign set by the side it is
        // thrown to.
        Object.Rotation = -(elapsedTime * dir * rotateRound * 360f);
    }

    public override void BattleLateUpdate()
    {
        if (elapsedTime < flightTime) return;
        Finish();
        HitPoint(Position);
        PlayHitPosEffect(Position, 0f);
    }
}
