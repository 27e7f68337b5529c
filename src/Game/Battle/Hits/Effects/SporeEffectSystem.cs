namespace Gridhold;

/// <summary>Plants spores.</summary>
public sealed class SporeEffectSystem : Singleton<SporeEffectSystem>
{
    /// <summary>Plants a spore around the one who was hit and adds everyone it reached to the list.</summary>
    public void OnSpore(SporeArgs sporeArg, IBattleActor targetActor, BattleBulletArgs bulletAttrData, List<IBattleActor> reached)
    {
        using var actors = new Borrowed<IBattleActor>();
        BattleHitManage.GetActorByHit(actors.List, sporeArg.targetType, targetActor,
            IBattleActor.PlayerSideToTeamType(targetActor.IsPlayerSide), sporeArg.range, sporeArg.targetNum, bulletAttrData.attackLayer);
        if (actors.List.Count == 0) return;
        SporeExcutionerArgs? planting = null;
        foreach (IBattleActor actor in actors.List)
        {
            // Most hits find their spore on the carrier already.
            if (actor is not IHitSporeable carrier || (!sporeArg.isInstant && carrier.RefreshSpore(sporeArg.sporeName))) continue;
            carrier.AddSpore(planting ??= Planting(sporeArg, bulletAttrData));
        }
        reached.AddRange(actors.List);
    }

    public void OnSporeByCastle(SporeArgs sporeArgs, BattleBulletArgs bulletAttrData)
    {
        if (BaseControl.Exists) BaseControl.Instance.BaseObject?.AddSpore(Planting(sporeArgs, bulletAttrData));
    }

    /// <summary>The spore keeps the bullet's values, but neither its effects nor its modifiers.</summary>
    private static SporeExcutionerArgs Planting(SporeArgs row, BattleBulletArgs bullet)
    {
        BattleBulletArgs record = bullet.Clone();
        record.listHitArgs = [];
        record.listModiferArgs = [];
        return new SporeExcutionerArgs { sporeArgs = row, bulletAttrData = record, vfxName = row.vfxName };
    }
}
