namespace Gridhold;

/// <summary>Puts statuses on units.</summary>
public sealed class HitStatusEffectSystem : Singleton<HitStatusEffectSystem>
{
    /// <summary>A status for one reaches either side; one for several reaches enemies only, whoever fires.</summary>
    public void OnStatus(HitStatusArgs hitStatusArgs, IBattleActor targetActor, ActorLayerMask affectLayerMask)
    {
        if (hitStatusArgs.targetType == TargetType.Single)
        {
            if (targetActor is UnitBase unit) Give(hitStatusArgs, unit);
            else Log.Warning($"单体状态效果，只能作用于单位，无法作用于{targetActor.battleActorType} 类型");
            return;
        }
        bool isArea = hitStatusArgs.targetType == TargetType.Area;
        using var units = new Borrowed<UnitBase>();
        BattleActorScanSystem.Instance.GetEffectedActor(units.List, targetActor.position,
            isArea ? hitStatusArgs.range : BattleHitManage.WholeField, TargetingType.Nearest, BattleActorTeamType.OpponentSide,
            isArea ? -1 : hitStatusArgs.targetNum, 0, affectLayerMask);
        foreach (UnitBase unit in units.List)
        {
            if (Alive(unit)) Give(hitStatusArgs, unit);
        }
    }

    /// <summary>Most hits find their status on the unit already.</summary>
    private static void Give(HitStatusArgs row, UnitBase unit)
    {
        if (unit.isDead || (!row.stackable && unit.RefreshStatus(row.hitStatusName, row.duration))) return;
        unit.AddStatus(new UnitStatusData(row));
    }
}
