using nkast.Aether.Physics2D;
using nkast.Aether.Physics2D.Dynamics;
using AetherBody = nkast.Aether.Physics2D.Dynamics.Body;
using AetherVector = nkast.Aether.Physics2D.Common.Vector2;

namespace Gridhold.Engine;

/// <summary>Keeps solid things apart with the solver of Aether.Physics2D, which sees neither triggers nor queries.</summary>
internal sealed class SolidWorld
{
    private readonly World world = new(AetherVector.Zero);
    private readonly List<Body> bodies = [];
    private readonly List<Collider> solids = [];

    public SolidWorld()
    {
        // Nothing is fast enough to jump over a wall within a step, and looking ahead costs most of it.
        Settings.ContinuousPhysics = false;
        // On several threads the same battle would end differently, and every step would make garbage.
        ContactManager contacts = world.ContactManager;
        contacts.VelocityConstraintsMultithreadThreshold = int.MaxValue;
        contacts.PositionConstraintsMultithreadThreshold = int.MaxValue;
        contacts.CollideMultithreadThreshold = int.MaxValue;
    }

    public static AetherVector Convert(Vector2 vector) => new(vector.X, vector.Y);

    public static Vector2 Convert(AetherVector vector) => new(vector.X, vector.Y);

    /// <summary>The layers whose solid things stop one of this layer. All other pairs pass through each other.</summary>
    public static int GetObstacles(int layer) => layer switch
    {
        Layers.Enemy => Layers.Mask(Layers.Enemy) | Layers.Mask(Layers.Default) | Layers.Mask(Layers.Map),
        Layers.Default => Layers.Mask(Layers.Enemy) | Layers.Mask(Layers.Map),
        Layers.Map => Layers.Mask(Layers.Enemy) | Layers.Mask(Layers.Default),
        Layers.Drop => Layers.Mask(Layers.Drop),
        _ => 0,
    };

    public void Add(Body body)
    {
        body.Solid = world.CreateBody(Convert(body.Object.Position));
        body.Solid.FixedRotation = true;
        body.LastPosition = body.Object.Position;
        bodies.Add(body);
    }

    public void Remove(Body body)
    {
        if (body.Solid is null) return;
        for (int i = 0; i < solids.Count;)
        {
            if (solids[i].Solid!.Home == body.Solid) Remove(solids[i]);
            else i++;
        }
        world.Remove(body.Solid);
        body.Solid = null;
        bodies.Remove(body);
    }

    /// <summary>Gives the solver a collider's outline, anew only if it changed.</summary>
    public void Place(Collider collider)
    {
        if (collider.IsTrigger)
        {
            Remove(collider);
            return;
        }
        Body? carrier = collider.Object.GetComponentInParent<Body>();
        if (carrier?.Solid is { } home)
        {
            Follow(carrier);
            if (collider.Solid?.Fits(collider, home) == true) return;
            Remove(collider);
            collider.Solid = new SolidOutline(collider, home, ownsHome: false);
        }
        else
        {
            Remove(collider);
            collider.Solid = new SolidOutline(collider, world.CreateBody(Convert(collider.Object.Position)), ownsHome: true);
        }
        solids.Add(collider);
    }

    public void Remove(Collider collider)
    {
        if (collider.Solid is not { } solid) return;
        collider.Solid = null;
        solids.Remove(collider);
        solid.Remove();
    }

    public void Step()
    {
        foreach (Collider collider in solids) collider.Solid!.Layer = collider.Object.Layer;
        foreach (Body body in bodies) Prepare(body, body.Solid!);
        world.Step(GameTime.FixedStep);
        foreach (Body body in bodies) Finish(body, body.Solid!);
    }

    /// <summary>Takes over where the game has put the object since the last step.</summary>
    private static void Follow(Body body)
    {
        Vector2 position = body.Object.Position;
        if (position == body.LastPosition) return;
        body.LastPosition = position;
        AetherVector place = Convert(position);
        body.Solid!.SetTransformIgnoreContacts(ref place, 0f);
    }

    private static void Prepare(Body body, AetherBody solid)
    {
        Follow(body);
        BodyType type = body.Kind switch
        {
            BodyKind.Dynamic => BodyType.Dynamic,
            BodyKind.Kinematic => BodyType.Kinematic,
            _ => BodyType.Static,
        };
        if (solid.BodyType != type) solid.BodyType = type;
        if (solid.Enabled != body.Simulated) solid.Enabled = body.Simulated;
        // New outlines and other kinds give a body another mass.
        if (solid.Mass != body.Mass && type == BodyType.Dynamic) solid.Mass = body.Mass;
        Vector2 velocity = body.Goal is { } goal ? (goal - body.LastPosition) / GameTime.FixedStep : body.Velocity;
        solid.LinearVelocity = Convert(velocity);
    }

    private static void Finish(Body body, AetherBody solid)
    {
        if (body.Goal is null) body.Velocity = Convert(solid.LinearVelocity);
        body.Goal = null;
        Vector2 position = Convert(solid.Position);
        if (position != body.LastPosition)
        {
            body.Object.Position = position;
            body.LastPosition = body.Object.Position;
        }
        body.EndStep();
    }
}
