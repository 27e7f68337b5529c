/*
 * Checks the spatial queries of Physics (overlaps, rays, lines) and the closest point and bounds
 * of a collider. Circle and Box place colliders without a body, and the queries write into the two
 * buffers of 8 that the tests share as fields. Apart from the test on garbage collection, nothing
 * ticks between placing or changing a collider and asking for it, so answers have to be current at
 * once.
 */
using System.Runtime.CompilerServices;

namespace Gridhold.Tests;

public sealed class QueryTests : GameTest
{
    private readonly Collider?[] found = new Collider?[8];
    private readonly RayHit[] hits = new RayHit[8];

    [Fact]
    public void Circles_find_what_they_touch_oldest_first_and_by_layer()
    {
        // From the origin with radius 1, enemy is hit because 1.4 - 0.5 = 0.9, and the box because
        // its corner is 0.707 away; far begins at 4.5. The box is nearer but newer than enemy, so
        // it comes second.
        Collider far = Circle(new Vector2(5, 0), 0.5f);
        Collider enemy = Circle(new Vector2(1.4f, 0), 0.5f, Layers.Enemy);
        Collider corner = Box(new Vector2(-1, -1), Vector2.One);
        Collider hidden = Circle(Vector2.Zero, 0.5f, Layers.IgnoreQueries);

        Assert.Equal([enemy, corner], Overlap(Vector2.Zero, 1f));
        Assert.Equal([corner], Overlap(Vector2.Zero, 1f, Layers.Mask(Layers.Default)));
        // The mask -1 has all bits set and so includes IgnoreQueries, which the default AnyMask
        // leaves out.
        Assert.Equal([hidden], Overlap(Vector2.Zero, 0.1f, -1));
        // The box reaches to (-0.5, -0.5), which is 0.707 away.
        Assert.Equal([], Overlap(Vector2.Zero, 0.7f, Layers.Mask(Layers.Default)));
        // A radius of 0 asks for a single point.
        Assert.Equal([far], Overlap(new Vector2(5, 0), 0f));
    }

    [Fact]
    public void Answers_never_lag_behind_what_moved_grew_or_went_away()
    {
        Collider collider = Circle(Vector2.Zero, 0.5f);
        var parent = new SceneObject("parent");
        collider.Object.SetParent(parent);
        Assert.Single(Overlap(Vector2.Zero, 0f));

        // The circle now ends at 2.5, short of the origin.
        parent.Position = new Vector2(3, 0);
        Assert.Empty(Overlap(Vector2.Zero, 0f));
        // Scaling y alone makes the circle grow in x too: 0.5 × 8 = 4 reaches back over the 3
        // units.
        parent.LocalScale = new Vector2(1, 8);
        Assert.Single(Overlap(Vector2.Zero, 0f));
        ((CircleCollider)collider).Radius = 0.1f;
        Assert.Empty(Overlap(Vector2.Zero, 0f));
        // With a radius of 0.1 × 8 = 0.8 the circle had lost the origin; the offset puts its
        // centre back there, as the parent's x scale is 1.
        collider.Offset = new Vector2(-3, 0);
        Assert.Single(Overlap(Vector2.Zero, 0f));
        collider.Object.Layer = Layers.IgnoreQueries;
        Assert.Empty(Overlap(Vector2.Zero, 0f));
        collider.Object.Layer = Layers.Default;
        Assert.Single(Overlap(Vector2.Zero, 0f));
        collider.Enabled = false;
        Assert.Empty(Overlap(Vector2.Zero, 0f));
        collider.Enabled = true;
        parent.Active = false;
        Assert.Empty(Overlap(Vector2.Zero, 0f));
        parent.Active = true;
        parent.Destroy();
        Assert.Empty(Overlap(Vector2.Zero, 0f));
    }

    [Fact]
    public void A_full_buffer_takes_no_more()
    {
        for (int i = 0; i < 20; i++) Circle(Vector2.Zero, 1f);
        // There are 20 matches, but the count returned is what fits in the buffer, so it can be
        // used to slice it.
        Assert.Equal(8, Physics.OverlapCircle(Vector2.Zero, 1f, Layers.AnyMask, found));
    }

    /// <summary>
    /// Upright, the box has a corner at (1, 1) and covers the circle. Turned by 45 degrees, it
    /// reaches only 1 along the diagonal, while the circle begins at about 1.27 - 0.05 = 1.22.
    /// </summary>
    [Theory]
    [InlineData(0f, 1)]
    [InlineData(45f, 0)]
    public void Boxes_turn(float degrees, int count)
    {
        Circle(new Vector2(0.9f, 0.9f), 0.05f);
        Assert.Equal(count, Physics.OverlapBox(Vector2.Zero, new Vector2(2f), degrees, Layers.AnyMask, found));
    }

    [Fact]
    public void A_ray_hits_nearest_first_and_at_0_what_it_starts_in()
    {
        Collider box = Box(new Vector2(5, 0), new Vector2(2, 2));
        Collider circle = Circle(new Vector2(3, 0), 0.5f);
        Collider around = Circle(Vector2.Zero, 1f);
        // These two must be missed: one lies beside the ray, the other behind its start.
        Circle(new Vector2(3, 3), 0.5f);
        Circle(new Vector2(-3, 0), 0.5f);

        // The direction has length 2, yet distances come back in world units: 3 - 0.5 = 2.5 for
        // the circle and 5 - 1 = 4 for the box.
        int count = Physics.Raycast(Vector2.Zero, new Vector2(2, 0), 10f, Layers.AnyMask, hits);

        Assert.Equal([around, circle, box], hits[..count].Select(hit => hit.Collider));
        Assert.Equal([0f, 2.5f, 4f], hits[..count].Select(hit => hit.Distance));
        Assert.Equal(new Vector2(-1, 0), hits[2].Normal);
        Assert.Equal(new Vector2(4, 0), hits[2].Point);
        // The line ends at 2.4, just before the circle at 2.5, so only the collider around the
        // start counts.
        Assert.Equal(1, Physics.Linecast(Vector2.Zero, new Vector2(2.4f, 0), Layers.AnyMask, hits));
    }

    [Fact]
    public void The_closest_point_is_the_point_itself_inside()
    {
        Collider box = Box(Vector2.Zero, new Vector2(2, 4));
        // Turned by 90 degrees the box is 4 wide and 2 high, so (1.5, 0.5) is inside only if the
        // rotation counts.
        box.Object.Rotation = 90f;

        Assert.Equal(new Vector2(1.5f, 0.5f), box.ClosestPoint(new Vector2(1.5f, 0.5f)));
        Assert.True(Vector2.Distance(new Vector2(2, 0.5f), box.ClosestPoint(new Vector2(7, 0.5f))) < 1e-5f);
        Assert.True(Vector2.Distance(new Vector2(4, 2), box.Bounds.Size) < 1e-5f);
    }

    [Fact]
    public void What_is_gone_can_be_forgotten()
    {
        WeakReference gone = PlaceAndDestroy();
        GC.Collect();
        Assert.False(gone.IsAlive);
    }

    /// <summary>
    /// Must not be inlined: the local collider would then live in the test's own frame and could
    /// keep the object reachable during the collection.
    /// </summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    private WeakReference PlaceAndDestroy()
    {
        Collider collider = Circle(Vector2.Zero, 0.5f);
        Tick(2);
        var reference = new WeakReference(collider);
        collider.Object.Destroy();
        Tick(2);
        return reference;
    }

    private static Collider Circle(Vector2 position, float radius, int layer = Layers.Default)
    {
        var collider = new SceneObject("circle") { Position = position, Layer = layer }.AddComponent<CircleCollider>();
        collider.Radius = radius;
        return collider;
    }

    private static Collider Box(Vector2 position, Vector2 size)
    {
        var collider = new SceneObject("box") { Position = position }.AddComponent<BoxCollider>();
        collider.Size = size;
        return collider;
    }

    /// <summary>
    /// Slicing an array copies it, so a result isn't changed by the next query.
    /// </summary>
    private Collider?[] Overlap(Vector2 center, float radius, int mask = Layers.AnyMask) =>
        found[..Physics.OverlapCircle(center, radius, mask, found)];
}
