namespace Gridhold.Engine;

public sealed class CircleCollider : Collider
{
    /// <summary>Grows with the larger side of the object's scale.</summary>
    public float Radius { get; set; } = 0.5f;

    public override Bounds Bounds => new(Object.ToWorld(Offset) - new Vector2(Radius), Object.ToWorld(Offset) + new Vector2(Radius));

    public override Vector2 ClosestPoint(Vector2 point) => Vector2.Clamp(point, Bounds.Min, Bounds.Max);
}
