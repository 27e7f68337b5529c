/*
 * Flies a bullet from Launch until it touches a damagable object on its layer or its life ends,
 * and then destroys it. Launch fixes the direction, BattleUpdate ages the bullet and calls Fly,
 * and OnTriggerEnter deals the damage before OnHit plays the effects and reports back. Subclasses
 * change the flight through OnLaunch, HandleSpread, Fly and OnHit.
 */
namespace Gridhold;

/// <summary>A unit's bullet: it flies straight on until it touches someone of the targeted side or its life is over.</summary>
public class UnitBulletBase : BattleBehaviour, ITriggerListener
{
    public int targetingLayer;
    public float life = 2f;
    public float speed = 8f;

    /// <summary>A part that spins.</summary>
    [Authored(Optional = true)]
    public SceneObject? rotateTrans;

    public float angularSpeed;
    public BulletArgs bulletArgs = null!;
    public AttackData bulletAttackData = null!;
    protected bool isHit;
    protected Vector2 direction;
    protected Vector2 targetPos;
    private float age;
    private Action<IDamagable?>? hitCallback;

    public void Launch(Vector2 targetPos, Action<IDamagable?>? hitCallback) => Launch(targetPos, 0f, hitCallback);

    public void Launch(Vector2 targetPos, float spreadAngle, Action<IDamagable?>? hitCallback)
    {
        this.hitCallback = hitCallback;
        this.targetPos = targetPos;
        AlignMotionTo(targetPos);
        // Runs with the direction already set but before the spread is applied, so an override
        // sees the unspread aim.
        OnLaunch();
        if (spreadAngle != 0f) HandleSpread(spreadAngle);
    }

    public void AlignMotionTo(Vector2 target)
    {
        direction = (target - Object.Position).Normalized();
        Object.Rotation = direction.ToRotation();
    }

    /// <summary>Life is counted in battle time: bullets in flight wait while the player chooses a skill.</summary>
    public sealed override void BattleUpdate()
    {
        age += GameTime.Delta;
        // Age is checked first, so the update that ends the life doesn't move the bullet any more.
        // A bullet that runs out this way never calls hitCallback.
        if (age > life) Object.Destroy();
        else if (!isHit) Fly();
    }

    public virtual void OnTriggerEnter(Collider other)
    {
        // Compared for equality, so targetingLayer holds a single layer and not a mask of several.
        if (other.Object.Layer != targetingLayer || other.GetComponent<IDamagable>() is not { } damagable) return;
        Vector2 impact = other.ClosestPoint(Object.Position);
        damagable.TakeDamage(bulletAttackData, impact, direction);
        OnHit(damagable, impact, 0f);
    }

    protected virtual void HandleSpread(float spreadAngle)
    {
        Vector2 position = Object.Position;
        // Turns the aim point around the bullet and keeps its distance: a target 10 units away is
        // still 10 away after the spread. Rotation and direction then have to be set again.
        targetPos = position + (targetPos - position).Rotate(spreadAngle);
        AlignMotionTo(targetPos);
    }

    protected virtual void OnLaunch() { }

    protected virtual void Fly()
    {
        Object.Position += direction * (speed * GameTime.Delta);
        if (angularSpeed != 0f && Alive(rotateTrans)) rotateTrans.LocalRotation += angularSpeed * GameTime.Delta;
    }

    /// <summary>Only the first hit is seen and told.</summary>
    protected virtual void OnHit(IDamagable? otherDamagable, Vector2 impactPoint, float hitAngle)
    {
        if (isHit) return;
        // Set before the effects and the callback, so a further call made during them ends at the
        // check above.
        isHit = true;
        VFXControl.Instance.OnCreateVFX(impactPoint, bulletArgs.vfxImpact, hitAngle);
        AudioControl.Instance.PlaySFX(bulletArgs.sfxImpact, 1f);
        Object.Destroy();
        hitCallback?.Invoke(otherDamagable);
    }
}
