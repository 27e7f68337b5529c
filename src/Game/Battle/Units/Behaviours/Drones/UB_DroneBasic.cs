/*
 * Runs a drone as a state machine: UnitUpdate calls the update of the current state, which steers
 * and returns the next one, and ChangeState does the work of leaving and entering. After Hang come
 * TakeOff and Cruise; PreReturn, Return and Landing bring a drone home and remove it. Subclasses
 * supply take-off, cruise and hunting, and set potentialTarget, which the attack handler fires at.
 * The states share stateTimer, zeroed at each change, and circleMovement, set anew on entering a
 * state that circles. Init must come before the first update.
 */
namespace Gridhold;

/// <summary>
/// What all drones do: they hang hidden at the launch point, take off, circle over the field, come home when they are
/// spent, and fly off when the wave is won.
/// </summary>
public abstract class UB_DroneBasic : Component, IUnitBehavior
{
    private const float HOME_RADIUS = 0.25f;
    private const float HOMING_SPEED = 7f;
    private static readonly Vector2 homeOffset = new(0f, 3f);

    public Vector2 cruiseRange = new(4f, 5.5f);
    public float hangTime = 1f;
    public float rotateLerpSpeed = 2f;
    public float takeOffTime = 0.5f;
    public float PreReturnTime = 2f;
    public float searchRadius = 10f;
    public float flyoutSpeed = 2f;
    public float scanFreqMulti = 1f;

    /// <summary>
    /// Value of stateTimer at the last scan, so it only has a meaning within one stay in Cruise.
    /// </summary>
    protected float scanTime;
    protected float stateTimer;
    protected Vector2 target;
    protected UnitBase self = null!;
    protected IBattleActor? potentialTarget;
    protected CircleMovement circleMovement = new();
    private DroneState droneState = DroneState.Hang;
    private Vector2 launchPos;

    public DroneState State => droneState;

    /// <summary>
    /// A higher scanFreqMulti shortens the wait: at 2, scans come twice as often.
    /// </summary>
    protected bool IsScanDue => stateTimer > scanTime + (UnitService.UNIT_SCAN_INTERSECT / scanFreqMulti);

    private float LineSpeed => self.dynamicArgs.currentMoveSpeed;

    private Vector2 Home => launchPos + homeOffset;

    public void Init(UnitBase unit)
    {
        self = unit;
        launchPos = unit.position;
        stateTimer = 0f;
        self.OnUnitAttackExcute += DroneAttack;
        // Both stay off for now: ChangeState shows the body on leaving Hang and calls
        // SwitchUnitBehavior(true) on leaving TakeOff.
        self.SwitchBody(false);
        self.SwitchUnitBehavior(false);
    }

    public void UnitUpdate()
    {
        DroneState next = droneState switch
        {
            DroneState.Hang => HangUpdate(),
            DroneState.TakeOff => TakeOffUpdate(),
            DroneState.Cruise => CruiseUpdate(),
            DroneState.Approach => ApproachUpdate(),
            DroneState.SurroundTarget => SurroundTargetUpdate(),
            DroneState.PreReturn => PreReturnUpdate(),
            DroneState.Return => ReturnUpdate(),
            DroneState.Landing => LandingUpdate(),
            _ => FlyOutUpdate(),
        };
        if (next != DroneState.Empty) ChangeState(next);
    }

    public void CleanUp() => self.OnUnitAttackExcute -= DroneAttack;

    /// <summary>
    /// Works from any state; a second call changes nothing, as ChangeState ignores the state it is
    /// already in.
    /// </summary>
    public void SendUnitBack() => ChangeState(DroneState.FlyOut);

    /// <summary>
    /// A state left at this default never ends by itself, so a subclass overrides each one it can
    /// enter.
    /// </summary>
    protected virtual DroneState TakeOffUpdate() => DroneState.Empty;

    protected virtual DroneState CruiseUpdate() => DroneState.Empty;

    protected virtual DroneState ApproachUpdate() => DroneState.Empty;

    protected virtual DroneState SurroundTargetUpdate() => DroneState.Empty;

    protected virtual void DroneAttack()
    {
        if (!self.needReload) self.AttackAtActor(potentialTarget, 0f);
    }

    /// <summary>Follows the point that runs round the circle.</summary>
    protected void Circle()
    {
        target = circleMovement.UpdatePointOnCircle(LineSpeed);
        SteerTo(target, rotateLerpSpeed);
    }

    protected void SteerTo(Vector2 point, float speed) =>
        self.unitMovement.SlerpVelocity(point - self.position, speed, true);

    private void ChangeState(DroneState next)
    {
        if (next == droneState) return;
        if (droneState == DroneState.Hang)
        {
            // One that is called home before it took off is never seen.
            if (next != DroneState.FlyOut) self.SwitchBody(true);
        }
        else if (droneState == DroneState.SurroundTarget) self.StopAttack();
        else if (droneState == DroneState.TakeOff) self.SwitchUnitBehavior(true);
        droneState = next;
        stateTimer = 0f;
        // The circles take their sense of rotation from the present velocity, so the drone bends
        // into them without turning round.
        Vector2 velocity = self.unitMovement.GetVelocity();
        switch (next)
        {
            case DroneState.Cruise:
                scanTime = 0f;
                Vector2 centre = Rng.Rules.InsideCircle().Normalized() * Rng.Rules.Range(0.5f, 1f);
                // This is a minimum: EnterCirclingWithGivenCenter takes the drone's distance from
                // the centre if that is greater, so from 7 away it circles at 7.
                float radius = Rng.Rules.Range(cruiseRange.X, cruiseRange.Y);
                circleMovement.EnterCirclingWithGivenCenter(self.position, centre, radius, velocity, 0.2f);
                break;
            case DroneState.SurroundTarget:
                self.StartAttack();
                // Whoever returns SurroundTarget must have a target, as its position is read here.
                float reach = self.dynamicArgs.currentAttackRange * UnitService.UNIT_ATTACK_RANGE_SHRINK;
                circleMovement.EnterCirclingWithGivenCenter(
                    self.position,
                    potentialTarget!.position,
                    Math.Max(reach, 1f),
                    velocity,
                    0.5f);
                break;
            case DroneState.PreReturn:
                int size = Rng.Rules.Range(10, 12);
                circleMovement.EnterCirclingWithGivenRadius(self.position, velocity, Vector2.Zero, size, 0.2f);
                break;
            case DroneState.Landing:
                // Home lies straight above the launch point. Return ends up to 0.25 away from it,
                // and a drone sinking that far to the side could miss the landing radius, so it is
                // put there exactly.
                self.TeleportToPoint(Home);
                self.unitMovement.SetVelocityVector(-Vector2.UnitY, true);
                break;
        }
    }

    private DroneState HangUpdate()
    {
        stateTimer += GameTime.Delta;
        return stateTimer > hangTime ? DroneState.TakeOff : DroneState.Empty;
    }

    private DroneState PreReturnUpdate()
    {
        stateTimer += GameTime.Delta;
        // Share of the way from circling to homing: with a PreReturnTime of 2, after 0.5 seconds
        // the target lies a quarter of the way from the circling point to Home. A time of zero
        // gives 1 at once instead of a division by zero.
        float share = PreReturnTime > 0f ? Math.Clamp(stateTimer / PreReturnTime, 0f, 1f) : 1f;
        target = Vector2.Lerp(circleMovement.UpdatePointOnCircle(LineSpeed), Home, share);
        SteerTo(target, rotateLerpSpeed);
        return stateTimer > PreReturnTime ? DroneState.Return : DroneState.Empty;
    }

    private DroneState ReturnUpdate()
    {
        target = Home;
        SteerTo(target, HOMING_SPEED);
        return self.IsPosInRange(target, HOME_RADIUS) ? DroneState.Landing : DroneState.Empty;
    }

    private DroneState LandingUpdate()
    {
        target = launchPos;
        self.unitMovement.SetVelocityVector(-Vector2.UnitY, false);
        if (self.IsPosInRange(launchPos, HOME_RADIUS)) UnitSystem.Instance.RemoveUnitImmediately(self);
        return DroneState.Empty;
    }

    private DroneState FlyOutUpdate()
    {
        Vector2 course = self.unitMovement.GetVector().Normalized() * flyoutSpeed;
        self.unitMovement.SlerpVelocity(course, HOMING_SPEED, false);
        if (!self.unitViewBasic.IsVisible()) UnitSystem.Instance.RemoveUnitImmediately(self);
        return DroneState.Empty;
    }
}
