/*
 * Times the main loop alone, without a host or any drawing, on a scene where the bodies never come
 * to rest. Walkers press into the middle and block each other, while Flyers cross the crowd as
 * triggers. Nothing is removed, so each step has the same 500 colliders.
 */
using System.Diagnostics;

namespace Gridhold.Workshop;

/// <summary>A crowd of 300 units that push towards the middle, under fire from 200 bullets.</summary>
public sealed class PhysicsMeasure : Measure
{
    private const int Steps = 500;

    public override string Name => "physics";

    public override void Run(Action<string, double, string> figure)
    {
        var loop = new MainLoop(seed: 1);
        for (int i = 0; i < 300; i++)
        {
            var unit = new SceneObject("unit") { Layer = Layers.Enemy, Position = Rng.Rules.InsideCircle() * 12f };
            unit.AddComponent<CircleCollider>().Radius = 0.3f;
            unit.AddComponent<Body>().Mass = Rng.Rules.Range(0.5f, 5f);
            unit.AddComponent<Walker>();
        }
        for (int i = 0; i < 200; i++)
        {
            var bullet = new SceneObject("bullet") { Position = Rng.Rules.InsideCircle() * 12f };
            var collider = bullet.AddComponent<CircleCollider>();
            (collider.Radius, collider.IsTrigger) = (0.15f, true);
            bullet.AddComponent<Flyer>();
        }
        // Units start spread over a circle of radius 12 and need time to gather; without these
        // ticks the figures would mix the loose crowd with the dense one.
        for (int i = 0; i < 1000; i++) loop.Tick();

        var times = new List<double>(Steps);
        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < Steps; i++)
        {
            long start = Stopwatch.GetTimestamp();
            loop.Tick();
            times.Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        }
        figure("physics.frame", Percentile(times, 0.5), "ms");
        figure("physics.frame.p99", Percentile(times, 0.99), "ms");
        // The cast keeps the fraction: 300 bytes over 500 steps are 0.6, where whole numbers would
        // give 0.
        figure("physics.alloc", (GC.GetAllocatedBytesForCurrentThread() - before) / (double)Steps, "B/frame");
    }

    private sealed class Walker : Component
    {
        private Body body = null!;

        protected override void OnStart() => body = GetComponent<Body>()!;

        protected override void OnFixedUpdate()
        {
            Vector2 way = -Object.Position;
            // Walks one unit a second whatever the distance. Nearer than 0.1 it slows down, at
            // 0.05 to half, and in the very middle the lower bound prevents a division by zero.
            body.MovePosition(Object.Position + (way * (GameTime.FixedStep / Math.Max(way.Length(), 0.1f))));
        }
    }

    private sealed class Flyer : Component, ITriggerListener
    {
        private Vector2 direction = Vector2.Normalize(Rng.Rules.InsideCircle()) * 8f;

        public void OnTriggerEnter(Collider other) { }

        protected override void OnUpdate()
        {
            // Beyond 12 it is sent straight back through the middle, so that bullets keep meeting
            // the crowd.
            if (Object.Position.Length() > 12f) direction = -Vector2.Normalize(Object.Position) * 8f;
            Object.Position += direction * GameTime.Delta;
        }
    }
}
