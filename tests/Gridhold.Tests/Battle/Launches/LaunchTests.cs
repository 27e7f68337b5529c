/*
 * Sends launches through the queue and checks their callbacks, their bullets and the hits on
 * dummies. Gear builds the template for a trajectory, and Launch turns it into a queued launch
 * whose callbacks fill two records, fired and completed. Ticking then makes the queue spend its
 * triggers and moves the bullets. Enemies have to be placed before Launch is called without
 * targets, because it collects the dummies present at that moment.
 */
namespace Gridhold.Tests;

/// <summary>The queue, and what each kind of trajectory brings to a target.</summary>
public sealed class LaunchTests : GridTest
{
    /// <summary>
    /// Holds the number handed to the callback of each trigger, which counts down to 0.
    /// </summary>
    private readonly List<int> fired = [];
    private int completed;

    [Fact]
    public void Triggers_come_an_interval_apart_and_count_down()
    {
        Enemy(new Vector2(0, 5));
        // Five ticks fall short of an interval of 5.5 steps, so the triggers come six ticks apart.
        Launch(Gear(TrajectoryType.Projectile, count: 3, interval: 5.5f * GameTime.Step));
        List<int> frames = [];
        for (int frame = 1; frame <= 25; frame++)
        {
            int before = fired.Count + completed;
            Tick();
            // Notes a frame in which either callback came, which gives four frames: three triggers
            // and the end.
            if (fired.Count + completed > before) frames.Add(frame);
        }
        Assert.Equal([2, 1, 0], fired);
        // The last gap is 1 because the end is reported one tick after the last trigger.
        Assert.Equal([6, 6, 1], frames.Zip(frames.Skip(1), (a, b) => b - a));
        Assert.Equal(1, completed);
    }

    [Fact]
    public void Without_targets_a_trigger_is_spent_for_nothing()
    {
        // The empty list means no targets; leaving it out would collect the dummies of the scene.
        Launch(Gear(TrajectoryType.Projectile), []);
        Tick(10);
        Assert.Empty(fired);
        Assert.Equal(1, completed);
        Assert.Empty(Bullets());
    }

    [Fact]
    public void An_aborted_launch_still_says_that_it_is_over()
    {
        BattleLaunchArgs launch = Launch(Gear(TrajectoryType.Projectile, count: 5));
        launch.AbortLaunch();
        Tick(3);
        // No trigger went off, but the end is still reported, once.
        Assert.Equal((0, 1), (fired.Count, completed));
    }

    [Fact]
    public void Clearing_within_a_callback_drops_all_that_wait()
    {
        Enemy(new Vector2(0, 5));
        // This callback takes the place of fired.Add, so the first launch leaves no entry.
        // Clearing also drops its report of completion and the launch behind it.
        Launch(Gear(TrajectoryType.Projectile)).OnPerLaunchComplete(_ => Launches.Clear());
        Launch(Gear(TrajectoryType.Projectile));
        Tick(10);
        Assert.Equal((0, 0), (fired.Count, completed));
        Assert.Empty(Bullets());
    }

    /// <summary>
    /// Odd paths turn to the negative side and even ones to the positive, one step of 10 degrees
    /// further with each pair: path 3 belongs to the second pair and gets -20.
    /// </summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(1, -10)]
    [InlineData(2, 10)]
    [InlineData(3, -20)]
    [InlineData(4, 20)]
    public void Paths_fan_out_to_both_sides(int path, float degrees)
    {
        Vector2 direction = BattleLaunchManager.GetOffsetDirectionByPathIndex(path, Vector2.UnitY, 10f);
        Assert.Equal(degrees, Vector2.UnitY.AngleTo(direction), 0.01f);
    }

    [Theory]
    [InlineData(TrajectoryType.Projectile)]
    [InlineData(TrajectoryType.Missile)]
    [InlineData(TrajectoryType.Immediate)]
    [InlineData(TrajectoryType.Parabola)]
    [InlineData(TrajectoryType.Laser)]
    [InlineData(TrajectoryType.CircularSpread)]
    [InlineData(TrajectoryType.MissilePos)]
    [InlineData(TrajectoryType.LaserSabre)]
    [InlineData(TrajectoryType.MovingLauncher)]
    [InlineData(TrajectoryType.Sector)]
    [InlineData(TrajectoryType.WaveImpulse)]
    [InlineData(TrajectoryType.Delay)]
    public void Every_kind_reaches_its_target(TrajectoryType kind)
    {
        Dummy enemy = Enemy(new Vector2(0.3f, 4f));
        Launch(Gear(kind, range: 8f));
        Run(4);
        Assert.NotEmpty(enemy.Hits);
        // A kind may hit more than once, but each hit has to bring the full damage of 10.
        Assert.All(enemy.Hits, hit => Assert.Equal(10f, hit.Damage));
        Launches.Clear();
        Assert.Empty(Bullets());
    }

    [Fact]
    public void A_mine_waits_for_the_first_to_step_on_it()
    {
        BattleGearArgsTemplate gear = Gear(TrajectoryType.Landmine, bullet: "bullet_mine");
        // A mine needs no target to be laid, unlike the projectile launched with an empty list.
        Launch(gear, [], "bullet_mine");
        Run(2);
        SceneObject mine = Assert.Single(Bullets());
        // Only now is there anyone to touch the mine, just 0.2 beside it. It hits once and is
        // gone.
        Dummy enemy = Enemy(mine.Position + new Vector2(0.2f, 0f));
        Run(0.2);
        Assert.Single(enemy.Hits);
        Assert.Empty(Bullets());
    }

    [Fact]
    public void Mines_lie_side_by_side_until_the_ground_is_full()
    {
        // One trigger a step spends the thousand in about 17 seconds, within the 20 that follow.
        // Far fewer mines find a place, at most two to a node.
        Launch(Gear(TrajectoryType.Landmine, bullet: "bullet_mine", count: 1000), [], "bullet_mine");
        Run(20);
        SceneObject[] mines = Bullets().ToArray();
        Assert.InRange(mines.Length, 100, 300);
        Assert.All(mines.CountBy(mine => MapNodeControl.Instance.GetNodeFromWorldPos(mine.Position)!), node => Assert.InRange(node.Value, 1, 2));

        Launches.Clear();
        Launch(Gear(TrajectoryType.Landmine, bullet: "bullet_mine"), [], "bullet_mine");
        Run(2);
        // Clearing has to free the ground as well, or this mine would find no room.
        Assert.Single(Bullets());
    }

    [Fact]
    public void Bullets_are_used_again()
    {
        // Enough health to stay a target for all twelve shots.
        Enemy(new Vector2(0, 3)).Health = 1e6f;
        for (int i = 0; i < 12; i++)
        {
            Launch(Gear(TrajectoryType.Projectile));
            Run(0.5);
        }
        Assert.Equal(12, fired.Count);
        // Idle bullets remain children and are counted too. A flight of 3 units at speed 8 takes
        // about 0.4 seconds, so one or two objects can serve shots half a second apart.
        Assert.True(Launches.objBullet.Children.Count <= 2, $"{Launches.objBullet.Children.Count} objects for 12 shots");
    }

    [Fact]
    public void An_unknown_bullet_is_reported_and_replaced()
    {
        ExpectError("bullet_unheard_of");
        Dummy enemy = Enemy(new Vector2(0, 3));
        Launch(Gear(TrajectoryType.Projectile), null, "bullet_unheard_of");
        Run(1);
        // The error doesn't cost the shot: a bullet still flies and hits.
        Assert.Single(enemy.Hits);
    }

    /// <summary>
    /// Without targets it takes the dummies in the scene, while an empty list stays empty. Without
    /// a bullet it picks one that suits the trajectory.
    /// </summary>
    private BattleLaunchArgs Launch(BattleGearArgsTemplate gear, List<IBattleActor>? targets = null, string? bullet = null)
    {
        var launch = new BattleLaunchArgs(Vector2.Zero, Vector2.UnitY, "test")
        {
            templateData = gear,
            triggerCounter = gear.battleGearArgs.launchCount,
            triggerIntervalTimer = gear.battleGearArgs.interval,
            delayTime = 0.2f,
            bullet = bullet ?? gear.battleGearArgs.trajectoryType switch
            {
                TrajectoryType.Laser or TrajectoryType.LaserSabre => "bullet_laser",
                TrajectoryType.CircularSpread => "bullet_frost_ring",
                TrajectoryType.WaveImpulse => "bullet_pulse",
                TrajectoryType.Missile or TrajectoryType.MissilePos or TrajectoryType.MovingLauncher => "bullet_missile",
                _ => "bullet_gatling",
            },
        };
        launch.AssignTargets(targets ?? [.. Scene.Current.FindAll<Dummy>()]);
        return Launches.AddLaunch(launch).OnPerLaunchComplete(fired.Add).OnLaunchComplete(() => completed++);
    }

    /// <summary>
    /// The ring and the sector get a range of 6 so that they reach the enemy about 4 units away;
    /// the other kinds get 1. By default a launch has one trigger on one path.
    /// </summary>
    private static BattleGearArgsTemplate Gear(
        TrajectoryType kind, int count = 1, float interval = GameTime.Step, float range = 10f, string bullet = "bullet_gatling") => new()
    {
        gearName = "test",
        battleGearArgs = new BattleGearArgs
        {
            trajectoryType = kind,
            launchCount = count,
            launchPathNum = 1,
            interval = interval,
            range = range,
            pathAngle = 60f,
            subLaunchName = "launch_sub_carrier",
        },
        battleBulletArgs = new BattleBulletArgs
        {
            damage = 10f,
            speed = 8f,
            effectRange = kind is TrajectoryType.CircularSpread or TrajectoryType.Sector ? 6f : 1f,
            bulletArgs = GameData.allBullet[bullet],
        },
    };

    /// <summary>
    /// Spent bullets stay in the scene as inactive children, so only active ones count as flying.
    /// </summary>
    private List<SceneObject> Bullets() =>
        [.. Launches.objBullet.Children.Concat(Launches.objContinuousBullet.Children).Where(bullet => bullet.Active)];
}
