/*
 * Builds a scene of a fixed size and times how long it takes to tick and draw it. Run opens the
 * host, has Build fill the scene, lets 60 frames pass unmeasured and then takes time and
 * allocations of 300 more through Step. Wanderer and Counter keep positions, rotations and numbers
 * changing from frame to frame, while the HUD's tiles get no component that changes them. Since
 * nothing is added or removed after Build, all frames carry the same number of objects.
 */
using System.Diagnostics;

namespace Gridhold.Workshop;

/// <summary>
/// A frame as heavy as a large battle's, without the battle's rules: 500 units of four layers with health bars, 200 bullets, 60 changing
/// numbers and a HUD that stands still.
/// </summary>
public sealed class BattleFrameMeasure : Measure
{
    private const int Frames = 300;

    public override string Name => "draw";

    public override void Run(Action<string, double, string> figure)
    {
        using var host = new HeadlessHost();
        Build();
        for (int i = 0; i < 60; i++) Step(host);

        // Both lists get their full capacity now. If they grew inside the loop, their new arrays
        // would count as garbage of the frame.
        var times = new List<double>(Frames);
        var garbage = new List<double>(Frames);
        for (int i = 0; i < Frames; i++)
        {
            long bytes = GC.GetAllocatedBytesForCurrentThread();
            long start = Stopwatch.GetTimestamp();
            Step(host);
            times.Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
            garbage.Add(GC.GetAllocatedBytesForCurrentThread() - bytes);
        }
        figure("draw.frame", Percentile(times, 0.5), "ms");
        // Of 300 sorted values this takes index 297, the third largest, so two outliers don't
        // touch it.
        figure("draw.frame.p99", Percentile(times, 0.99), "ms");
        figure("draw.alloc", Percentile(garbage, 0.5), "B/frame");
        figure("draw.batches", host.Renderer.Batches, "");
    }

    /// <summary>Fills the current scene.</summary>
    public static void Build()
    {
        var camera = new SceneObject("camera").AddComponent<Camera>();
        (camera.OrthographicSize, camera.Background) = (15f, Styles.Color("space"));
        string[] races = ["zreep", "terrans", "iron", "nether", "ithari", "starion"];
        string[] layers = ["foot1", "foot2", "body", "front"];
        for (int i = 0; i < 500; i++)
        {
            SceneObject unit = Place("unit");
            unit.AddComponent<SortingGroup>();
            // Races take turns, so neighbours in the list differ in their sprites: unit 7 is of
            // the terrans and shows body_terrans_melee_foot1 and so on. The 500 units make 2000
            // sprites.
            foreach (string layer in layers) Show(new SceneObject(layer, unit), $"body_{races[i % 6]}_melee_{layer}", 1.3f);
            var bar = new SceneObject("bar", unit).AddComponent<LineRenderer>();
            (bar.UseWorldSpace, bar.Width, bar.Color) = (false, 0.1f, Styles.Color("green"));
            // The points are relative to the unit, as UseWorldSpace is off, so the bar goes along
            // with it without being set anew.
            bar.Points = [new Vector2(-0.4f, 0.7f), new Vector2(0.4f, 0.7f)];
            unit.AddComponent<Wanderer>();
        }
        for (int i = 0; i < 200; i++)
        {
            SceneObject bullet = Place("bullet");
            SpriteRenderer spark = Show(bullet, "fx_spark", 1f);
            (spark.Additive, spark.Order, spark.Color) = (true, 10, Styles.Color("gold"));
            bullet.AddComponent<Wanderer>();
        }
        for (int i = 0; i < 60; i++)
        {
            SceneObject hit = Place("number");
            var text = hit.AddComponent<TextRenderer>();
            (text.Order, text.Size) = (20, 0.8f);
            hit.AddComponent<Wanderer>();
            hit.AddComponent<Counter>();
        }
        BuildHud();
    }

    private static void Step(HeadlessHost host)
    {
        host.Tick();
        host.Draw(540, 960);
    }

    private static SceneObject Place(string name)
    {
        // Half the extent: places lie between -8 and 8 across, and between -14.5 and 14.5 upwards.
        var size = new Vector2(8f, 14.5f);
        return new SceneObject(name) { Position = new Vector2(Rng.Looks.Range(-size.X, size.X), Rng.Looks.Range(-size.Y, size.Y)) };
    }

    private static SpriteRenderer Show(SceneObject on, string sprite, float scale)
    {
        var renderer = on.AddComponent<SpriteRenderer>();
        renderer.Sprite = Sprites.Find(sprite);
        on.LocalScale = new Vector2(scale);
        return renderer;
    }

    private static void BuildHud()
    {
        var hud = new SceneObject("hud");
        hud.AddComponent<Canvas>();
        for (int i = 0; i < 60; i++)
        {
            var tile = new SceneObject("tile", hud);
            var panel = tile.AddComponent<ShapeImage>();
            (panel.Radius, panel.BorderWidth, panel.Color) = (24f, 5f, Styles.Color("hullLight"));
            tile.AddRect().Size = new Vector2(92f, 92f);
            // Ten tiles to a row, 106 apart, which leaves 14 between tiles of 92. Tile 23 is in
            // column 3 of row 2, at 378, 282.
            tile.Position = new Vector2(60f + (i % 10 * 106f), 70f + (i / 10 * 106f));
            tile.AddComponent<Label>().Text = "Lv 5";
        }
    }

    /// <summary>
    /// Goes one way for two seconds and back for the next two, so that it stays near its place
    /// however long the measure runs. The random start within the four seconds keeps the crowd from
    /// turning all at once.
    /// </summary>
    private sealed class Wanderer : Component
    {
        private readonly Vector2 way = Rng.Looks.InsideCircle();
        private readonly float spin = Rng.Looks.Range(-90f, 90f);
        private float time = Rng.Looks.Value() * 4f;

        protected override void OnUpdate()
        {
            time = (time + GameTime.Delta) % 4f;
            Object.LocalPosition += way * (time < 2f ? GameTime.Delta : -GameTime.Delta);
            Object.LocalRotation += spin * GameTime.Delta;
        }
    }

    private sealed class Counter : Component
    {
        private TextRenderer text = null!;

        /// <summary>
        /// The TextRenderer has to be on the same object by now; Build adds it before the Counter.
        /// </summary>
        protected override void OnStart() => text = GetComponent<TextRenderer>()!;

        /// <summary>
        /// Stays between 1000 and 9998, so there are four digits in each frame, and differs from
        /// the frame before. Frame 1 shows 1037, frame 243 shows 9991, and frame 244 starts over
        /// with 1029.
        /// </summary>
        protected override void OnUpdate() => text.SetNumber(1000 + (GameTime.Frame * 37 % 8999));
    }
}
