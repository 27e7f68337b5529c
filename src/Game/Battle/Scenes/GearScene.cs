using System.Collections;

namespace Gridhold;

/// <summary>A gear against a few enemies that come down a field, again and again.</summary>
public sealed partial class GearScene : Component
{
    private const int ENEMIES = 5;
    private const float WALK_SPEED = 90f;
    private const int HITS_TO_KILL = 3;

    [Authored] private readonly Image gear = null!;
    [Authored] private readonly SceneObject field = null!;
    [Authored] private readonly Image enemyTemplate = null!;
    [Authored] private readonly Image shotTemplate = null!;
    [Authored] private readonly Image burstTemplate = null!;
    [Authored] private readonly UILine beamTemplate = null!;

    private readonly List<Walker> walkers = [];
    private GearArgs row = new();
    private LaunchArgs? launch;

    public string gearName { get; set; } = "";

    protected override void OnStart()
    {
        bool isBranch = GearUtil.IsBranch(gearName);
        if (GearRows.Gear(isBranch ? GearType.GearBranch : GearType.Gear, gearName) is not { } found) return;
        row = found;
        launch = GameData.allLaunch.GetValueOrDefault(row.GetLaunchName(isBranch ? BattleUtil.GetDefaultMaxLevel() : 1));
        for (int i = 0; i < ENEMIES; i++)
        {
            var walker = new Walker(enemyTemplate.Clone(field).Object);
            walkers.Add(walker);
            SendIn(walker, i / (float)ENEMIES);
        }
        StartRoutine(Fight());
    }

    protected override void OnUpdate()
    {
        foreach (Walker walker in walkers)
        {
            if (walker.Hits >= HITS_TO_KILL) continue;
            walker.Place.LocalPosition -= new Vector2(0f, WALK_SPEED * GameTime.Delta);
            // None of them shall reach the gear and hide it.
            if (walker.Place.LocalPosition.Y < gear.Object.LocalPosition.Y + 190f) SendIn(walker, 0f);
        }
    }

    private IEnumerator Fight()
    {
        double pause = launch is { attackSpeed: > 0f } ? Math.Clamp(1f / launch.attackSpeed, 0.5f, 2f) : 1.2;
        while (true)
        {
            yield return Pause.Game(pause);
            gear.Object.TweenPunchScale(0.12f, 0.2f, 5);
            int shots = Math.Clamp(launch?.launchCount ?? 1, 1, 6);
            for (int i = 0; i < shots; i++)
            {
                Attack(Math.Clamp(launch?.launchPathNum ?? 1, 1, ENEMIES));
                yield return Pause.Game(0.1);
            }
        }
    }

    /// <summary>The enemies that are nearest to the gear.</summary>
    private IEnumerable<Walker> Targets(int count) =>
        walkers.Where(walker => walker.Hits < HITS_TO_KILL).OrderBy(walker => walker.Place.LocalPosition.Y).Take(count);

    private void Hit(Walker walker)
    {
        if (walker.Hits >= HITS_TO_KILL) return;
        walker.Hits++;
        Tween.Kill(walker.Place);
        if (walker.Hits < HITS_TO_KILL)
        {
            walker.Place.LocalScale = Vector2.One;
            walker.Place.TweenPunchScale(0.25f, 0.15f, 7);
            return;
        }
        walker.Place.TweenScale(0f, 0.25f).SetEase(Ease.InBack).OnComplete(() => SendIn(walker, 0f));
    }

    private void SendIn(Walker walker, float ahead)
    {
        Vector2 half = field.Rect!.Size / 2f;
        Tween.Kill(walker.Place);
        walker.Hits = 0;
        walker.Place.LocalScale = Vector2.One;
        walker.Place.LocalPosition = new Vector2(Rng.Looks.Range(-half.X * 0.75f, half.X * 0.75f), half.Y + 60f - (ahead * half.Y));
    }

    private sealed class Walker(SceneObject place)
    {
        public SceneObject Place { get; } = place;

        public int Hits { get; set; }
    }
}
