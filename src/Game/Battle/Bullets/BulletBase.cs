/*
 * Carries a bullet from launch to impact. A subclass calls Begin first, which stores the values,
 * clears isHit and works out speed and range. Contacts then arrive through OnTriggerEnter at
 * OnContact, where the subclass can use CanHit, Hit and the effect methods. Finish gives the
 * object back to BulletPool. Since objects are used again, whatever a subclass keeps has to be set
 * anew at each start.
 */
namespace Gridhold;

/// <summary>What most bullets share: their own copy of the launcher's values, and how they hit.</summary>
public abstract class BulletBase : BattleBehaviour, ITriggerListener
{
    /// <summary>
    /// Null until Begin, which keeps the record it is given and makes no copy.
    /// </summary>
    protected BattleBulletArgs battleBulletArgs = null!;
    protected float realEffectRange;
    protected float bulletSpeed;
    protected bool isHit;

    public float m_realEffectRange => realEffectRange;

    protected Vector2 Position
    {
        get => Object.Position;
        set => Object.Position = value;
    }

    /// <summary>
    /// Starts from the record's own values each time, so a second call doesn't stack the modifiers.
    /// </summary>
    public void ApplyAllAttributeModify()
    {
        bulletSpeed = battleBulletArgs.speed * (battleBulletArgs.bulletArgs?.speedMultiplier ?? 1f);
        realEffectRange = battleBulletArgs.effectRange;
        if (battleBulletArgs.listModiferArgs is not { } modifers) return;
        foreach (ModiferArgs modifer in modifers) ApplyAttribute(modifer);
    }

    /// <summary>
    /// Handles EffectRange alone and passes over other attributes; a subclass can override it to
    /// take them in.
    /// </summary>
    public virtual void ApplyAttribute(ModiferArgs modiferArgs)
    {
        if (modiferArgs.attributeType != AttributeType.EffectRange) return;
        // A rate works on the range reached so far, so order counts: from 10, a rate of 0.2 and
        // then a fixed 3 give 15, the other way round 15.6.
        realEffectRange += modiferArgs.valueType switch
        {
            ValueType.Rate => realEffectRange * modiferArgs.value,
            ValueType.Fixed => modiferArgs.value,
            _ => 0f,
        };
    }

    public void PlayHitActorEffect(IBattleActor unit, float angle) => PlayHitPosEffect(unit.aimCenter, angle);

    public void PlayHitPosEffect(Vector2 pos, float angle)
    {
        if (battleBulletArgs.bulletArgs is not { } row) return;
        if (row.vfxImpact.Length > 0)
        {
            // The scale comes from the modified range, so the effect takes account of range
            // modifiers.
            VFXControl.Instance.OnCreateVFX(pos, battleBulletArgs.GetVFXScaleMulti(realEffectRange), row.vfxImpact, angle);
        }
        if (row.sfxImpact.Length > 0) AudioControl.Instance.PlaySFX(row.sfxImpact, 1f);
    }

    public void PlayDelayEffect(Vector2 launchPos, Vector2 targetPos, string vfxName, string sfxName)
    {
        if (vfxName.Length > 0) VFXControl.Instance.OnCreateVFX(launchPos, targetPos, 1f, vfxName, 0f);
        if (sfxName.Length > 0) AudioControl.Instance.PlaySFX(sfxName, 1f);
    }

    public void OnTriggerEnter(Collider other)
    {
        // Colliders whose object has no actor are passed over.
        if (other.Object.GetComponent<IBattleActor>() is { } actor) OnContact(actor);
    }

    /// <summary>An actor came into the bullet's outline.</summary>
    protected virtual void OnContact(IBattleActor actor)
    {
    }

    protected void Begin(BattleBulletArgs bulletAttrData)
    {
        battleBulletArgs = bulletAttrData;
        isHit = false;
        ApplyAllAttributeModify();
    }

    protected bool CanHit(IBattleActor actor) => BattleHitManage.HitValidation(battleBulletArgs.hitTeamType, actor);

    protected void Hit(IBattleActor actor, Vector2 hitPos, Vector2 hitDir) =>
        BattleHitManage.Instance.DoHit(battleBulletArgs, actor, hitPos, hitDir, true, false, true, false);

    protected void HitPoint(Vector2 point) => BattleHitManage.Instance.DoHitByPos(battleBulletArgs, point);

    /// <summary>The bullet is spent. Those that explode finish first, so that a fault in a hit doesn't repeat it.</summary>
    protected void Finish() => BulletPool.Release(Object);
}
