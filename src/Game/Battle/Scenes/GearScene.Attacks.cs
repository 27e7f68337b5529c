/*
 * Draws a gear's attack and hits the walkers it reaches. Attack picks the look from the trajectory
 * type and hands over to beams, flying shots, rolling waves or rings, some of them through Fan,
 * which spreads them by angle. Positions are local to field, while ranges in row are counted in
 * cells and turned into field units by CELL. The effects are clones of templates that destroy
 * themselves when their tween completes.
 */
namespace Gridhold;

/// <summary>How each way of attacking looks.</summary>
public sealed partial class GearScene
{
    /// <summary>
    /// Length of a beam without a target and the way a rolling wave travels. Beam also tells open
    /// beams from aimed ones by it.
    /// </summary>
    private const float FAR = 1100f;

    /// <summary>The radius of a ring at its normal size.</summary>
    private const float BURST = 45f;

    private void Attack(LaunchArgs launch, int shot)
    {
        // A launch with 0 paths still shows one, and there are never more paths than enemies.
        int paths = Math.Clamp(launch.launchPathNum, 1, ENEMIES);
        switch (launch.trajectoryType)
        {
            case TrajectoryType.CircularSpread:
                Wave(row.effectRange * CELL);
                break;
            case TrajectoryType.Laser:
                Fan(launch, paths, direction => Beam(Muzzle, Muzzle + (direction * FAR), row.effectRange));
                break;
            case TrajectoryType.WaveImpulse:
                Fan(launch, paths, Roll);
                break;
            case TrajectoryType.LaserFocus:
                foreach (Walker target in Targets(1)) Focus(target);
                break;
            case TrajectoryType.LaserSabre or TrajectoryType.Immediate:
                foreach (Walker target in Targets(paths)) Beam(Muzzle, target.Place.LocalPosition, 0.7f);
                break;
            // Shot 0 strikes the first target and shot 2 the third; a shot beyond the last target
            // strikes none.
            case TrajectoryType.Delay:
                // Each stroke finds an enemy of its own.
                foreach (Walker target in Targets(shot + 1).Skip(shot)) Beam(Muzzle, target.Place.LocalPosition, row.effectRange);
                break;
            case TrajectoryType.MovingLauncher:
                StartRoutine(Carry());
                break;
            default:
                // Without penetration and with one path, shots 0, 1 and 2 take the first, second
                // and third target, then it starts over. With three paths each shot takes all
                // three.
                if (launch.penetration > 0) Fan(launch, paths, direction => Beam(Muzzle, Muzzle + (direction * FAR), 0.5f));
                else foreach (Walker target in Targets(Math.Max(paths, shot % 3 + 1)).Reverse().Take(paths)) Shoot(Muzzle, target);
                break;
        }
    }

    /// <summary>
    /// Aims at where the target will be after 0.4 seconds of flight, so that number must change in
    /// the lead and in both tweens together. On landing it hits whoever is near, not the target as
    /// such.
    /// </summary>
    private void Shoot(Vector2 from, Walker target, float size = 1f)
    {
        Image shot = shotTemplate.Clone(field);
        // It walks on while the shot is under way.
        Vector2 to = target.Place.LocalPosition - new Vector2(0f, WALK_SPEED * 0.4f);
        shot.Object.LocalPosition = from;
        shot.Object.LocalScale = new Vector2(size);
        shot.Object.LocalRotation = (to - from).ToRotation();
        // The jump takes a world position, the straight move a local one.
        Tween flight = launch!.trajectoryType is TrajectoryType.Parabola or TrajectoryType.MissilePos or TrajectoryType.Landmine
            ? shot.Object.TweenJump(field.ToWorld(to), 140f, 1, 0.4f)
            : shot.Object.TweenLocalMove(to, 0.4f).SetEase(Ease.Linear);
        flight.OnComplete(() =>
        {
            shot.Object.Destroy();
            // A flame's range is the length of its cone.
            Strike(to, launch.trajectoryType == TrajectoryType.Sector ? 0.8f : MathF.Max(row.effectRange, 0.5f));
        });
    }

    /// <summary>Hits all that stand along a line.</summary>
    private void Beam(Vector2 from, Vector2 to, float reach)
    {
        UILine beam = beamTemplate.Clone(field);
        beam.Color = DamageColor;
        beam.Points = [from, to];
        beam.TweenAlpha(0f, 0.35f).OnComplete(beam.Object.Destroy);
        Vector2 line = to - from;
        foreach (Walker walker in walkers)
        {
            // Finds the nearest point of the beam as a share of its length. For a beam from (0, 0)
            // to (0, 100) and a walker at (10, 50) that is 5000 / 10000 = 0.5, so the distance is
            // measured from (0, 50) and is 10.
            float along = Math.Clamp(Vector2.Dot(walker.Place.LocalPosition - from, line) / line.LengthSquared(), 0f, 1f);
            if (Vector2.Distance(walker.Place.LocalPosition, from + (line * along)) < MathF.Max(reach, 0.4f) * CELL) Hit(walker);
        }
        // A beam of full length ends in the open and gets no ring; the spare unit allows for
        // rounding.
        if (line.Length() < FAR - 1f) Burst(to, reach * CELL / BURST);
    }

    /// <summary>Stays on one enemy until it falls.</summary>
    private void Focus(Walker target)
    {
        UILine beam = beamTemplate.Clone(field);
        beam.Color = DamageColor;
        Tween.Value(0f, HITS_TO_KILL, 1.2f, hits =>
        {
            beam.Points = [Muzzle, target.Place.LocalPosition];
            // With Hits at 0 this needs more than 0.9, with 1 more than 1.9. A margin of a whole 1
            // would lose the last hit, since the value never exceeds HITS_TO_KILL.
            if (hits > target.Hits + 0.9f) Hit(target);
        }).SetEase(Ease.Linear).SetTarget(beam).OnComplete(beam.Object.Destroy);
    }

    /// <summary>A wave that rolls up the field.</summary>
    private void Roll(Vector2 direction)
    {
        Image wave = burstTemplate.Clone(field);
        wave.Color = DamageColor;
        wave.Object.LocalPosition = Muzzle;
        float reach = row.effectRange * CELL;
        wave.Object.LocalScale = new Vector2(reach / BURST * 2f, reach / BURST);
        HashSet<Walker> hit = [];
        Tween.Value(0f, FAR, 1.1f, way =>
        {
            wave.Object.LocalPosition = Muzzle + (direction * way);
            foreach (Walker walker in walkers)
            {
                // Tested at every step of the tween, so the set limits each walker to one hit per
                // wave. Add comes last, or it would mark walkers still out of reach.
                if (Vector2.Distance(walker.Place.LocalPosition, wave.Object.LocalPosition) < reach && hit.Add(walker)) Hit(walker);
            }
        }).SetEase(Ease.Linear).SetTarget(wave).OnComplete(wave.Object.Destroy);
    }

    /// <summary>
    /// Takes its reach in field units, whereas Strike and Beam take cells.
    /// </summary>
    private void Wave(float reach)
    {
        Burst(Muzzle, reach / BURST);
        foreach (Walker walker in walkers)
        {
            if (Vector2.Distance(walker.Place.LocalPosition, Muzzle) > reach) continue;
            Hit(walker);
            if (row.damageType == DamageType.Cryo) walker.SlowFor = 1.5f;
        }
    }

    private void Strike(Vector2 at, float reach)
    {
        Burst(at, reach * CELL / BURST);
        foreach (Walker walker in walkers)
        {
            if (Vector2.Distance(walker.Place.LocalPosition, at) < reach * CELL) Hit(walker);
        }
    }

    /// <summary>Paths beside each other, the middle one toward the nearest enemy.</summary>
    private void Fan(LaunchArgs launch, int paths, Action<Vector2> send)
    {
        // Without an enemy there is no direction, and nothing is sent.
        if (Targets(1).FirstOrDefault() is not { } target) return;
        float middle = (target.Place.LocalPosition - Muzzle).ToRotation();
        for (int i = 0; i < paths; i++)
        {
            // Paths lie evenly around the middle: with a pathAngle of 10, three go to -10, 0 and
            // 10 degrees, two to -5 and 5. An angle of 0 points up the field, hence the swapped
            // sine and cosine below.
            float angle = (middle + ((i - ((paths - 1) / 2f)) * launch.pathAngle)) * MathF.PI / 180f;
            send(new Vector2(-MathF.Sin(angle), MathF.Cos(angle)));
        }
    }

    private void Burst(Vector2 at, float size)
    {
        Image ring = burstTemplate.Clone(field);
        ring.Color = DamageColor;
        ring.Object.LocalPosition = at;
        ring.Object.LocalScale = new Vector2(0.2f);
        ring.Object.TweenScale(size, 0.35f);
        // Fading takes 0.05 seconds longer than growing, so the ring reaches its full size before
        // it is destroyed.
        ring.TweenAlpha(0f, 0.4f).OnComplete(ring.Object.Destroy);
    }
}
