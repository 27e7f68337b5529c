/*
 * Cuts a polygon into convex parts, which the solver's polygon shapes need, and keeps them until
 * Points or Offset is no longer what they were made from.
 */
using nkast.Aether.Physics2D.Common.Decomposition;
using AetherVector = nkast.Aether.Physics2D.Common.Vector2;
using Vertices = nkast.Aether.Physics2D.Common.Vertices;

namespace Gridhold.Engine;

/// <summary>A simple polygon, which may have dents.</summary>
public sealed class PolygonCollider : Collider
{
    private Vector2[][] parts = [];
    private (Vector2[] Points, Vector2 Offset) divided = ([], Vector2.Zero);

    /// <summary>The corners in order, in the object's coordinates.</summary>
    public Vector2[] Points { get; set => Change(ref field, value); } = [];

    private protected override Vector2[][] GetParts()
    {
        // Arrays compare by reference here, so a new array is noticed but a corner changed in
        // place isn't.
        if (divided != (Points, Offset))
        {
            divided = (Points, Offset);
            parts = Points.Length < 3 ? [] : Divide();
        }
        return parts;
    }

    private Vector2[][] Divide()
    {
        var polygon = new Vertices(Points.Select(static point => new AetherVector(point.X, point.Y)));
        // The Bayazit partition expects its corners counter-clockwise.
        polygon.ForceCounterClockWise();
        List<Vertices> convex = polygon.IsConvex()
            ? [polygon]
            : Triangulate.ConvexPartition(polygon, TriangulationAlgorithm.Bayazit, discardAndFixInvalid: true, tolerance: 0.001f, skipSanityChecks: false);
        // Offset is added last, so the division itself works on the bare Points.
        return [.. convex.Select(part => part.Select(point => new Vector2(point.X, point.Y) + Offset).ToArray())];
    }
}
