namespace Gridhold;

/// <summary>A hero's bullet hits like a gear's, with all that hits may bring.</summary>
public sealed class UnitBullet_Hero : UnitBulletBase
{
    private BattleBulletArgs battleBulletArgs = null!;

    public void InitBattleBulletArgs(BattleBulletArgs bulletAttrData) => battleBulletArgs = bulletAttrData;

    public override void OnTriggerEnter(Collider other)
    {
        if (isHit || other.Object.Layer != targetingLayer || other.GetComponent<UnitBase>() is not { } unit) return;
        BattleHitManage.Instance.DoHit(battleBulletArgs, unit, unit.aimCenter, direction, true, false, true, false);
        OnHit(unit, other.ClosestPoint(Object.Position), 0f);
    }
}
