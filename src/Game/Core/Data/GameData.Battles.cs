/*
 * Loads the tables and collections for battles in stages, each awaited before the next.
 * InitForBattles first clears the old state and sets up new collection objects, then fills those
 * whose asset exists. The bullet table follows alone, and after it two groups of tables, whose
 * loads are started together within a group.
 */
namespace Gridhold;

/// <summary>The part of the game's data that battles read, for those who need nothing else.</summary>
public static partial class GameData
{
    public static async Task InitForBattles()
    {
        Reset();
        // CSVLoader.Load adds the rows of each table to RowSets, so those of an earlier load must
        // go first.
        RowSets.Clear();
        (allLevel, allItem, allTag, allChapter, allTheme, allLaunchSpore) = (new(), new(), new(), new(), new(), new());
        (allAudio, allVFX) = (new(), new());
        await Task.WhenAll(
            If("all_level", allLevel.Init), If("all_item", allItem.Init), If("all_tag", allTag.Init), If("all_chapter", allChapter.Init),
            If("all_theme", allTheme.Init), If("all_launch_spore", allLaunchSpore.Init), If("all_audio", allAudio.Init), If("all_vfx", allVFX.Init));
        await LoadBulletCSV();
        await Task.WhenAll(
            LoadUnitAudioCSV(), LoadUnitVFXCSV(), LoadUnitAbilityCSV(), LoadUnitCSV(), LoadUnitRaceCSV(), LoadConstructCSV(),
            LoadGearCSV(), LoadActiveSkillCSV(), LoadBattleBaseCSV());
        await Task.WhenAll(
            LoadSporeCSV(), LoadLaunchCSV(), LoadHitCSV(), LoadSkillCSV(), LoadBagSkillCSV(), LoadModiferCSV(),
            LoadHitTriggerCSV(), LoadHitZoneCSV(), LoadHitStatusCSV(), LoadHitRelaunchCSV(), LoadHitAuraCSV(),
            LoadHitSurroundCSV(), LoadBattleEffectCSV(), LoadLaunchModiferCSV(), LoadSummonModifierCSV());
    }

    /// <summary>
    /// Without the asset, the collection stays the new object set above, not null.
    /// </summary>
    private static Task If(string address, Func<Task> load) => DataAssets.Exists(address) ? load() : Task.CompletedTask;
}
