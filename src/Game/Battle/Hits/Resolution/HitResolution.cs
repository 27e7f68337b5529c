namespace Gridhold;

/// <summary>What one hit works with: the names of its effects, by kind, and its own copy of the bullet's values.</summary>
internal sealed class HitResolution
{
    public readonly List<string> listHitTriggerArgs = [];
    public readonly List<string> listHitZoneArgs = [];
    public readonly List<string> listHitRelaunchArgs = [];
    public readonly List<string> listHitStatusArgs = [];
    public readonly List<string> listHitAuraArgs = [];
    public readonly List<string> listBattleEffectKeys = [];
    public readonly List<string> listBattleEffectByPosKeys = [];
    public readonly List<string> listSporeArgs = [];
    public readonly List<string> listHitSurroundAgrs = [];

    private readonly BattleBulletArgs values = new();

    /// <summary>Handed to whoever is hit, who reads it at once.</summary>
    public AttackData Attack { get; } = new();

    /// <summary>Gathers the names of a bullet's hit rows and gives its values with all modifiers applied.</summary>
    public BattleBulletArgs Begin(BattleBulletArgs bullet)
    {
        Gather(bullet.listHitArgs);
        BattleBulletArgs record = values;
        // Launches that start from this hit go on using its values.
        if (listHitRelaunchArgs.Count > 0) record = bullet.Clone();
        else record.CopyFrom(bullet);
        Modify(record, bullet.listModiferArgs);
        return record;
    }

    public void Gather(List<HitArgs>? rows)
    {
        Clear();
        if (rows is null) return;
        foreach (HitArgs row in rows)
        {
            listHitTriggerArgs.AddRange(row.listHitTriggerName);
            listHitZoneArgs.AddRange(row.listHitZoneName);
            listHitRelaunchArgs.AddRange(row.listHitRelaunchName);
            listHitStatusArgs.AddRange(row.listHitStatusName);
            listHitAuraArgs.AddRange(row.listHitAuraName);
            foreach (string key in row.listBattleEffectKeys)
            {
                bool isByPosition = GameData.allBattleEffect.TryGetValue(key, out BattleEffectArgs? effect)
                    && HitBattleEffectSystem.IsBattleEffectByPosition(effect._battleEffectType);
                (isByPosition ? listBattleEffectByPosKeys : listBattleEffectKeys).Add(key);
            }
            listSporeArgs.AddRange(row.listSporeName);
            listHitSurroundAgrs.AddRange(row.listHitSurroundName);
        }
    }

    /// <summary>Each modifier builds on the unmodified value, so their order doesn't matter. None is left to apply twice.</summary>
    public static void Modify(BattleBulletArgs record, List<ModiferArgs>? modifers)
    {
        record.listModiferArgs?.Clear();
        if (modifers is null) return;
        foreach (ModiferArgs modifer in modifers)
        {
            record.SetAttrValueAdditive(modifer.attributeType, BattleHitManage.CalculateAttrValueAdditive(
                record.GetAttrTemplateValue(modifer.attributeType), modifer.valueType, modifer.value));
        }
    }

    private void Clear()
    {
        listHitTriggerArgs.Clear();
        listHitZoneArgs.Clear();
        listHitRelaunchArgs.Clear();
        listHitStatusArgs.Clear();
        listHitAuraArgs.Clear();
        listBattleEffectKeys.Clear();
        listBattleEffectByPosKeys.Clear();
        listSporeArgs.Clear();
        listHitSurroundAgrs.Clear();
    }
}
