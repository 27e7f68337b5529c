/*
 * Fills dictionaries of templates and sounds up front, so that lookups during play need no
 * loading. Init takes effects and sounds, and InitBattle adds units, constructs, HUD and gear
 * templates, and bullets. Most names come from GameData, so its tables must be loaded first. The
 * loaders put in a new dictionary and fill it through LoadAssets. The Get methods throw for a name
 * that was not loaded and give null for one whose asset was not found.
 */
namespace Gridhold;

/// <summary>
/// Holds ready what a battle asks for many times a second: templates by name, and sounds. The lists of names come from the
/// tables.
/// </summary>
public sealed partial class GameAssetsManager : Singleton<GameAssetsManager>
{
    private const int BatchSize = 50;

    private static readonly string[] hudPrefabs = ["hud_text_damage", "hud_text_trigger_damage", "hud_health_component"];

    private static readonly string[] fixedBullets =
    [
        "immediate_hit", "projectile_test", "missile_test", "mine_test", "laser_test", "moving_launcher_test", "sector_test",
        "wave_impulse_test",
    ];

    private bool isBattleAssetsLoaded;
    private Dictionary<string, Template?> battlePrefabDict = [];
    private Dictionary<string, Template?> unitPrefabDict = [];
    private Dictionary<string, Template?> constructPrefabDict = [];
    private Dictionary<string, Template?> bulletPrefabDict = [];
    private Dictionary<string, Template?> vfxPrefabDict = [];
    private Dictionary<string, AudioClip?> sfxClipDict = [];

    public bool IsBattleAssetsLoaded => isBattleAssetsLoaded;

    public async Task Init()
    {
        await InitVFXAssets();
        await InitSFXAudioAssets();
        if (GameConfig.main.isBattleSandbox) await InitBattle();
    }

    /// <summary>Loads what battles need, once per run.</summary>
    public async Task InitBattle()
    {
        if (isBattleAssetsLoaded) return;
        await InitUnitAssets();
        await InitConstructAssets();
        await InitBattlePrefabAssets();
        await InitBulletAssets();
        // Set only after all four loads, so if one throws, the next call starts again from the
        // units.
        isBattleAssetsLoaded = true;
    }

    public Template? GetUnitPrefab(string name) => unitPrefabDict[name];

    public Template? GetConstructPrefab(string name) => constructPrefabDict[name];

    /// <summary>
    /// The key is the clip's asset name, which is a value of sfxDict and not a key of it.
    /// </summary>
    public AudioClip? GetAudioClip(string sfxName) => sfxClipDict[sfxName];

    public Template? GetVFXPrefab(string vfxName) => vfxPrefabDict[vfxName];

    public Template? GetBulletPrefab(string bulletName) => bulletPrefabDict[bulletName];

    /// <summary>The template, or none for a name that no table knows.</summary>
    public Template? FindBulletPrefab(string bulletName) => bulletPrefabDict.GetValueOrDefault(bulletName);

    public Template? GetBattlePrefab(string name) => battlePrefabDict[name];

    /// <summary>Runs <paramref name="loadFunc"/> over the items, so many at a time.</summary>
    private static async Task LoadAssets<T>(IEnumerable<T> items, Func<T, Task> loadFunc, int batchSize = BatchSize)
    {
        // The next batch starts only when the whole one before it is done: 120 items run as 50, 50
        // and 20.
        foreach (T[] batch in items.Chunk(batchSize)) await Task.WhenAll(batch.Select(loadFunc));
    }

    private Task InitVFXAssets()
    {
        vfxPrefabDict = [];
        return LoadAssets(GameData.allVFX.vfxDict.Keys, async name => vfxPrefabDict.Add(name, await GameAssets.GetAssetAsync<Template>(name)));
    }

    private Task InitSFXAudioAssets()
    {
        sfxClipDict = [];
        return LoadAssets(GameData.allAudio.sfxDict.Values, async name => sfxClipDict.Add(name, await GameAssets.GetAssetAsync<AudioClip>(name)));
    }

    private Task InitUnitAssets()
    {
        unitPrefabDict = [];
        return LoadAssets(GameData.AllUnit.Values, async unit =>
        {
            Template? body = await GameAssets.GetAssetAsync<Template>(unit._body);
            // A missing body is still entered, as null, so GetUnitPrefab gives null for it instead
            // of throwing.
            if (body is null) Log.Error($"未找到 {unit.unitName} 的身体素材.");
            // Units may share a body. TryAdd keeps the first, where Add would throw.
            unitPrefabDict.TryAdd(unit._body, body);
        });
    }

    private Task InitConstructAssets()
    {
        constructPrefabDict = [];
        // Distinct is needed because a body can recur among constructs, and Add throws on a name
        // it already has. Empty names are left out, so a construct may lack either body.
        IEnumerable<string> bodies = GameData.AllConstruct.Values
            .SelectMany(construct => (string[])[construct._body, construct._destroiedBody])
            .Where(body => !string.IsNullOrEmpty(body)).Distinct();
        return LoadAssets(bodies, async body => constructPrefabDict.Add(body, await GameAssets.GetAssetAsync<Template>(body)));
    }

    private Task InitBattlePrefabAssets()
    {
        battlePrefabDict = [];
        return LoadAssets(hudPrefabs.Concat(GearPrefabs()), async name => battlePrefabDict.Add(name, await GameAssets.GetAssetAsync<Template>(name)));
    }

    private Task InitBulletAssets()
    {
        bulletPrefabDict = [];
        // A fixed name must not also be a row of the bullet table, or Add throws.
        return LoadAssets(GameData.AllBullet.Keys.Concat(fixedBullets), async name => bulletPrefabDict.Add(name, await GameAssets.GetAssetAsync<Template>(name)));
    }

    /// <summary>A gear looks different at each of its four levels; a branch is the end of its road.</summary>
    private static IEnumerable<string> GearPrefabs()
    {
        // A gear x of kind Gear gives battle_gear_x_1 to battle_gear_x_4, a GearBranch only
        // battle_gear_x. AllGear needs an entry for all three kinds used here, as its indexer
        // throws for a missing one.
        IEnumerable<string> levels = Gears(GearType.Gear).SelectMany(Levels);
        return levels.Concat(Gears(GearType.GearBranch).Select(gear => $"battle_gear_{gear}")).Concat(Gears(GearType.BattleOnly).SelectMany(Levels));

        static IEnumerable<string> Gears(GearType type) => GameData.AllGear[type].Keys;
        static IEnumerable<string> Levels(string gear) => Enumerable.Range(1, 4).Select(level => $"battle_gear_{gear}_{level}");
    }
}
