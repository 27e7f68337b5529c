namespace Gridhold.Engine;

public enum BodyKind
{
    /// <summary>Moves, pushes by its mass and is stopped by what is solid.</summary>
    Dynamic,

    /// <summary>Moves where it is told to and pushes dynamic bodies out of the way.</summary>
    Kinematic,

    Static,
}
