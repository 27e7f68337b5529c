/*
 * Checks how bodies push, block, glide and rest, by running the simulation for a set time and
 * comparing positions. Unit places a circle with a body, and Walk adds a Walker that asks the body
 * for a small move in every fixed step. Tests that set Velocity instead let the body move by
 * itself. Most expected numbers follow from the circle's radius of 0.5, so two touching units are
 * 1 apart.
 */
namespace Gridhold.Tests;

public sealed class BodyTests : GameTest
{
    [Fact]
    public void A_heavy_unit_pushes_a_light_one_and_hardly_feels_it()
    {
        // From -2 at speed 1 for 3 seconds, the heavy unit gets to about 1. The light one is
        // shoved ahead and ends one radius sum further, at about 2.
        Body heavy = Unit(new Vector2(-2, 0), 100f), light = Unit(Vector2.Zero, 0.5f);

        Walk(heavy, new Vector2(1, 0), 3);

        Assert.InRange(heavy.Object.Position.X, 0.95f, 1.01f);
        Assert.InRange(light.Object.Position.X, 1.9f, 2.1f);
    }

    [Fact]
    public void Walls_stop_units_and_let_them_slide()
    {
        // The wall's near face is at 2 - 0.5 = 1.5, so the unit's centre stops at 1 while its y
        // still covers the full 3.
        var wall = new SceneObject("wall") { Position = new Vector2(2, 0), Layer = Layers.Map };
        wall.AddComponent<BoxCollider>().Size = new Vector2(1, 20);
        Body unit = Unit(Vector2.Zero, 1f);

        Walk(unit, new Vector2(1, 1), 3);

        Assert.InRange(unit.Object.Position.X, 0.95f, 1.05f);
        Assert.InRange(unit.Object.Position.Y, 2.9f, 3.1f);
    }

    [Theory]
    [InlineData(Layers.Enemy, Layers.Enemy, true)]
    [InlineData(Layers.Enemy, Layers.Default, true)]
    [InlineData(Layers.Default, Layers.Default, false)]
    [InlineData(Layers.Enemy, Layers.UI, false)]
    [InlineData(Layers.Drop, Layers.Drop, true)]
    [InlineData(Layers.Drop, Layers.Enemy, false)]
    public void Layers_decide_who_stops_whom(int one, int other, bool stops)
    {
        // A blocked unit stops at about 1, touching the nearly immovable obstacle at 2. An
        // unblocked one walks through and gets to about 4.
        Body unit = Unit(Vector2.Zero, 1f), obstacle = Unit(new Vector2(2, 0), 1e6f);
        (unit.Object.Layer, obstacle.Object.Layer) = (one, other);

        Walk(unit, new Vector2(1, 0), 4);

        Assert.Equal(stops, unit.Object.Position.X < 1.1f);
    }

    [Fact]
    public void A_walking_unit_is_seen_to_glide()
    {
        Body unit = Unit(Vector2.Zero, 1f);
        unit.Velocity = new Vector2(3, 0);
        Run(0.2);
        float before = unit.Object.SeenPosition.X;
        for (int i = 0; i < 30; i++)
        {
            Tick();
            float now = unit.Object.SeenPosition.X;
            Assert.Equal(3f * GameTime.Step, now - before, 0.001f);
            // The seen position may trail the simulated one but not run ahead. At speed 3, a gap
            // of 0.061 is about 0.02 seconds of travel.
            Assert.InRange(unit.Object.Position.X - now, 0f, 0.061f);
            before = now;
        }
        // A position set from outside must show at once, without gliding over from the old place.
        unit.Object.Position = new Vector2(9, 9);
        Assert.Equal(new Vector2(9, 9), unit.Object.SeenPosition);
        Tick(2);
        Assert.InRange(unit.Object.SeenPosition.X, 9f, 9.1f);
    }

    [Fact]
    public void Where_the_game_puts_a_unit_there_it_stays()
    {
        Body unit = Unit(Vector2.Zero, 1f);
        Run(0.1);
        unit.Object.Position = new Vector2(7, 0);
        Run(0.1);
        Assert.Equal(new Vector2(7, 0), unit.Object.Position);
    }

    [Fact]
    public void A_unit_that_is_not_simulated_rests_and_is_still_found()
    {
        Body unit = Unit(Vector2.Zero, 1f);
        unit.Velocity = new Vector2(1, 0);
        Run(1);
        Assert.Equal(1f, unit.Object.Position.X, 0.03f);

        unit.Simulated = false;
        float rest = unit.Object.Position.X;
        Run(1);
        Assert.Equal(rest, unit.Object.Position.X);
        Assert.Equal(1, Physics.OverlapPoint(unit.Object.Position, Layers.AnyMask, new Collider?[1]));

        unit.Simulated = true;
        Run(1);
        Assert.Equal(rest + 1f, unit.Object.Position.X, 0.03f);
    }

    [Fact]
    public void A_unit_that_grows_takes_more_room()
    {
        Body small = Unit(Vector2.Zero, 1e6f), other = Unit(new Vector2(1.1f, 0), 1f);
        Run(0.1);
        Assert.Equal(1.1f, other.Object.Position.X);
        // The radius grows from 0.5 to 1.5, so the neighbour at 1.1 has to give way until it is
        // 1.5 + 0.5 = 2 from the centre.
        small.Object.LocalScale = new Vector2(3f);
        Run(2);
        Assert.InRange(other.Object.Position.X, 1.9f, 2.1f);
    }

    [Fact]
    public void A_crowd_that_pushes_makes_no_garbage()
    {
        for (int i = 0; i < 60; i++)
        {
            Body unit = Unit(new Vector2(i % 8, i / 8), 1f);
            // Each unit heads for (3.4, 3.4). No unit starts on that point, as the grid has whole
            // numbers only; a zero vector would normalize to NaN.
            unit.AddComponent<Walker>().Velocity = -Vector2.Normalize(unit.Object.Position - new Vector2(3.4f));
        }
        Run(10);
        Assert.Equal(0, GarbageOf(() => Run(1)));
    }

    private static Body Unit(Vector2 position, float mass)
    {
        // On the Enemy layer units stop each other, whereas two on Default would pass through.
        var unit = new SceneObject("unit") { Position = position, Layer = Layers.Enemy };
        unit.AddComponent<CircleCollider>();
        var body = unit.AddComponent<Body>();
        body.Mass = mass;
        return body;
    }

    private void Walk(Body body, Vector2 velocity, double seconds)
    {
        // The walker stays on the body after this returns, so later runs go on moving it.
        var walker = body.AddComponent<Walker>();
        walker.Velocity = velocity;
        Run(seconds);
    }

    private sealed class Walker : Component
    {
        public Vector2 Velocity { get; set; }

        /// <summary>
        /// Starts from the current position, so whatever a collision pushed back in the last step
        /// is kept.
        /// </summary>
        protected override void OnFixedUpdate() =>
            GetComponent<Body>()!.MovePosition(Object.Position + (Velocity * GameTime.FixedStep));
    }
}
