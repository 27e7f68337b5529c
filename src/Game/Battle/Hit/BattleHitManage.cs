namespace Gridhold;

/// <summary>Resolves every hit.</summary>
public sealed class BattleHitManage : Singleton<BattleHitManage>
{
    public void DoHit(
        BattleBulletArgs battleBulletArgs,
        IBattleActor target,
        Vector2 hitPos,
        Vector2 hitDir,
        bool needInit,
        bool isHitByPos,
        bool applyDamage,
        bool ignoreDeath)
    {
    }
}
