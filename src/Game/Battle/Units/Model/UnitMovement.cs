namespace Gridhold;

/// <summary>Moves a unit's body: the way the behaviour wishes for, plus the pushes the unit takes.</summary>
public sealed class UnitMovement : Component
{
    private const float PUSH_SECONDS = 1f;

    public Body m_rigid = null!;
    public float moveSpeed = 1f;

    /// <summary>The wished motion; times <see cref="moveSpeed"/> it is the velocity.</summary>
    public Vector2 velocityVector;

    public float forceTimer;
    public Vector2 forceDirection;
    public bool isContinuousForce;
    public Vector2 continuousForceDirection;

    public void Init(Body body) => m_rigid = body;

    public float GetMoveSpeed() => moveSpeed;

    public void SetMoveSpeed(float speed) => moveSpeed = Math.Max(speed, 0f);

    public Vector2 GetVector() => velocityVector;

    public Vector2 GetVelocity() => velocityVector * moveSpeed;

    public void SetVelocityVector(Vector2 vector, bool normalized) =>
        velocityVector = normalized ? vector.Normalized() : vector;

    /// <summary>Turns toward a direction by a share of the angle between, so that units swing round instead of flipping.</summary>
    public void SlerpVelocity(Vector2 vector, float lerpSpeed, bool normalized)
    {
        Vector2 target = normalized ? vector.Normalized() : vector;
        velocityVector = velocityVector.Slerp(target, GameTime.Delta * lerpSpeed);
    }

    public void UpdateMovement()
    {
        Vector2 step = velocityVector * moveSpeed;
        if (forceTimer > 0f)
        {
            forceTimer -= GameTime.FixedStep;
            forceDirection *= 0.9f;
            step += forceDirection * 5f;
        }
        if (isContinuousForce) step += continuousForceDirection * (moveSpeed * 1.5f);
        m_rigid.MovePosition(Object.Position + (step * GameTime.FixedStep));
    }

    /// <summary>Knocks the unit back. A new knock replaces a running one.</summary>
    public void AddForce(Vector2 direction, float factor)
    {
        forceTimer = PUSH_SECONDS;
        forceDirection = direction.Normalized() * (factor * 0.5f);
    }

    public void AddContinuousForce(Vector2 direction, float factor)
    {
        continuousForceDirection = direction.Normalized() * factor;
        isContinuousForce = true;
    }

    public void RemoveContinuousForce(float factor)
    {
        continuousForceDirection = Vector2.Zero;
        isContinuousForce = false;
    }
}
