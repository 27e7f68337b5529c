/*
 * Names the effects of one hit in two forms: text columns, and the lists that Init parses from
 * them, one list for each effect column. A row filled from text needs Init before its lists are
 * used, whereas a row built in code can fill the lists directly through their public setters. The
 * entries are names of rows of other types, so they still have to be looked up.
 */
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

    [Ref(typeof(HitTriggerArgs))]
    public List<string> listHitTriggerName { get; set; } = [];

    [Ref(typeof(HitZoneArgs))]
    public List<string> listHitZoneName { get; set; } = [];

    [Ref(typeof(HitStatusArgs))]
    public List<string> listHitStatusName { get; set; } = [];

    [Ref(typeof(HitRelaunchArgs))]
    public List<string> listHitRelaunchName { get; set; } = [];

    [Ref(typeof(HitAuraArgs))]
    public List<string> listHitAuraName { get; set; } = [];

    [Ref(typeof(SporeArgs))]
    public List<string> listSporeName { get; set; } = [];

    [Ref(typeof(BattleEffectArgs))]
    public List<string> listBattleEffectKeys { get; set; } = [];

    [Ref(typeof(HitSurroundArgs))]
    public List<string> listHitSurroundName { get; set; } = [];

    /// <summary>
    /// Replaces all eight lists with what the text columns hold, so running it on a row whose lists
    /// were set in code would lose them.
    /// </summary>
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
