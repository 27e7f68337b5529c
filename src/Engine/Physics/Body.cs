using AetherBody = nkast.Aether.Physics2D.Dynamics.Body;

namespace Gridhold.Engine;

/// <summary>Makes an object solid and movable together with the colliders on it and below it. Bodies push each other by mass and never turn.</summary>
public sealed class Body : Component
{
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

    /// <summary>Moves there within the next physics step, as far as solid things allow.</summary>
    public void MovePosition(Vector2 position) => Goal = position;

    protected internal override void OnEnable() => Object.Scene.Space.Add(this);

    protected internal override void OnDisable() => Object.Scene.Space.Remove(this);
}
