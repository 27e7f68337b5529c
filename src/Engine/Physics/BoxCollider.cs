namespace Gridhold.Engine;

public sealed class BoxCollider : Collider
{
    public Vector2 Size { get; set; } = Vector2.One;

    public override Bounds Bounds => new(Object.ToWorld(Offset - (Size / 2f)), Object.ToWorld(Offset + (Size / 2f)));

    public override Vector2 ClosestPoint(Vector2 point) => Vector2.Clamp(point, Bounds.Min, Bounds.Max);
}
