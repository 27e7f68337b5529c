/*
 * Checks which trigger events arrive, in which order and how often. Area places a circular trigger
 * with a Listener, Unit a solid circle with a body, and Step runs the time of one fixed step, in
 * which overlaps are found and told. The Listener writes down what it hears; Take turns that into
 * words such as +inside and empties the list, so each check sees only the news since the last one.
 */
namespace Gridhold.Tests;

public sealed class TriggerTests : GameTest
{
    [Fact]
    public void A_growing_area_tells_who_is_inside_and_who_leaves()
    {
        Listener area = Area(Vector2.Zero, 1f);
        Collider inside = Unit(new Vector2(0.5f, 0));
        Collider outside = Unit(new Vector2(3f, 0));

        Step();
        Assert.Equal(["+inside"], area.Take(inside, outside));
        // Staying inside is no news: entering is told once, not again in each step.
        Step();
        Assert.Empty(area.Take(inside, outside));

        // The radius becomes 4, which takes in the unit at 3 though neither object has moved.
        area.Object.LocalScale = new Vector2(4f);
        Step();
        Assert.Equal(["+outside"], area.Take(inside, outside));

        // One leaves by moving and the other by being disabled; both count as an exit.
        inside.Object.Position = new Vector2(9, 9);
        outside.Enabled = false;
        Step();
        Assert.Equal(["-inside", "-outside"], area.Take(inside, outside));

        outside.Enabled = true;
        Step();
        // A destroyed collider is still reported as leaving, so listeners can't end up holding it
        // as present.
        outside.Object.Destroy();
        Step();
        Assert.Equal(["+outside", "-outside"], area.Take(inside, outside));
    }

    [Fact]
    public void Two_triggers_hear_of_each_other_and_two_solids_do_not()
    {
        Listener one = Area(Vector2.Zero, 1f), other = Area(Vector2.Zero, 1f);
        Listener solid = Area(new Vector2(5, 0), 1f), wall = Area(new Vector2(5, 0), 1f);
        // Same place and size as the pair above, but solid, so neither may hear of the other.
        solid.Collider.IsTrigger = wall.Collider.IsTrigger = false;

        Step();

        Assert.Single(one.Take(other.Collider));
        Assert.Single(other.Take(one.Collider));
        Assert.Empty(solid.Take(wall.Collider));
    }

    [Fact]
    public void Bullets_hear_of_fighters_but_not_of_each_other()
    {
        Listener bullet = Area(Vector2.Zero, 1f), mine = Area(Vector2.Zero, 1f);
        // Both areas overlap each other as well as the enemy. News of the other area would show up
        // as +outside.
        bullet.Object.Layer = mine.Object.Layer = Layers.IgnoreQueries;
        Collider enemy = Unit(Vector2.Zero);

        Step();

        Assert.Equal(["+inside"], bullet.Take(enemy, mine.Collider));
        Assert.Equal(["+inside"], mine.Take(enemy, bullet.Collider));
    }

    [Fact]
    public void All_news_of_a_step_arrive_though_a_listener_destroys_itself_and_others()
    {
        Listener bullet = Area(Vector2.Zero, 1f);
        Collider first = Unit(Vector2.Zero), second = Unit(new Vector2(0.1f, 0));
        // The first event destroys the listener itself, yet the second unit must still be reported
        // in the same step, and its own call destroys it too.
        bullet.OnEnter = other =>
        {
            bullet.Object.Destroy();
            other.Object.Destroy();
        };

        Step();

        Assert.Equal(["+inside", "+outside"], bullet.Take(first, second));
        Assert.False(Alive(second));
        // No exits follow, as the listener is gone.
        Step();
        Assert.Empty(bullet.Take(first, second));
    }

    [Fact]
    public void A_fault_in_a_listener_is_logged_and_the_others_still_hear()
    {
        ExpectError("no good");
        Listener broken = Area(Vector2.Zero, 1f), sound = Area(Vector2.Zero, 1f);
        broken.OnEnter = _ => throw new InvalidOperationException("no good");

        Step();

        Assert.Single(sound.Take(broken.Collider));
    }

    private static bool Alive(object thing) => Lifetime.Alive(thing);

    private static Listener Area(Vector2 position, float radius)
    {
        var area = new SceneObject("area") { Position = position };
        var collider = area.AddComponent<CircleCollider>();
        collider.Radius = radius;
        collider.IsTrigger = true;
        return area.AddComponent<Listener>();
    }

    private static Collider Unit(Vector2 position)
    {
        var unit = new SceneObject("unit") { Position = position, Layer = Layers.UI };
        unit.AddComponent<Body>();
        return unit.AddComponent<CircleCollider>();
    }

    private void Step() => Run(GameTime.FixedStep);

    private sealed class Listener : Component, ITriggerListener
    {
        private readonly List<(Collider Other, bool IsNew)> heard = [];

        public Action<Collider>? OnEnter { get; set; }

        public Collider Collider => GetComponent<Collider>()!;

        public void OnTriggerEnter(Collider other)
        {
            // Noted before the callback runs, so an event is on record even if the callback throws
            // or destroys this object.
            heard.Add((other, true));
            OnEnter?.Invoke(other);
        }

        public void OnTriggerExit(Collider other) => heard.Add((other, false));

        /// <summary>
        /// Names each event by the collider it concerns; one that is neither of the two given
        /// becomes "?", so unexpected news makes a comparison fail instead of vanishing.
        /// </summary>
        public string[] Take(Collider inside, Collider? outside = null)
        {
            string[] news = [.. heard.Select(item => (item.IsNew ? "+" : "-") + (item.Other == inside ? "inside" : item.Other == outside ? "outside" : "?"))];
            heard.Clear();
            return news;
        }
    }
}
