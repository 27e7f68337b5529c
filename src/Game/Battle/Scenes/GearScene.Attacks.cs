namespace Gridhold;

/// <summary>How each way of attacking looks.</summary>
public sealed partial class GearScene
{
    private void Attack(int paths)
    {
        switch (launch?.trajectoryType)
        {
            case null or TrajectoryType.Castle:
                Wave(0.8f, isHarmful: false);
                break;
            case TrajectoryType.CircularSpread or TrajectoryType.WaveImpulse or TrajectoryType.LaserSabre:
                Wave(3.4f, isHarmful: true);
                break;
            case TrajectoryType.Laser or TrajectoryType.LaserFocus or TrajectoryType.Immediate or TrajectoryType.Delay:
                foreach (Walker target in Targets(paths)) Beam(target);
                break;
            default:
                foreach (Walker target in Targets(paths)) Shoot(target);
                break;
        }
    }

    private void Shoot(Walker target)
    {
        Image shot = shotTemplate.Clone(field);
        Vector2 from = gear.Object.LocalPosition;
        // It walks on while the shot is under way.
        Vector2 to = target.Place.LocalPosition - new Vector2(0f, WALK_SPEED * 0.4f);
        shot.Object.LocalPosition = from;
        bool isCompanion = launch!.trajectoryType == TrajectoryType.Summon;
        if (!isCompanion) shot.Object.LocalRotation = (MathF.Atan2(to.Y - from.Y, to.X - from.X) * (180f / MathF.PI)) - 90f;
        Tween flight = launch.trajectoryType is TrajectoryType.Parabola or TrajectoryType.MissilePos
            ? shot.Object.TweenJump(to, 140f, 1, 0.4f)
            : shot.Object.TweenLocalMove(to, 0.4f).SetEase(Ease.Linear);
        flight.OnComplete(() =>
        {
            shot.Object.Destroy();
            Burst(to, row.effectRange > 0f ? 1.2f : 0.5f);
            Hit(target);
        });
    }

    private void Beam(Walker target)
    {
        UILine beam = beamTemplate.Clone(field);
        beam.Color = UtilityColor.Instance.GetDamageColor(row.damageType);
        beam.Points = [gear.Object.LocalPosition, target.Place.LocalPosition];
        beam.TweenAlpha(0f, 0.3f).OnComplete(beam.Object.Destroy);
        Burst(target.Place.LocalPosition, 0.5f);
        Hit(target);
    }

    private void Wave(float size, bool isHarmful)
    {
        Burst(gear.Object.LocalPosition, size);
        if (!isHarmful) return;
        foreach (Walker target in Targets(ENEMIES))
        {
            if (Vector2.Distance(target.Place.LocalPosition, gear.Object.LocalPosition) < 420f) Hit(target);
        }
    }

    private void Burst(Vector2 at, float size)
    {
        Image ring = burstTemplate.Clone(field);
        ring.Color = UtilityColor.Instance.GetDamageColor(row.damageType);
        ring.Object.LocalPosition = at;
        ring.Object.LocalScale = new Vector2(0.2f);
        ring.Object.TweenScale(size * 2f, 0.35f);
        ring.TweenAlpha(0f, 0.35f).OnComplete(ring.Object.Destroy);
    }
}
