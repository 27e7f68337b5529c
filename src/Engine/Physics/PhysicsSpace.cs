using nkast.Aether.Physics2D.Collision;
using AetherVector = nkast.Aether.Physics2D.Common.Vector2;

namespace Gridhold.Engine;

/// <summary>
/// All colliders of a scene: trees of their bounds answer queries and find what triggers touch, and
/// <see cref="SolidWorld"/> keeps solid ones apart.
/// </summary>
internal sealed class PhysicsSpace
{
    private static readonly Comparison<Collider> byNumber = static (a, b) => a.Number.CompareTo(b.Number);

    private static readonly Comparison<RayHit> byDistance = static (a, b) =>
        a.Distance != b.Distance ? a.Distance.CompareTo(b.Distance) : a.Collider.Number.CompareTo(b.Collider.Number);

    private readonly DynamicTree<Collider> seen = new();

    /// <summary>Those on <see cref="Layers.IgnoreQueries"/>: a thousand mines must not slow down the search for an enemy.</summary>
    private readonly DynamicTree<Collider> unseen = new();
    private readonly SolidWorld solids = new();
    private readonly TriggerWatch triggers;
    private readonly List<Collider> changed = [];
    private readonly List<Collider> near = [];
    private readonly List<RayHit> hits = [];
    private readonly BroadPhaseQueryCallback collectSeen;
    private readonly BroadPhaseQueryCallback collectUnseen;
    private int mask;

    public PhysicsSpace()
    {
        triggers = new TriggerWatch(this);
        collectSeen = proxy =>
        {
            Collider collider = seen.GetUserData(proxy);
            if ((mask & Layers.Mask(collider.Object.Layer)) != 0) near.Add(collider);
            return true;
        };
        collectUnseen = proxy =>
        {
            near.Add(unseen.GetUserData(proxy));
            return true;
        };
    }

    /// <summary>How much of the time to the next step has passed.</summary>
    public float StepShare { get; set; }

    public void Add(Collider collider)
    {
        collider.IsListed = true;
        collider.Object.ReportsMoves = true;
        triggers.Add(collider);
        MarkChanged(collider);
    }

    public void Remove(Collider collider)
    {
        collider.IsListed = false;
        solids.Remove(collider);
        TakeFromTree(collider);
    }

    public void Add(Body body)
    {
        solids.Add(body);
        MarkSolids(body.Object);
    }

    public void Remove(Body body)
    {
        solids.Remove(body);
        // Without it, what is solid on the object stands still.
        MarkSolids(body.Object);
    }

    public void MarkChanged(Collider collider)
    {
        if (collider.IsChanged) return;
        collider.IsChanged = true;
        changed.Add(collider);
    }

    /// <summary>Notes that the colliders on an object, and those below it, belong to another body now.</summary>
    public void MarkSolids(SceneObject owner)
    {
        foreach (Collider collider in owner.GetComponentsInChildren<Collider>())
        {
            if (collider.IsListed) MarkChanged(collider);
        }
    }

    public void OnMoved(SceneObject sceneObject)
    {
        for (int i = 0; i < sceneObject.Components.Count; i++)
        {
            if (sceneObject.Components[i] is Collider { IsListed: true } collider) MarkChanged(collider);
        }
    }

    /// <summary>One physics step: solid things move and push, then triggers are told.</summary>
    public void Step()
    {
        Settle();
        solids.Step();
        Settle();
        triggers.Step();
        // Answers of the past hold on to what is gone.
        near.Clear();
        hits.Clear();
    }

    public int Overlap(ReadOnlySpan<Vector2> corners, float radius, Bounds bounds, int layers, Span<Collider?> results)
    {
        int count = 0;
        foreach (Collider collider in FindNear(bounds, layers))
        {
            if (count == results.Length) break;
            if (collider.Bounds.Overlaps(bounds) && collider.Touches(corners, radius)) results[count++] = collider;
        }
        return count;
    }

    public int Raycast(Vector2 from, Vector2 direction, float length, int layers, Span<RayHit> results)
    {
        Vector2 to = from + (direction * length);
        hits.Clear();
        foreach (Collider collider in FindNear(new Bounds(Vector2.Min(from, to), Vector2.Max(from, to)), layers))
        {
            RayHit nearest = default;
            foreach (Vector2[] part in collider.Outline)
            {
                if (Convex.Raycast(part, collider.OutlineRadius, from, direction, length, out float distance, out Vector2 normal)
                    && (nearest.Collider is null || distance < nearest.Distance))
                {
                    nearest = new RayHit(collider, from + (direction * distance), distance, normal);
                }
            }
            if (nearest.Collider is not null) hits.Add(nearest);
        }
        hits.Sort(byDistance);
        int count = Math.Min(hits.Count, results.Length);
        for (int i = 0; i < count; i++) results[i] = hits[i];
        return count;
    }

    /// <summary>Those that may touch the bounds, oldest first. The list is good until the next call.</summary>
    public List<Collider> FindNear(Bounds bounds, int layers)
    {
        Settle();
        near.Clear();
        mask = layers;
        var box = new AABB(new AetherVector(bounds.Min.X, bounds.Min.Y), new AetherVector(bounds.Max.X, bounds.Max.Y));
        if ((layers & Layers.AnyMask) != 0) seen.Query(collectSeen, ref box);
        if ((layers & ~Layers.AnyMask) != 0) unseen.Query(collectUnseen, ref box);
        near.Sort(byNumber);
        return near;
    }

    /// <summary>Brings what moved or changed to its new place, so that an answer never lags behind.</summary>
    private void Settle()
    {
        for (int i = 0; i < changed.Count; i++)
        {
            Collider collider = changed[i];
            if (collider.IsListed) Place(collider);
            collider.IsChanged = false;
        }
        changed.Clear();
    }

    private void Place(Collider collider)
    {
        collider.Measure();
        collider.IsChanged = false;
        Bounds bounds = collider.Bounds;
        var box = new AABB(new AetherVector(bounds.Min.X, bounds.Min.Y), new AetherVector(bounds.Max.X, bounds.Max.Y));
        bool isUnseen = collider.Object.Layer == Layers.IgnoreQueries;
        if (collider.IsUnseen != isUnseen) TakeFromTree(collider);
        collider.IsUnseen = isUnseen;
        DynamicTree<Collider> tree = Tree(collider);
        if (collider.Proxy < 0)
        {
            collider.Proxy = tree.AddProxy(ref box);
            tree.SetUserData(collider.Proxy, collider);
        }
        else
        {
            tree.MoveProxy(collider.Proxy, ref box, new AetherVector(0f, 0f));
        }
        solids.Place(collider);
    }

    private DynamicTree<Collider> Tree(Collider collider) => collider.IsUnseen ? unseen : seen;

    private void TakeFromTree(Collider collider)
    {
        if (collider.Proxy < 0) return;
        DynamicTree<Collider> tree = Tree(collider);
        // The tree keeps free places for later, with all that they hold.
        tree.SetUserData(collider.Proxy, null!);
        tree.RemoveProxy(collider.Proxy);
        collider.Proxy = -1;
    }
}
