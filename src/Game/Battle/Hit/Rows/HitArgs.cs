namespace Gridhold;

/// <summary>A row of "hit_data": the effects that one hit applies, by name. Skills, abilities and spores build such rows too.</summary>
public sealed class HitArgs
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

    public List<string> listHitTriggerName { get; set; } = [];

    public List<string> listHitZoneName { get; set; } = [];

    public List<string> listHitStatusName { get; set; } = [];

    public List<string> listHitRelaunchName { get; set; } = [];

    public List<string> listHitAuraName { get; set; } = [];

    public List<string> listSporeName { get; set; } = [];

    public List<string> listBattleEffectKeys { get; set; } = [];

    public List<string> listHitSurroundName { get; set; } = [];

    public void Init()
    {
        listHitTriggerName = ListAssetsParser.ParseListedString(hitTriggerName);
        listHitZoneName = ListAssetsParser.ParseListedString(hitZoneName);
        listHitStatusName = ListAssetsParser.ParseListedString(hitStatusName);
        listHitRelaunchName = ListAssetsParser.ParseListedString(hitRelaunchName);
        listHitAuraName = ListAssetsParser.ParseListedString(hitAuraName);
        listSporeName = ListAssetsParser.ParseListedString(sporeName);
        listBattleEffectKeys = ListAssetsParser.ParseListedString(_battleEffectKeys);
        listHitSurroundName = ListAssetsParser.ParseListedString(hitSurroundName);
    }
}
