namespace Gridhold;

/// <summary>A point that runs round a circle; whoever circles steers after it.</summary>
public sealed class CircleMovement
{
    public float rotatingRadius;
    public float rotatingPhaseOffset;
    public bool rotatingClockWise = true;
    public Vector2 rotatingCenter;

    /// <summary>Radians travelled since the circle was entered.</summary>
    public float currentPhase;

    public float GetPhase() => currentPhase;

    /// <summary>Enters a circle from where one is; <paramref name="maxRadius"/> is the least it measures.</summary>
    public void EnterCirclingWithGivenCenter(Vector2 pos, Vector2 center, float maxRadius, Vector2 vel, float phaseShift)
    {
        Vector2 offset = pos - center;
        currentPhase = 0f;
        rotatingCenter = center;
        rotatingRadius = Math.Max(offset.Length(), maxRadius);
        rotatingClockWise = (offset.Y * vel.X) - (offset.X * vel.Y) > 0f;
        rotatingPhaseOffset = MathF.Atan2(offset.Y, offset.X) + Shift(phaseShift);
    }

    /// <summary>Enters a circle that one's course touches, on the side away from <paramref name="refPos"/>.</summary>
    public void EnterCirclingWithGivenRadius(Vector2 pos, Vector2 velocity, Vector2 refPos, float radius, float phaseShift)
    {
        Vector2 offset = pos - refPos;
        currentPhase = 0f;
        rotatingClockWise = (velocity.X * offset.Y) - (velocity.Y * offset.X) > 0f;
        Vector2 side = new Vector2(velocity.Y, -velocity.X) * (rotatingClockWise ? 1f : -1f);
        rotatingCenter = pos + (side * radius);
        rotatingRadius = radius;
        rotatingPhaseOffset = MathF.Atan2(side.Y, side.X) + MathF.PI + Shift(phaseShift);
    }

    public Vector2 UpdatePointOnCircle(float lineSpeed) => UpdatePointOnCircle(lineSpeed, rotatingRadius);

    public Vector2 UpdatePointOnCircle(float lineSpeed, float radius)
    {
        if (radius > 0f) currentPhase += GameTime.Delta * lineSpeed / radius;
        (float sin, float cos) = MathF.SinCos(rotatingPhaseOffset + (rotatingClockWise ? -currentPhase : currentPhase));
        return rotatingCenter + (new Vector2(cos, sin) * radius);
    }

    private float Shift(float phaseShift) => rotatingClockWise ? -phaseShift : phaseShift;
}
