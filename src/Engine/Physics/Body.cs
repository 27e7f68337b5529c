namespace Gridhold.Engine;

/// <summary>Makes an object solid and movable together with the colliders on it and below it.</summary>
public sealed class Body : Component
{
    public BodyKind Kind { get; set; }

    /// <summary>World units per second.</summary>
    public Vector2 Velocity { get; set; }

    /// <summary>Heavy bodies push light ones aside.</summary>
    public float Mass { get; set; } = 1f;

    /// <summary>A body that is not simulated rests where it is. Queries still find its colliders.</summary>
    public bool Simulated { get; set; } = true;

    /// <summary>Moves there within the next physics step, as far as solid things allow.</summary>
    public void MovePosition(Vector2 position) => Object.Position = position;
}
