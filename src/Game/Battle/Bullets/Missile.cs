/*
 * Flies in two states: TakeOff bends the launch direction sideways for a short time, and Dive
 * steers to the goal. BattleUpdate moves and turns the missile, and BattleLateUpdate explodes it
 * near targetPos. With a target actor, targetPos follows it as long as it can be tracked;
 * otherwise the last point stays the goal.
 */
namespace Gridhold;

/// <summary>Rises from its tube, then steers into its goal and explodes there.</summary>
public sealed class Missile : BulletBase
{
    private const float minSpeedRatio = 0.2f;
    private const float riseTime = 0.3f;
    private const float maxAlignStrength = 6f;
    private const float alignTime = 0.5f;
    private const float speedUpTime = 1.2f;
    private const float HitDistance = 0.5f;

    private MissleState missleState;
    private float stateTimer;
    private Vector2 direction;
    private Vector2 riseDirection;
    private Vector2 targetPos;
    private IBattleActor? targetActor;
    private bool alignToVelocity;

    public enum MissleState
    {
        TakeOff = 0,
        Dive = 1,
    }

    public void Create(BattleBulletArgs bulletAttrData, IBattleActor targetActor, Vector2 initDirection)
    {
        Create(bulletAttrData, targetActor.aimCenter, initDirection);
        // Set after the call, because the other Create clears it.
        this.targetActor = targetActor;
    }

    public void Create(BattleBulletArgs battleBulletAttrData, Vector2 targetPos, Vector2 initDirection)
    {
        targetActor = null;
        this.targetPos = targetPos;
        Begin(battleBulletAttrData);
        alignToVelocity = battleBulletArgs.bulletArgs?.alignToVelocityIfCan ?? false;
        stateTimer = 0f;
        direction = initDirection;
        float side = targetPos.X - Position.X >= 0f ? 1f : -1f;
        // Leans the rise towards the goal's side by a random amount. From straight up, the largest
        // lean of 0.4 is about 22 degrees.
        riseDirection = (initDirection + new Vector2(side * Rng.Rules.Range(0f, 0.4f), 0f)).Normalized();
        missleState = MissleState.TakeOff;
        Align();
        if (bulletSpeed > 0f) return;
        Log.Error($"Missile {Object.Name} of {battleBulletArgs.damageStatsName} has no speed");
        // Without speed it could never arrive, so it is put on its goal in the Dive state, where
        // BattleLateUpdate can explode it.
        missleState = MissleState.Dive;
        Position = targetPos;
    }

    public override void BattleUpdate()
    {
        float delta = GameTime.Delta;
        if (missleState == MissleState.TakeOff)
        {
            if (stateTimer >= riseTime)
            {
                missleState = MissleState.Dive;
                stateTimer = 0f;
                return;
            }
            stateTimer += delta;
            direction = direction.Slerp(riseDirection, Easing.Evaluate(Ease.InQuad, stateTimer / riseTime));
            Move(delta, stateTimer);
        }
        else
        {
            if (!IBattleActor.IsUntrackable(targetActor)) targetPos = targetActor.aimCenter;
            stateTimer += delta;
            // The pull towards the goal grows over the first half second of the dive, reaching 3
            // after 0.25 seconds, so the missile turns over softly instead of snapping round.
            float alignSpeed = maxAlignStrength * Math.Clamp(stateTimer / alignTime, 0f, 1f);
            direction += ((targetPos - Position).Normalized() - direction) * (alignSpeed * delta);
            // The time of the rise is added so that the speed goes on growing across the change of
            // state instead of dropping back.
            Move(delta, stateTimer + riseTime);
        }
        Align();
    }

    public override void BattleLateUpdate()
    {
        // Distance counts only in the dive, so a goal close to the tube doesn't set the missile
        // off while it rises.
        if (missleState != MissleState.Dive || Vector2.Distance(Position, targetPos) > HitDistance) return;
        Finish();
        HitPoint(targetPos);
        PlayHitPosEffect(targetPos, 0f);
    }

    private void Move(float delta, float flown)
    {
        // Starts at a fifth of full speed. After 0.6 seconds half the time is gone, which eases to
        // 0.25 and gives 0.2 + 0.8 * 0.25 = 0.4 of the speed.
        float ramp = minSpeedRatio + ((1f - minSpeedRatio) * Easing.Evaluate(Ease.InQuad, flown / speedUpTime));
        Position += direction.Normalized() * (bulletSpeed * delta * ramp);
    }

    private void Align()
    {
        if (alignToVelocity) Object.Rotation = direction.ToRotation();
    }
}
