/*
 * Works out a bullet's speed and effect range from battleBulletArgs, which must be set first, then
 * passes each modifier to ApplyAttribute, which subclasses may override.
 */
namespace Gridhold;

/// <summary>What all bullets share: their own copy of the launcher's values.</summary>
public abstract class BulletBase : BattleBehaviour
{
    protected BattleBulletArgs battleBulletArgs = null!;
    protected float realEffectRange;
    protected float bulletSpeed;
    protected bool isHit;

    public float m_realEffectRange => realEffectRange;

    public void ApplyAllAttributeModify()
    {
        // Both values restart from the args, so a second call does not stack the modifiers.
        bulletSpeed = battleBulletArgs.speed * (battleBulletArgs.bulletArgs?.speedMultiplier ?? 1f);
        realEffectRange = battleBulletArgs.effectRange;
        if (battleBulletArgs.listModiferArgs is not { } modifers) return;
        foreach (ModiferArgs modifer in modifers) ApplyAttribute(modifer);
    }

    public virtual void ApplyAttribute(ModiferArgs modiferArgs)
    {
        if (modiferArgs.attributeType != AttributeType.EffectRange) return;
        // A rate acts on the range reached so far, so order counts: from 2, adding 1 and then a
        // rate of 0.5 gives 4.5, the reverse 4.
        realEffectRange += modiferArgs.valueType switch
        {
            ValueType.Rate => realEffectRange * modiferArgs.value,
            ValueType.Fixed => modiferArgs.value,
            _ => 0f,
        };
    }
}
