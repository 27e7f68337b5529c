namespace Gridhold.Engine;

/// <summary>A simple polygon, which may have dents.</summary>
public sealed class PolygonCollider : Collider
{
    /// <summary>The corners in order, in the object's coordinates.</summary>
    public Vector2[] Points { get; set; } = [];

    public override Bounds Bounds => new(Object.Position, Object.Position);

    public override Vector2 ClosestPoint(Vector2 point) => Object.Position;
}
