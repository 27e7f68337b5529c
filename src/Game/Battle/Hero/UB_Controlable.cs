/*
 * Drives a Unit_Hero each frame: UnitUpdate turns its velocity toward the pad's vector, switches
 * the run animation, runs the weapon and wraps the position. The weapon either reloads, looks for
 * a target or checks that the one it has is still in range. Shots come back through
 * OnUnitAttackExcute, which calls AttackUnit on the current target. Init must come before
 * UnitUpdate and CleanUp, since both use self.
 */
namespace Gridhold;

/// <summary>The hero under the player's thumb. It fires at the closest enemy on its own.</summary>
public sealed class UB_Controlable : Component, IUnitBehavior
{
    private const float TURN_SPEED = 5f;

    /// <summary>Speed by how far the pad is pushed.</summary>
    public Curve controlCurve = new((0f, 0f), (1f, 1f));

    /// <summary>Lower left corner of the field the hero wraps around in.</summary>
    public Vector2 moveBoundryMin = new(-9f, -14f);

    public Vector2 moveBoundrySize = new(18f, 28f);

    public float scanCycle = 0.25f;

    [Authored(Optional = true)]
    public TrailRenderer? trail;

    private Unit_Hero self = null!;
    private IBattleActor? potentialTarget;
    private Vector2 controlVector;
    /// <summary>
    /// Seconds counted toward the next search; it advances only while there is neither a trackable
    /// target nor a reload.
    /// </summary>
    private float scanTime;
    private bool isMoving;

    public IBattleActor? m_target => potentialTarget;

    public void Init(UnitBase unit)
    {
        self = (Unit_Hero)unit;
        self.OnUnitAttackExcute += AttackUnit;
        scanTime = scanCycle;
    }

    /// <summary>Takes the deflection of the pad, at most 1 long.</summary>
    public void MoveUnit(Vector2 velocity) => controlVector = velocity.Normalized() * controlCurve.Evaluate(velocity.Length());

    public void UnitUpdate()
    {
        self.unitMovement.SlerpVelocity(controlVector, TURN_SPEED, false);
        // Any squared speed above zero starts the run, but the run ends once it is under 1e-10, a
        // speed of 0.00001.
        SetMoving(self.unitMovement.GetVelocity().LengthSquared() >= (isMoving ? 1e-10f : float.Epsilon));
        UpdateWeapon();
        Wrap();
    }

    public void CleanUp() => self.OnUnitAttackExcute -= AttackUnit;

    private void SetMoving(bool isNowMoving)
    {
        if (isNowMoving == isMoving) return;
        isMoving = isNowMoving;
        if (isMoving) self.unitViewBasic.PlayRunAnimation();
        else self.StopMotion();
    }

    private void UpdateWeapon()
    {
        if (self.needReload)
        {
            // Stopping also drops the target, so a new search follows the reload.
            if (self.isAttacking) StopAttack();
            self.DoReload();
        }
        else if (IBattleActor.IsUntrackable(potentialTarget))
        {
            if (scanTime > scanCycle)
            {
                scanTime = 0f;
                if (self.TrySearchOpponentActor(out potentialTarget, self.dynamicArgs.currentAttackRange, false))
                {
                    self.StartAttack();
                }
            }
            scanTime += GameTime.Delta;
        }
        else if (!self.IsActorInShrinkedAttackRange(potentialTarget)) StopAttack();
    }

    private void StopAttack()
    {
        self.StopAttack();
        potentialTarget = null;
        // A full cycle is already counted, so the next search need not wait another 0.25 seconds.
        scanTime = scanCycle;
    }

    /// <summary>Whoever leaves the field on one side comes back on the other.</summary>
    private void Wrap()
    {
        Vector2 position = self.position;
        Vector2 max = moveBoundryMin + moveBoundrySize;
        var wrapped = new Vector2(
            Wrap(position.X, moveBoundryMin.X, max.X),
            Wrap(position.Y, moveBoundryMin.Y, max.Y));
        if (wrapped == position) return;
        self.TeleportToPoint(wrapped);
        // Without this the trail would draw a streak across the field.
        if (Alive(trail)) trail.Clear();
    }

    /// <summary>
    /// Between -9 and 9, a value of 9.2 becomes -9, and as the comparisons are strict it then stays
    /// there.
    /// </summary>
    private static float Wrap(float value, float min, float max) => value < min ? max : value > max ? min : value;

    private void AttackUnit() => self.AttackAtActor(potentialTarget, 0f);
}
