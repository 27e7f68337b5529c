/*
 * Waits at a point for the first valid actor to enter its collider, hits it and goes back to the
 * pool. If nobody valid comes, BattleUpdate releases it after one second of battle time.
 */
namespace Gridhold;

/// <summary>Strikes at once whoever stands at its place; it hits one actor at most.</summary>
public sealed class ImmediateHit : BattleBehaviour, ITriggerListener
{
    private const float Life = 1f;

    private BattleBulletArgs bulletAttrData = null!;
    private bool isHit;
    private float timer;

    public void Create(BattleBulletArgs bulletAttrData, Vector2 targetPos)
    {
        this.bulletAttrData = bulletAttrData;
        isHit = false;
        timer = 0f;
        Object.Position = targetPos;
    }

    public override void BattleUpdate()
    {
        timer += GameTime.Delta;
        if (timer >= Life) BulletPool.Release(Object);
    }

    public void OnTriggerEnter(Collider other)
    {
        if (isHit || other.Object.GetComponent<IBattleActor>() is not { } actor) return;
        if (!BattleHitManage.HitValidation(bulletAttrData.hitTeamType, actor)) return;
        if (!actor.CanBeHitUniqueBullet(bulletAttrData.uniqueID)) return;
        // Set before the release and the hit, so a further contact is turned away at the top while
        // this one is still being dealt with.
        isHit = true;
        BulletPool.Release(Object);
        BattleHitManage.Instance.DoHit(bulletAttrData, actor, actor.aimCenter, Vector2.Zero, true, false, true, false);
    }
}
