/*
 * Steers a boss that first heads straight down, then circles the base while attacking. Init must
 * run before the rest, since it sets self and subscribes the attack handler that CleanUp takes off
 * again. UnitUpdate only counts time until SpawnTime is reached, then calls StartCircling once.
 * From the next update on it bends the velocity toward a moving point on the ring.
 */
namespace Gridhold;

/// <summary>What bursts out of the zreep queen: it circles the base on a ring that breathes, and never stops firing.</summary>
public sealed class UB_ZreepBossPhaseTwo : Component, IUnitBehavior
{
    public float SpawnTime = 1f;
    public Vector2 surroundRadius = new(4f, 5f);
    public float radiusNoiseFreq = 0.25f;
    public float slerpSpeed = 5f;
    private readonly CircleMovement circleMovement = new();
    private Unit_PVEEnemy self = null!;
    private bool isCircling;
    private bool hasAttacked;
    private float stateTimer;

    public void Init(UnitBase unit)
    {
        self = (Unit_PVEEnemy)unit;
        Object.Rotation = 180f;
        self.unitMovement.SetVelocityVector(-Vector2.UnitY, false);
        self.OnUnitAttackExcute += OnExcuteAttack;
    }

    public void UnitUpdate()
    {
        stateTimer += GameTime.Delta;
        if (!isCircling)
        {
            if (stateTimer >= SpawnTime) StartCircling();
            return;
        }
        float breath = Noise.At((float)GameTime.Now * radiusNoiseFreq, 0.1985253f);
        // The noise slides the radius between the two ends of surroundRadius: with the defaults 4
        // and 5, a breath of 0.5 gives 4.5.
        float radius = float.Lerp(surroundRadius.X, surroundRadius.Y, breath);
        Vector2 point = circleMovement.UpdatePointOnCircle(self.dynamicArgs.currentMoveSpeed, radius);
        self.unitMovement.SlerpVelocity(point - self.position, slerpSpeed, true);
    }

    public void CleanUp() => self.OnUnitAttackExcute -= OnExcuteAttack;

    private void StartCircling()
    {
        isCircling = true;
        stateTimer = 0f;
        circleMovement.EnterCirclingWithGivenCenter(
            self.position,
            UnitSystem.GetBaseCenter(),
            Rng.Rules.Range(surroundRadius.X, surroundRadius.Y),
            self.unitMovement.GetVelocity(),
            0.2f);
        self.StartFirstOrNextAttack(ref hasAttacked);
    }

    /// <summary>
    /// AE_Attack raises this event only in attack mode, so no shot falls outside it.
    /// </summary>
    private void OnExcuteAttack() => self.AttackAtPos(self.targetPos, 0f);
}
