/*
 * Plays an endless demonstration of one gear against eight walkers. OnStart looks up the row for
 * gearName, which must be set by then, fills the field and starts one routine chosen by the
 * trajectory. OnUpdate moves the walkers meanwhile, and the routines find their targets in the
 * same list. Walkers are never removed from it: Hit counts them out, and SendIn resets them and
 * puts them back at the top.
 */
using System.Collections;

namespace Gridhold;

/// <summary>A gear against a crowd that comes down a field, again and again. Each form does what its row says.</summary>
public sealed partial class GearScene : Component
{
    private const int ENEMIES = 8;
    private const int HITS_TO_KILL = 3;
    private const float WALK_SPEED = 90f;

    /// <summary>Pixels for one cell of the board.</summary>
    private const float CELL = 72f;

    [Authored] private readonly Image gear = null!;
    [Authored] private readonly SceneObject field = null!;
    [Authored] private readonly Image enemyTemplate = null!;
    [Authored] private readonly Image shotTemplate = null!;
    [Authored] private readonly Image burstTemplate = null!;
    [Authored] private readonly UILine beamTemplate = null!;

    /// <summary>
    /// Filled once in OnStart; a walker with HITS_TO_KILL hits stays in it but is neither moved nor
    /// targeted.
    /// </summary>
    private readonly List<Walker> walkers = [];
    private GearArgs row = new();
    private LaunchArgs? launch;

    public string gearName { get; set; } = "";

    private Vector2 Muzzle => gear.Object.LocalPosition;

    private Rgba DamageColor => UtilityColor.Instance.GetDamageColor(row.damageType);

    protected override void OnStart()
    {
        bool isBranch = GearUtil.IsBranch(gearName);
        // An unknown name leaves the field empty: no walker is made, so OnUpdate has nothing to
        // do.
        if (GearRows.Gear(isBranch ? GearType.GearBranch : GearType.Gear, gearName) is not { } found) return;
        row = found;
        // A branch is shown with its launch at the highest level, other gears at level 1. The
        // result may be null.
        launch = GameData.allLaunch.GetValueOrDefault(row.GetLaunchName(isBranch ? BattleUtil.GetDefaultMaxLevel() : 1));
        for (int i = 0; i < ENEMIES; i++)
        {
            var walker = new Walker(enemyTemplate.Clone(field));
            walkers.Add(walker);
            // Spreads the first crowd down the field, from 0 for the first to 0.875 for the
            // eighth, so that they don't come as one row.
            SendIn(walker, i / (float)ENEMIES);
        }
        // A gear without a launch has nothing to fire and is shown as a support gear, like the
        // Castle kind.
        StartRoutine(launch?.trajectoryType switch
        {
            null or TrajectoryType.Castle => Support(),
            TrajectoryType.Summon => Summon(),
            _ => Fight(launch),
        });
    }

    protected override void OnUpdate()
    {
        foreach (Walker walker in walkers)
        {
            if (walker.Hits >= HITS_TO_KILL) continue;
            // Runs on below zero, which does no harm since only its sign is read.
            walker.SlowFor -= GameTime.Delta;
            walker.Image.Color = walker.SlowFor > 0f ? DamageColor : Rgba.White;
            // A slowed walker comes down at 36 pixels a second instead of 90.
            walker.Place.LocalPosition -= new Vector2(0f, WALK_SPEED * GameTime.Delta * (walker.SlowFor > 0f ? 0.4f : 1f));
            // None of them shall reach the gear and hide it.
            if (walker.Place.LocalPosition.Y < Muzzle.Y + 190f) SendIn(walker, 0f);
        }
    }

    private IEnumerator Fight(LaunchArgs launch)
    {
        yield return Pause.Game(0.5);
        while (true)
        {
            gear.Object.TweenPunchScale(0.12f, 0.2f, 5);
            int shots = Math.Clamp(launch.launchCount, 1, 10);
            for (int i = 0; i < shots; i++)
            {
                Attack(launch, i);
                yield return Pause.Game(0.09);
            }
            // An attackSpeed of 2 waits 0.5 seconds and one of 4 is held at 0.4; zero divides to
            // infinity, which the clamp cuts to 1.8.
            yield return Pause.Game(Math.Clamp(1f / launch.attackSpeed, 0.4f, 1.8f));
        }
    }

    /// <summary>What a support gear gives rises from it.</summary>
    private IEnumerator Support()
    {
        for (int turn = 0; ; turn++)
        {
            gear.Object.TweenPunchScale(0.12f, 0.2f, 5);
            Burst(Muzzle, 1.1f);
            Image gift = shotTemplate.Clone(field);
            // Shows the row's types in turn; the count is checked first because an empty list
            // would make the remainder divide by zero.
            AttributeType type = row.listDisplayType.Count > 0 ? row.listDisplayType[turn % row.listDisplayType.Count] : AttributeType.Health;
            GameAssetsManager.Instance.AssignIcon("shared_attribute_" + Utility.ConvertCamelToSnake(type.ToString()), gift);
            gift.Object.LocalPosition = Muzzle + new Vector2(Rng.Looks.Range(-70f, 70f), 90f);
            gift.Object.TweenLocalMove(gift.Object.LocalPosition + new Vector2(0f, 260f), 1.3f).SetEase(Ease.OutSine);
            // Fades in the same 1.3 seconds as the rise and then destroys the clone, so gifts
            // don't pile up in the endless loop.
            gift.TweenAlpha(0f, 1.3f).SetEase(Ease.InQuad).OnComplete(gift.Object.Destroy);
            yield return Pause.Game(0.6);
        }
    }

    /// <summary>The enemies that are nearest to the gear.</summary>
    private IEnumerable<Walker> Targets(int count) =>
        walkers.Where(static walker => walker.Hits < HITS_TO_KILL).OrderBy(static walker => walker.Place.LocalPosition.Y).Take(count);

    private void Hit(Walker walker)
    {
        // Without this, more hits on a dying walker would start its shrinking anew and put off its
        // return.
        if (walker.Hits >= HITS_TO_KILL) return;
        walker.Hits++;
        Tween.Kill(walker.Place);
        if (walker.Hits < HITS_TO_KILL)
        {
            // The punch that was just stopped may have left an odd scale, and the next one has to
            // start from full size.
            walker.Place.LocalScale = Vector2.One;
            walker.Place.TweenPunchScale(0.25f, 0.15f, 7);
            return;
        }
        // Hits stays at HITS_TO_KILL for this quarter second, which keeps the walker out of play
        // until SendIn sets it back to zero.
        walker.Place.TweenScale(0f, 0.25f).SetEase(Ease.InBack).OnComplete(() => SendIn(walker, 0f));
    }

    private void SendIn(Walker walker, float ahead)
    {
        Vector2 half = field.Rect!.Size / 2f;
        // A punch may still be running when a walker gets too near the gear; left alive, it would
        // go on changing the scale that is reset below.
        Tween.Kill(walker.Place);
        walker.Hits = 0;
        walker.SlowFor = 0f;
        walker.Place.LocalScale = Vector2.One;
        // Starts 60 above the top edge. With a half height of 400, ahead 0 gives 460 and ahead
        // 0.875 gives 40.
        walker.Place.LocalPosition = new Vector2(Rng.Looks.Range(-half.X * 0.75f, half.X * 0.75f), half.Y + 60f - (ahead * half.Y * 1.2f));
    }

    private sealed class Walker(Image image)
    {
        public Image Image { get; } = image;

        public SceneObject Place { get; } = image.Object;

        public int Hits { get; set; }

        /// <summary>Seconds for which the cold still holds it.</summary>
        public float SlowFor { get; set; }
    }
}
