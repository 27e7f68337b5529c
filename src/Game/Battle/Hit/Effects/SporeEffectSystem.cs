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
        SporeExcutionerArgs planting = Planting(sporeArg, bulletAttrData);
        foreach (IBattleActor actor in actors.List) (actor as IHitSporeable)?.AddSpore(planting);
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
