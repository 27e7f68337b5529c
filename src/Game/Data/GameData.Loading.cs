/*
 * Loads the static data and then the player's record. LoadAhead may start LoadTables on a worker
 * thread before the game begins; Init takes over that task, or starts its own, and goes on to
 * InitUserdata once it is done. LoadTables works in stages, and within a stage the loads are
 * awaited together, so a row's Init may count on tables of earlier stages but not on those of its
 * own. Single tables pass through LoadTable, which reads the rows and prepares them one by one.
 */
namespace Gridhold;

/// <summary>How everything is loaded. Later groups read what earlier ones filled.</summary>
public static partial class GameData
{
    /// <summary>
    /// The load that LoadAhead began, or null if there is none to take over. Init uses it once.
    /// </summary>
    private static Task? loading;

    /// <summary>Begins to load the tables on another thread, for the game that is about to start. They need nothing but their files.</summary>
    public static Task LoadAhead() => loading = Task.Run(LoadTables);

    public static async Task Init()
    {
        Reset();
        Task tables = loading ?? LoadTables();
        // If it has failed, the next start is another try.
        loading = null;
        // A failed load throws here, so the player's record is not read without tables.
        await tables;
        InitUserdata();
    }

    public static async Task LoadTables()
    {
        // DataCollection.Index adds to RowSets whenever a collection is indexed, so what an
        // earlier load left there is cleared first.
        RowSets.Clear();
        // The objects of this stage all exist before the first Init starts, so an Init that
        // reaches for a neighbour finds an object, though perhaps one that is not filled yet.
        allLevel = new();
        allDungeon = new();
        allItem = new();
        allFeature = new();
        allTag = new();
        allTalentSkill = new();
        allRelic = new();
        allLoot = new();
        allPawn = new();
        allAvatar = new();
        allAvatarFrame = new();
        allAchievement = new();
        allMarket = new();
        allTask = new();
        allTaskBase = new();
        allStoryboard = new();
        allCheckIn = new();
        allPlot = new();
        allPlotSequence = new();
        allTutorial = new();
        allAd = new();
        allIap = new();
        allShop = new();
        allPromo = new();
        allFund = new();
        allChapter = new();
        allChest = new();
        allTheme = new();
        allLaunchSpore = new();
        allActivity = new();
        allRavePartyMapData = new();
        await Task.WhenAll(
            allLevel.Init(), allDungeon.Init(), allItem.Init(), allFeature.Init(), allTag.Init(),
            allTalentSkill.Init(), allRelic.Init(), allLoot.Init(), allPawn.Init(), allAvatar.Init(),
            allAvatarFrame.Init(), allAchievement.Init(), allMarket.Init(), allTask.Init(), allTaskBase.Init(),
            allStoryboard.Init(), allCheckIn.Init(), allPlot.Init(), allPlotSequence.Init(), allTutorial.Init(),
            allAd.Init(), allIap.Init(), allShop.Init(), allPromo.Init(), allFund.Init(), allChapter.Init(),
            allChest.Init(), allTheme.Init(), allLaunchSpore.Init(), allActivity.Init(), allRavePartyMapData.Init());

        // Runs once the first stage is full. A missing asset throws InvalidDataException and ends
        // the whole load.
        nicknames = await DataCollection.LoadAsset<NicknamePools>("nicknames");
        allAudio = new();
        allVFX = new();
        allPin = new();
        // Bullets get a stage of their own: the tables below start only when allBullet is set.
        await LoadBulletCSV();
        // The units, gears and other tables here, with sounds, effects and pins, are all in place
        // before the next stage starts.
        await Task.WhenAll(
            LoadUnitAudioCSV(), LoadUnitVFXCSV(), LoadUnitAbilityCSV(), LoadUnitCSV(), LoadUnitRaceCSV(),
            LoadConstructCSV(), LoadTowerCSV(), LoadGearCSV(), LoadActiveSkillCSV(), LoadTavernCSV(),
            LoadBattleBaseCSV(), LoadArchivesCSV(), allAudio.Init(), allVFX.Init(), allPin.Init());
        // When a hit row is prepared in this stage, allUnit and allGear are set, but allSkill may
        // still be null or come from an earlier load.
        await Task.WhenAll(
            LoadSporeCSV(), LoadLaunchCSV(), LoadHitCSV(), LoadSkillCSV(), LoadBagSkillCSV(), LoadModiferCSV(),
            LoadHitTriggerCSV(), LoadHitZoneCSV(), LoadHitStatusCSV(), LoadHitRelaunchCSV(), LoadHitAuraCSV(),
            LoadHitSurroundCSV(), LoadBattleEffectCSV(), LoadLaunchModiferCSV(), LoadSummonModifierCSV());
    }

    /// <summary>
    /// The field is assigned only when the whole table is ready, so it is never seen half filled;
    /// until then it keeps its old value. The lambda names the member that serves as key.
    /// </summary>
    private static async Task LoadBulletCSV() => allBullet = await LoadTable<BulletArgs>("bullet_data", row => row.bulletName);

    /// <summary>
    /// With a third argument, the rows are prepared before the field is set, and a row whose Init
    /// throws is missing from the table.
    /// </summary>
    private static async Task LoadUnitAudioCSV() => allUnitAudio = await LoadTable<UnitAudioArgs>("unit_audio_data", row => row.unitAudioKey, row => row.Init());

    private static async Task LoadUnitVFXCSV() => allUnitVFX = await LoadTable<UnitVFXArgs>("unit_vfx_data", row => row.unitVFXKey);

    private static async Task LoadUnitAbilityCSV() => allUnitAbility = await LoadTable<AbilityArg>("unit_ability_data", row => row.abilityKey, row => row.Init());

    private static async Task LoadUnitCSV() => allUnit = await LoadTable<UnitArgs>("unit_data", row => row.unitName, row => row.Init());

    private static async Task LoadUnitRaceCSV() => allUnitRace = await LoadTable<UnitRaceArgs>("unit_race_data", row => row.raceName, row => row.Init());

    private static async Task LoadConstructCSV() => allConstruct = await LoadTable<ConstructArgs>("construct_data", row => row.constructKey, row => row.Init());

    private static async Task LoadTowerCSV() => allTower = await LoadTable<TowerArgs>("tower_data", row => row.towerName);

    private static async Task LoadActiveSkillCSV() => allActiveSkill = await LoadTable<ActiveSkillArgs>("active_skill_data", row => row.activeSkillName);

    private static async Task LoadTavernCSV() => allTavern = await LoadTable<TavernArgs>("tavern_data", row => row.tavernName, row => row.Init());

    private static async Task LoadBattleBaseCSV() => allBattleBase = await LoadTable<BattleBaseArgs>("battle_base_data", row => row.baseName, row => row.Init());

    private static async Task LoadArchivesCSV() => allArchives = await LoadTable<ArchivesArgs>("archives_data", row => row.archivesName);

    private static async Task LoadSporeCSV() => allSpore = await LoadTable<SporeArgs>("spore_data", row => row.sporeName, row => row.Init());

    private static async Task LoadLaunchCSV() => allLaunch = await LoadTable<LaunchArgs>("launch_data", row => row.launchName);

    private static async Task LoadHitCSV() => allHit = await LoadTable<HitArgs>("hit_data", row => row.hitName, row => row.Init());

    private static async Task LoadSkillCSV() => allSkill = await LoadTable<SkillArgs>("skill_data", row => row.skillName, row => row.Init());

    private static async Task LoadBagSkillCSV() => allBagSkill = await LoadTable<BagSkillArgs>("bag_skill_data", row => row.skillName);

    private static async Task LoadModiferCSV() => allModifer = await LoadTable<ModiferArgs>("modifer_data", row => row.modiferName);

    private static async Task LoadHitTriggerCSV() => allHitTrigger = await LoadTable<HitTriggerArgs>("hit_trigger_data", row => row.hitTriggerName);

    private static async Task LoadHitZoneCSV() => allHitZone = await LoadTable<HitZoneArgs>("hit_zone_data", row => row.hitZoneName);

    private static async Task LoadHitStatusCSV() => allHitStatus = await LoadTable<HitStatusArgs>("hit_status_data", row => row.hitStatusName);

    private static async Task LoadHitRelaunchCSV() => allHitRelaunch = await LoadTable<HitRelaunchArgs>("hit_relaunch_data", row => row.hitRelaunchName);

    private static async Task LoadHitAuraCSV() => allHitAura = await LoadTable<HitAuraArgs>("hit_aura_data", row => row.hitAuraName);

    private static async Task LoadHitSurroundCSV() => allHitSurround = await LoadTable<HitSurroundArgs>("hit_surround_data", row => row.hitSurroundName);

    private static async Task LoadBattleEffectCSV() => allBattleEffect = await LoadTable<BattleEffectArgs>("battleeffect_data", row => row.effectKey, row => row.Init());

    private static async Task LoadLaunchModiferCSV() => allLaunchModifer = await LoadTable<LaunchModiferArgs>("launch_modifer_data", row => row.launchModiferName);

    private static async Task LoadSummonModifierCSV() => allSummonModifier = await LoadTable<SummonModifierArgs>("summon_modifier_data", row => row.summonModifierName, row => row.Init());

    /// <summary>Gears by their kind. What was abandoned is not in the game.</summary>
    private static async Task LoadGearCSV()
    {
        // Abandoned rows skip Init, so a fault in one is not reported.
        Dictionary<string, GearArgs> gears = await LoadTable<GearArgs>("gear_data", row => row.gearName, static gear =>
        {
            if (!gear.isAbandoned) gear.Init();
        });
        // Two gears of one kind and one of another give two inner dictionaries, with 2 entries and
        // 1. A kind whose gears are all abandoned or unusable gets no entry, so AllGear[type]
        // throws for it.
        allGear = gears.Values.Where(gear => !gear.isAbandoned).GroupBy(gear => gear.type)
            .ToDictionary(kind => kind.Key, kind => kind.ToDictionary(gear => gear.gearName));
    }

    /// <summary>A row that can't be prepared is reported and left out.</summary>
    private static async Task<Dictionary<string, T>> LoadTable<T>(string asset, Func<T, string> key, Action<T>? init = null) where T : class, new()
    {
        Dictionary<string, T> rows = await CSVLoader.Load(asset, key);
        // Without a preparation step the rows go out as they were read.
        if (init is null) return rows;
        foreach ((string name, T row) in rows)
        {
            // Caught row by row, so one bad row does not cost the whole table.
            try
            {
                init(row);
            }
            catch (Exception exception)
            {
                Log.Error($"{asset}: {name} can't be used: {exception.Message}");
                // Removing the current entry inside the loop is allowed: in modern .NET,
                // Dictionary.Remove does not invalidate a running enumerator. Adding an entry
                // would.
                rows.Remove(name);
            }
        }
        return rows;
    }
}
