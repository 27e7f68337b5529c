namespace Gridhold;

/// <summary>A row of "hit_data": the effects that one hit applies. Skills, abilities and spores make such rows too.</summary>
public sealed class HitArgs : HitEffects
{
    public string hitName = "";
    public string hitTriggerName = "";
    public string hitZoneName = "";
    public string hitStatusName = "";
    public string hitRelaunchName = "";
    public string hitAuraName = "";
    public string hitSurroundName = "";
    public string _battleEffectKeys = "";
    public string sporeName = "";

    public HitArgs()
    {
    }

    /// <summary>A hit with the effects of something else.</summary>
    public HitArgs(HitEffects effects)
    {
        listHitTriggerName = effects.listHitTriggerName;
        listHitZoneName = effects.listHitZoneName;
        listHitStatusName = effects.listHitStatusName;
        listHitRelaunchName = effects.listHitRelaunchName;
        listHitAuraName = effects.listHitAuraName;
        listHitSurroundName = effects.listHitSurroundName;
        listSporeName = effects.listSporeName;
        listBattleEffectKeys = effects.listBattleEffectKeys;
    }

    public void Init() =>
        ReadEffects(hitTriggerName, hitZoneName, hitStatusName, hitRelaunchName, hitAuraName, _battleEffectKeys, hitSurroundName, sporeName);
}
