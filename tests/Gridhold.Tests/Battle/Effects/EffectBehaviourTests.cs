/*
 * Tests the small components that move effects, each on an object of its own with no battle around
 * it. Add creates the object with its component, the test sets the fields or calls OnCreateVFX,
 * and Run moves time on. The constructor provides the event and battle managers first. Most
 * expected values are plain geometry that can be worked out from the inputs.
 */
namespace Gridhold.Tests;

public sealed class EffectBehaviourTests : GameTest
{
    public EffectBehaviourTests()
    {
        new SceneObject("[Event]").AddComponent<EventManager>();
        new SceneObject("[Battle]").AddComponent<BattleBehaviourManager>().Init();
    }

    [Fact]
    public void A_line_leads_evenly_from_start_to_target()
    {
        VFXLine line = Add<VFXLine>();
        line.lineRenderer = line.AddComponent<LineRenderer>();
        // Fifteen points over 14 units, both ends included, stand exactly one unit apart.
        line.OnCreateVFX(Vector2.Zero, new Vector2(14f, 0f), 1f);
        Assert.Equal(Enumerable.Range(0, 15).Select(x => new Vector2(x, 0f)), line.lineRenderer.Points);
    }

    [Fact]
    public void A_thrown_object_flies_an_arc_and_turns()
    {
        VFXThrowObject thrown = Add<VFXThrowObject>();
        // The flight lasts 2 s, so after one second the object is halfway at x = 2 and at the top
        // of its arc, 1 unit up. It lands after two full turns, 720 degrees.
        thrown.OnCreateVFX(Vector2.Zero, new Vector2(4f, 0f), 2f);
        Run(1);
        Assert.Equal(2f, thrown.Object.Position.X, 0.05);
        Assert.Equal(1f, thrown.Object.Position.Y, 0.05);
        Run(1.1);
        Assert.Equal((new Vector2(4f, 0f), 720f), (thrown.Object.Position, thrown.Object.Rotation));
    }

    [Fact]
    public void A_cloud_comes_in_again_on_the_other_side()
    {
        VFX_MovingCloud sky = Add<VFX_MovingCloud>();
        (sky.cloudRange, sky.rescaleRange, sky.speed) = (new Vector2(10f, 10f), new Vector2(2f, 3f), 1f);
        // The range of 10 reaches from -5 to 5. At speed 1 the cloud passes 5 within 0.2 s and
        // comes in again near -4.9, with a new random scale between 2 and 3.
        var cloud = new SceneObject("cloud", sky.Object) { Position = new Vector2(4.9f, 1f) };
        Run(0.2);
        Assert.InRange(cloud.LocalPosition.X, -5f, -4.8f);
        Assert.InRange(cloud.LocalScale.X, 2f, 3f);
    }

    [Fact]
    public void Growth_ends_at_its_scale_and_takes_its_component_away()
    {
        var scaled = new SceneObject("effect");
        // The multiplier is set before the component is added, so it is there from the start.
        scaled.AddComponent(new VFXRangeScaler { scaleMultiplier = 3f });
        Run(0.3);
        Assert.Equal(3f, scaled.LocalScale.X, 0.001);
        Assert.Null(scaled.GetComponent<VFXRangeScaler>());
    }

    /// <summary>
    /// A bone in the very centre has no direction to be pushed in and stays. The push is 4 at a
    /// distance of 0.25, a third at 0.75 and nothing at the edge, so a bone does not jump as it
    /// enters the zone.
    /// </summary>
    [Theory]
    [InlineData(0f, 0f)]
    [InlineData(0.25f, 4f)]
    [InlineData(0.75f, 0.25f / 0.75f)]
    [InlineData(1f, 0f)]
    public void A_soft_zone_pushes_bones_outwards(float distance, float push)
    {
        BoneColliderFade zone = Add<BoneColliderFade>();
        zone.ForceMultiplier = 100f;
        var bone = new Vector2(distance, 0f);
        zone.Collide(ref bone, 0f);
        Assert.Equal(distance + push, bone.X, 0.001);
    }

    [Fact]
    public void A_chain_hangs_straight_follows_late_and_never_stretches()
    {
        SpringBones chain = Add<SpringBones>();
        // Kept off while bones and length are set, so that it is switched on with both in place.
        chain.Enabled = false;
        (chain.bones, chain.length) = ([new SceneObject("one"), new SceneObject("two")], 0.5f);
        chain.Enabled = true;
        Run(0.5);
        // Two links of 0.5 hang straight down from the origin, so the last bone is at -1.
        Assert.Equal(new Vector2(0f, -1f), chain.bones[1].Position);
        chain.Object.Position = new Vector2(3f, 0f);
        Tick();
        // After a jump of 3 units one tick brings the last bone most of the way but not all of it.
        // The links keep their length of 0.5 meanwhile, and the chain has caught up after 5 s.
        Assert.InRange(chain.bones[1].Position.X, 1.9f, 2.9f);
        Assert.Equal(0.5f, Vector2.Distance(chain.bones[0].Position, chain.bones[1].Position), 0.001);
        Run(5);
        Assert.Equal(3f, chain.bones[1].Position.X, 0.05);
    }

    private static T Add<T>() where T : Component, new() => new SceneObject("effect").AddComponent<T>();
}
