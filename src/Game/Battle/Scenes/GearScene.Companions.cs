/*
 * Plays gears that send out companions or a carrier. Summon clones companions one by one through
 * SendOut and starts a Fight routine for each, so they act side by side and go on after Summon has
 * ended. Fight and Carry pick living walkers from the list that the rest of the scene moves and
 * sends in again.
 */
using System.Collections;

namespace Gridhold;

/// <summary>Gears that let others fight.</summary>
public sealed partial class GearScene
{
    /// <summary>A barracks has more soldiers than itself.</summary>
    private const int FROM_BUILDING = 4;

    /// <summary>As many as the gear can have, one after another; then they fight on.</summary>
    private IEnumerator Summon()
    {
        string name = row.GetSummoneeName(0);
        bool isUnit = GameData.AllUnit.TryGetValue(name, out UnitArgs? unit);
        int count = isUnit ? Math.Clamp(row.summonLimit, 1, 6) : FROM_BUILDING;
        for (int i = 0; i < count; i++)
        {
            gear.Object.TweenPunchScale(0.12f, 0.2f, 5);
            StartRoutine(Fight(SendOut(i, count), unit));
            yield return Pause.Game(0.3);
        }
    }

    /// <summary>Flies or walks to its place in the line before the enemies.</summary>
    private Image SendOut(int index, int count)
    {
        Image companion = shotTemplate.Clone(field);
        companion.Object.LocalPosition = Muzzle;
        companion.Object.LocalScale = new Vector2(1.5f);
        // Centres the line on the gear: four companions get x of -225, -75, 75 and 225, and the
        // outer ones end lower, 153.75 above the gear against 191.25.
        float x = (index - ((count - 1) / 2f)) * 150f;
        companion.Object.TweenLocalMove(Muzzle + new Vector2(x, 210f - (MathF.Abs(x) * 0.25f)), 0.6f).SetEase(Ease.OutSine);
        return companion;
    }

    private IEnumerator Fight(Image companion, UnitArgs? unit)
    {
        float reach = unit?.bullet.Contains("bomb", StringComparison.Ordinal) == true ? 1.6f : 0.4f;
        // Outlasts the 0.6 seconds of SendOut's move, so the companion is in place before it acts.
        yield return Pause.Game(0.7);
        while (true)
        {
            // Walkers at HITS_TO_KILL are already shrinking away; when no other is left, MinBy
            // gives null.
            Walker? target = walkers.Where(static walker => walker.Hits < HITS_TO_KILL)
                .MinBy(walker => Vector2.Distance(walker.Place.LocalPosition, companion.Object.LocalPosition));
            if (target is not null && unit is { bullet.Length: 0 })
            {
                // It has nothing to shoot with but itself.
                companion.Object.TweenLocalMove(target.Place.LocalPosition, 0.5f).SetEase(Ease.InSine);
                yield return Pause.Game(0.5);
                Strike(companion.Object.LocalPosition, 1.5f);
                companion.Object.LocalPosition = Muzzle;
                companion.Object.TweenLocalMove(Muzzle + new Vector2(Rng.Looks.Range(-300f, 300f), 190f), 0.5f).SetEase(Ease.OutSine);
            }
            else if (target is not null)
            {
                companion.Object.TweenPunchScale(0.1f, 0.15f, 5);
                Vector2 to = target.Place.LocalPosition;
                if (reach < 1f) Beam(companion.Object.LocalPosition, to, reach);
                else Strike(to, reach);
            }
            // Reached without a target too; with no yield on that path the endless loop would hang
            // the game.
            yield return Pause.Game(Rng.Looks.Range(0.6f, 0.9f));
        }
    }

    /// <summary>A carrier crosses the field and fires as it flies.</summary>
    private IEnumerator Carry()
    {
        Image carrier = shotTemplate.Clone(field);
        carrier.Object.LocalPosition = Muzzle;
        carrier.Object.LocalScale = new Vector2(1.6f);
        carrier.Object.TweenLocalMove(Muzzle + new Vector2(0f, FAR), 2.4f).SetEase(Ease.InSine).OnComplete(carrier.Object.Destroy);
        for (int i = 0; i < 7; i++)
        {
            yield return Pause.Game(0.28);
            // Aims at the nearest, second and third walker in turn; with fewer alive, the farthest
            // of them. The pauses add up to about 1.96 seconds of the 2.4 second flight.
            if (Alive(carrier) && Targets(1 + (i % 3)).LastOrDefault() is { } target) Shoot(carrier.Object.LocalPosition, target, 0.7f);
        }
    }
}
