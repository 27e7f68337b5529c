/*
 * Loads assets through Assets and remembers handles by address, so that ReleaseAllAssets can give
 * them back in one go. The getters for sprites, sounds and scriptables wait for the load and then
 * store the handle; a load still under way isn't covered by a release. GetAssetAsync,
 * GetAssetsEditor and IEGetAsset store nothing, so what they load is out of reach of
 * ReleaseAllAssets.
 */
namespace Gridhold;

/// <summary>
/// The game's way to the asset store. Of sprites, templates and sounds it keeps the first handle of each address, so that
/// they can be released together. A missing asset gives none.
/// </summary>
public static class GameAssets
{
    private static readonly Dictionary<string, LoadHandle> spriteHandleDict = [];
    /// <summary>
    /// Holds whatever GetScriptablesAsync loads, of any type, not just templates.
    /// </summary>
    private static readonly Dictionary<string, LoadHandle> templateHandleDict = [];
    private static readonly Dictionary<string, LoadHandle> audioHandleDict = [];

    public static Task<Template?> GetPrefabAsync(string address) => GetScriptablesAsync<Template>(address);

    public static async Task<T?> GetScriptablesAsync<T>(string address) where T : class
    {
        LoadHandle<T> handle = Assets.Load<T>(address);
        T? asset = await handle.Task;
        // The handle is stored even if no asset came, and nothing is logged, so callers must check
        // for null themselves.
        templateHandleDict.TryAdd(address, handle);
        return asset;
    }

    public static async Task<Sprite?> GetSpriteAsync(string address)
    {
        LoadHandle<Sprite> handle = Assets.Load<Sprite>(address);
        Sprite? sprite = await handle.Task;
        // Only a successful load is stored; a failed one is logged and can be tried again under
        // the same address.
        if (sprite is null) Log.Error($"Failed to load sprite: {address}");
        else spriteHandleDict.TryAdd(address, handle);
        return sprite;
    }

    public static async Task<AudioClip?> GetAudioAsync(string address)
    {
        LoadHandle<AudioClip> handle = Assets.Load<AudioClip>(address);
        AudioClip? clip = await handle.Task;
        if (clip is null) Log.Error($"=== GameAssets: failed to load bgm: {address} ===");
        else audioHandleDict.TryAdd(address, handle);
        return clip;
    }

    /// <summary>Loads without keeping the handle.</summary>
    public static Task<T?> GetAssetAsync<T>(string address) where T : class => Assets.Load<T>(address).Task;

    /// <summary>Loads within the call.</summary>
    public static T? GetAssetsEditor<T>(string address) where T : class => Assets.Get<T>(address);

    /// <summary>Loads inside a routine.</summary>
    public static System.Collections.IEnumerator IEGetAsset<T>(string address, Action<T>? onAssetLoaded) where T : class
    {
        // As an iterator this starts loading only when the routine is first advanced. The callback
        // runs on success only; a failure just leaves a log entry.
        LoadHandle<T> handle = Assets.Load<T>(address);
        yield return handle.Task;
        if (handle.Result is { } asset) onAssetLoaded?.Invoke(asset);
        else Log.Error($"Failed to load asset: {address}");
    }

    /// <summary>
    /// Knows four types only: an address that holds an asset of some other type is reported as
    /// missing.
    /// </summary>
    public static bool CheckAssetExists(object key)
    {
        string address = key.ToString() ?? "";
        Log.Info($"check is container assets: {address}");
        bool exists = Assets.Exists<Template>(address) || Assets.Exists<Sprite>(address)
            || Assets.Exists<AudioClip>(address) || Assets.Exists<TextAsset>(address);
        Log.Info((exists ? "asset exist: " : "asset not exist: ") + address);
        return exists;
    }

    public static void ReleaseAllAssets()
    {
        Log.Info("=== start releasing assets ===");
        // Counted beforehand, because the calls below empty the dictionaries.
        int total = spriteHandleDict.Count + templateHandleDict.Count;
        ReleaseDictionaryAssets(spriteHandleDict);
        ReleaseDictionaryAssets(templateHandleDict);
        ReleaseDictionaryAssets(audioHandleDict);
        Log.Info($"=== done releasing assets, total : {total}===");
    }

    public static void ReleaseDictionaryAssets(Dictionary<string, LoadHandle>? handleDict)
    {
        if (handleDict is null) return;
        foreach (LoadHandle handle in handleDict.Values)
        {
            if (!handle.IsValid) continue;
            Log.Info($"release {handle.DebugName}");
            handle.Release();
        }
        Log.Info($"=== done releasing assets: {handleDict.Count}===");
        // Without this, TryAdd would refuse the new handle when an address is loaded again, and
        // the next release would meet the old ones.
        handleDict.Clear();
    }
}
