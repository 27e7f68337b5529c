/*
 * Keeps the rows of the game's tables in static dictionaries for lookup by name. The loaders
 * behind LoadTables build a dictionary and then put it into its field, so a reload swaps the
 * dictionary and does not change the old one. The properties hand out the same object without a
 * copy, so a change made through one is seen everywhere. Before the first load they give null, so
 * readers must wait for GameData.Init.
 */
namespace Gridhold;

/// <summary>The tables, each by the name of its rows.</summary>
public static partial class GameData
{
    /// <summary>
    /// Loaded ahead of the unit, gear and hit tables, so their rows can look up bullets while they
    /// are prepared.
    /// </summary>
    public static Dictionary<string, BulletArgs> allBullet = null!;
    public static Dictionary<string, UnitAudioArgs> allUnitAudio = null!;
    public static Dictionary<string, UnitVFXArgs> allUnitVFX = null!;
    public static Dictionary<string, AbilityArg> allUnitAbility = null!;
    /// <summary>
    /// A unit whose Init threw is not in here, so a unit name found in other data may have no row.
    /// </summary>
    public static Dictionary<string, UnitArgs> allUnit = null!;
    public static Dictionary<string, UnitRaceArgs> allUnitRace = null!;
    public static Dictionary<string, ConstructArgs> allConstruct = null!;
    public static Dictionary<string, TowerArgs> allTower = null!;
    /// <summary>
    /// Two steps lead to a gear: its kind, then its name. Abandoned gears are left out, and a kind
    /// without gears has no inner dictionary.
    /// </summary>
    public static Dictionary<GearType, Dictionary<string, GearArgs>> allGear = null!;
    public static Dictionary<string, ActiveSkillArgs> allActiveSkill = null!;
    public static Dictionary<string, TavernArgs> allTavern = null!;
    public static Dictionary<string, BattleBaseArgs> allBattleBase = null!;
    /// <summary>
    /// From here to the summon modifiers, the tables load in the last stage, after units,
    /// constructs, towers and gears.
    /// </summary>
    public static Dictionary<string, SporeArgs> allSpore = null!;
    public static Dictionary<string, LaunchArgs> allLaunch = null!;
    public static Dictionary<string, HitArgs> allHit = null!;
    public static Dictionary<string, SkillArgs> allSkill = null!;
    public static Dictionary<string, BagSkillArgs> allBagSkill = null!;
    public static Dictionary<string, ModiferArgs> allModifer = null!;
    public static Dictionary<string, HitTriggerArgs> allHitTrigger = null!;
    public static Dictionary<string, HitZoneArgs> allHitZone = null!;
    public static Dictionary<string, HitStatusArgs> allHitStatus = null!;
    public static Dictionary<string, HitRelaunchArgs> allHitRelaunch = null!;
    public static Dictionary<string, HitAuraArgs> allHitAura = null!;
    public static Dictionary<string, HitSurroundArgs> allHitSurround = null!;
    public static Dictionary<string, BattleEffectArgs> allBattleEffect = null!;
    public static Dictionary<string, LaunchModiferArgs> allLaunchModifer = null!;
    public static Dictionary<string, SummonModifierArgs> allSummonModifier = null!;
    public static Dictionary<string, EquipSkillArgs> allEquipSkill = null!;
    /// <summary>
    /// Loaded in the same stage as units and gears, although its field stands last.
    /// </summary>
    public static Dictionary<string, ArchivesArgs> allArchives = null!;

    /// <summary>
    /// Read from the field at each call, so it gives the new table after a reload, while a
    /// dictionary that a caller has kept stays the old one. GameAssetsManager loads a template for
    /// each key.
    /// </summary>
    public static Dictionary<string, BulletArgs> AllBullet => allBullet;

    public static Dictionary<string, UnitAudioArgs> AllUnitAudio => allUnitAudio;

    public static Dictionary<string, UnitVFXArgs> AllUnitVFX => allUnitVFX;

    public static Dictionary<string, AbilityArg> AllUnitAbility => allUnitAbility;

    /// <summary>
    /// GameAssetsManager goes through these rows to load the unit bodies, so InitBattle must come
    /// after the tables.
    /// </summary>
    public static Dictionary<string, UnitArgs> AllUnit => allUnit;

    public static Dictionary<string, UnitRaceArgs> AllUnitRace => allUnitRace;

    public static Dictionary<string, ConstructArgs> AllConstruct => allConstruct;

    public static Dictionary<string, TowerArgs> AllTower => allTower;

    /// <summary>
    /// The indexer throws for a kind that has no gears; TryGetValue is the way to ask where that
    /// can happen.
    /// </summary>
    public static Dictionary<GearType, Dictionary<string, GearArgs>> AllGear => allGear;

    public static Dictionary<string, ActiveSkillArgs> AllActiveSkill => allActiveSkill;

    public static Dictionary<string, TavernArgs> AllTavern => allTavern;

    public static Dictionary<string, BattleBaseArgs> AllBattleBase => allBattleBase;

    public static Dictionary<string, SporeArgs> AllSpore => allSpore;

    public static Dictionary<string, LaunchArgs> AllLaunch => allLaunch;

    public static Dictionary<string, HitArgs> AllHit => allHit;

    public static Dictionary<string, SkillArgs> AllSkill => allSkill;

    public static Dictionary<string, BagSkillArgs> AllBagSkill => allBagSkill;

    public static Dictionary<string, ModiferArgs> AllModifer => allModifer;

    public static Dictionary<string, HitTriggerArgs> AllHitTrigger => allHitTrigger;

    public static Dictionary<string, HitZoneArgs> AllHitZone => allHitZone;

    public static Dictionary<string, HitStatusArgs> AllHitStatus => allHitStatus;

    public static Dictionary<string, HitRelaunchArgs> AllHitRelaunch => allHitRelaunch;

    public static Dictionary<string, HitAuraArgs> AllHitAura => allHitAura;

    public static Dictionary<string, HitSurroundArgs> AllHitSurround => allHitSurround;

    public static Dictionary<string, BattleEffectArgs> AllBattleEffect => allBattleEffect;

    public static Dictionary<string, LaunchModiferArgs> AllLaunchModifer => allLaunchModifer;

    public static Dictionary<string, SummonModifierArgs> AllSummonModifier => allSummonModifier;

    public static Dictionary<string, EquipSkillArgs> AllEquipSkill => allEquipSkill;

    public static Dictionary<string, ArchivesArgs> AllArchives => allArchives;
}
