/*
 * Holds the names of the effect rows that a hit sets off, one list for each kind of effect.
 * Derived rows keep the raw cells in fields of their own and hand them to ReadEffects in Init,
 * which splits them into these lists. HitArgs can also be built from another HitEffects, and then
 * both refer to the same list objects.
 */
namespace Gridhold;

/// <summary>What a hit does besides its damage, by the names of rows. Hits, skills, abilities and spores bring such effects.</summary>
public abstract class HitEffects
{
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

    [Ref(typeof(HitSurroundArgs))]
    public List<string> listHitSurroundName { get; set; } = [];

    [Ref(typeof(SporeArgs))]
    public List<string> listSporeName { get; set; } = [];

    [Ref(typeof(BattleEffectArgs))]
    public List<string> listBattleEffectKeys { get; set; } = [];

    /// <summary>Reads the cells of a row.</summary>
    protected void ReadEffects(
        string trigger, string zone, string status, string relaunch, string aura, string battleEffect, string surround = "", string spore = "")
    {
        // Each list is replaced, not refilled, so a HitArgs that was built from this row earlier
        // keeps the lists it took then.
        listHitTriggerName = ListAssetsParser.ParseListedString(trigger);
        listHitZoneName = ListAssetsParser.ParseListedString(zone);
        listHitStatusName = ListAssetsParser.ParseListedString(status);
        listHitRelaunchName = ListAssetsParser.ParseListedString(relaunch);
        listHitAuraName = ListAssetsParser.ParseListedString(aura);
        listBattleEffectKeys = ListAssetsParser.ParseListedString(battleEffect);
        // Surround and spore come last because they are optional. All parameters are strings, so
        // swapped arguments would still compile.
        listHitSurroundName = ListAssetsParser.ParseListedString(surround);
        listSporeName = ListAssetsParser.ParseListedString(spore);
    }
}
