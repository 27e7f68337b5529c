namespace Gridhold.Engine;

/// <summary>An outline that can be touched, found by queries and, unless it is a trigger, pushed. It scales with its object.</summary>
public abstract class Collider : Component
{
    /// <summary>A trigger lets everything through and reports it.</summary>
    public bool IsTrigger { get; set; }

    /// <summary>The outline's centre in the object's coordinates.</summary>
    public Vector2 Offset { get; set; }

    public abstract Bounds Bounds { get; }

    /// <summary>The point of the outline or its inside nearest to <paramref name="point"/>.</summary>
    public abstract Vector2 ClosestPoint(Vector2 point);
}
