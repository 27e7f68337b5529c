/*
 * Turns a collider's outline into fixtures on a solver body and remembers the corners relative to
 * that body. On a shared body, SolidWorld.Place keeps the outline while Fits agrees; otherwise it
 * calls Remove and builds a new one, as the shape is fixed once constructed. Layer is set before
 * each solver step and decides what the fixtures collide with.
 */
using nkast.Aether.Physics2D.Collision.Shapes;
using nkast.Aether.Physics2D.Dynamics;
using AetherBody = nkast.Aether.Physics2D.Dynamics.Body;
using AetherVector = nkast.Aether.Physics2D.Common.Vector2;
using Vertices = nkast.Aether.Physics2D.Common.Vertices;

namespace Gridhold.Engine;

/// <summary>What a solid collider puts into the solver: its outline relative to the body that carries it.</summary>
internal sealed class SolidOutline
{
    /// <summary>
    /// A length; areas and squared distances are held against its square, 1e-6.
    /// </summary>
    private const float Tolerance = 1e-3f;

    private readonly List<Fixture> fixtures = [];
    private readonly Vector2[][] corners;
    private readonly float radius;
    private readonly bool ownsHome;
    /// <summary>
    /// Not a layer in use, so the first one set gets past the equality test and reaches the
    /// fixtures.
    /// </summary>
    private int layer = -1;

    /// <param name="ownsHome">Whether the body is there for this collider alone.</param>
    public SolidOutline(Collider collider, AetherBody home, bool ownsHome)
    {
        Home = home;
        this.ownsHome = ownsHome;
        radius = collider.OutlineRadius;
        Vector2 origin = SolidWorld.Convert(home.Position);
        // With the body at (4, 2), a corner at (5, 2) is kept as (1, 0).
        corners = Array.ConvertAll(collider.Outline, part => Array.ConvertAll(part, corner => corner - origin));
        // Parts skipped here still stay in corners, so Fits compares them too.
        foreach (Vector2[] part in corners)
        {
            // The solver has no use for what was squashed to nothing.
            if (part.Length == 1 ? radius < Tolerance : GetArea(part) < Tolerance * Tolerance) continue;
            Shape shape = part.Length == 1
                ? new CircleShape(radius, 1f) { Position = SolidWorld.Convert(part[0]) }
                : new PolygonShape(new Vertices(part.Select(SolidWorld.Convert)), 1f);
            Fixture fixture = home.CreateFixture(shape);
            fixture.Friction = 0f;
            fixture.Restitution = 0f;
            fixtures.Add(fixture);
        }
    }

    public AetherBody Home { get; }

    public int Layer
    {
        set
        {
            if (value == layer) return;
            layer = value;
            foreach (Fixture fixture in fixtures)
            {
                // A pair collides only if each one's mask holds the other's category; layer 6
                // gives category 64.
                fixture.CollisionCategories = (Category)(1 << value);
                fixture.CollidesWith = (Category)SolidWorld.GetObstacles(value);
            }
        }
    }

    /// <summary>Whether the collider still has this outline on this body.</summary>
    public bool Fits(Collider collider, AetherBody home)
    {
        if (home != Home || MathF.Abs(radius - collider.OutlineRadius) > Tolerance || corners.Length != collider.Outline.Length) return false;
        // Read anew, so an outline that moved along with its body still fits.
        Vector2 origin = SolidWorld.Convert(home.Position);
        for (int i = 0; i < corners.Length; i++)
        {
            if (corners[i].Length != collider.Outline[i].Length) return false;
            for (int j = 0; j < corners[i].Length; j++)
            {
                if (Vector2.DistanceSquared(corners[i][j] + origin, collider.Outline[i][j]) > Tolerance * Tolerance) return false;
            }
        }
        return true;
    }

    public void Remove()
    {
        // Removing a body takes its fixtures along; a shared one may carry other colliders'
        // fixtures and must stay.
        if (ownsHome) Home.World.Remove(Home);
        else foreach (Fixture fixture in fixtures) Home.Remove(fixture);
    }

    private static float GetArea(Vector2[] part) => new Vertices(part.Select(SolidWorld.Convert)).GetArea();
}
