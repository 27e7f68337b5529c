using AetherBody = nkast.Aether.Physics2D.Dynamics.Body;

namespace Gridhold.Engine;

/// <summary>Makes an object solid and movable together with the colliders on it and below it. Bodies push each other by mass and never turn.</summary>
public sealed class Body : Component
{
    /// <summary>A way in one physics step that nothing walks, in world units: the body was put elsewhere.</summary>
    private const float Jump = 0.5f;

    private Vector2 stepStart;
    private Vector2 stepEnd;

    public BodyKind Kind { get; set; }

    /// <summary>World units per second.</summary>
    public Vector2 Velocity { get; set; }

    /// <summary>Heavy bodies push light ones aside.</summary>
    public float Mass { get; set; } = 1f;

    /// <summary>A body that is not simulated rests where it is, and others pass through it. Queries and triggers still find its colliders.</summary>
    public bool Simulated { get; set; } = true;

    internal Vector2? Goal { get; set; }

    /// <summary>Where the object was when the solver last knew.</summary>
    internal Vector2 LastPosition { get; set; }

    internal AetherBody? Solid { get; set; }

    /// <summary>How far the body is drawn behind its place, so that it glides from step to step.</summary>
    internal Vector2 Lag => Object.Position == stepEnd ? (stepEnd - stepStart) * (1f - Object.Scene.Space.StepShare) : Vector2.Zero;

    /// <summary>Moves there within the next physics step, as far as solid things allow.</summary>
    public void MovePosition(Vector2 position) => Goal = position;

    /// <summary>Notes where a physics step has left the body.</summary>
    internal void EndStep()
    {
        Vector2 position = Object.Position;
        stepStart = Vector2.DistanceSquared(stepEnd, position) < Jump * Jump ? stepEnd : position;
        stepEnd = position;
    }

    protected internal override void OnEnable()
    {
        Object.Body = this;
        stepStart = stepEnd = Object.Position;
        Object.Scene.Space.Add(this);
    }

    protected internal override void OnDisable()
    {
        Object.Scene.Space.Remove(this);
        Object.Body = null;
    }
}
