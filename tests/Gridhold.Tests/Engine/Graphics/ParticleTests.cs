/*
 * Particle systems are run for set stretches of game time while the tests count living particles
 * and read the playing state. They cover a full run from delay to last particle, stopping a parent
 * with its child, and single emission under a limit. Make builds systems that stay idle until a
 * test plays them or emits.
 */
namespace Gridhold.Tests;

public sealed class ParticleTests : GameTest
{
    [Fact]
    public void A_run_waits_bursts_emits_and_dies_out()
    {
        ParticleSystem system = Make("fire");
        (system.StartDelay, system.Burst, system.Rate, system.Duration, system.Life) = (0.5f, 5, 10f, 1f, 0.4f);
        system.Play();
        Run(0.4);
        Assert.Equal((0, true), (system.Count, system.IsPlaying));
        // At 0.55 seconds the delay of 0.5 is over: the burst gives 5 particles and the rate of 10
        // per second at most one more.
        Run(0.15);
        Assert.InRange(system.Count, 5, 6);
        // At 1.05 the burst has died, since it lived from 0.5 to 0.9. The rate keeps about 10 *
        // 0.4 = 4 alive.
        Run(0.5);
        Assert.InRange(system.Count, 3, 5);
        // Emission ends at 0.5 + 1 = 1.5, so at 1.65 the system no longer plays, but its last
        // particles live until about 1.9.
        Run(0.6);
        Assert.Equal((false, true), (system.IsPlaying, system.IsAlive));
        Run(0.5);
        Assert.False(system.IsAlive);
    }

    [Fact]
    public void Stop_lets_particles_finish_unless_cleared_and_reaches_those_below()
    {
        ParticleSystem above = Make("above"), below = Make("below", above.Object);
        above.Loop = below.Loop = true;
        above.Play();
        Run(0.5);
        above.Stop();
        Assert.Equal((false, false, true), (above.IsPlaying, below.IsPlaying, below.Count > 0));
        above.Stop(clear: true);
        Assert.Equal((0, 0), (above.Count, below.Count));
    }

    [Fact]
    public void Single_particles_take_place_and_size_and_the_limit_holds()
    {
        ParticleSystem system = Make("hits");
        (system.HasShape, system.Speed, system.MaxCount) = (false, 0f, 3);
        system.EmitAt(new Vector2(7, 8), 2f, 45f);
        Assert.Equal(Bounds.Around(new Vector2(7, 8), new Vector2(4f)), system.Bounds);
        // The particle placed before counts towards the limit of 3, so only two of these ten
        // appear.
        system.Emit(10);
        Assert.Equal(3, system.Count);
    }

    /// <summary>
    /// PlayOnEnable is cleared before the component is added, since adding it to an object could
    /// otherwise start it.
    /// </summary>
    private static ParticleSystem Make(string name, SceneObject? parent = null) =>
        (ParticleSystem)new SceneObject(name, parent).AddComponent(new ParticleSystem { PlayOnEnable = false });
}
