using System.Diagnostics;

namespace Gridhold.Engine;

/// <summary>
/// Everything authored, by kind and address (the file's name without extension). Loads complete in the order of their
/// requests: at once as long as the update's budget lasts, otherwise in one of the next updates. What is loaded already
/// always completes at once.
/// </summary>
public static class Assets
{
    private static readonly Queue<LoadHandle> queue = new();
    private static double spent;

    // The engine's own kinds. Each comes with how to load an address, whether it exists, and all there are.
    static Assets()
    {
        Register(TextAsset.Load, static address => TextAsset.Find(address) is not null, TextAsset.Addresses);
        Register(Template.Find, static address => TemplateFamily.Find(address) is not null, TemplateFamily.Addresses);
        Register(Sounds.Find, Sounds.Exists, static () => Sounds.Addresses);
        Register(Sprites.Find, Sprites.Exists, static () => Sprites.Addresses);
    }

    internal static event Action? Unloading;

    /// <summary>
    /// Seconds of one update that may go into loading. A window sets it so that it keeps drawing while much is loaded;
    /// without one, loads never take more than the call.
    /// </summary>
    public static double Budget { get; set; } = double.PositiveInfinity;

    public static LoadHandle<T> Load<T>(string address) where T : class
    {
        var handle = new LoadHandle<T>(address);
        if (AssetCache<T>.Has(address)) handle.Load();
        else if (queue.Count == 0 && spent < Budget) Run(handle);
        else queue.Enqueue(handle);
        return handle;
    }

    /// <summary>The asset itself, loaded within the call, or none.</summary>
    public static T? Get<T>(string address) where T : class => LoadNow<T>(address).Result;

    /// <summary>The same with the handle, for what is to be given back. One thread at a time may load a kind.</summary>
    public static LoadHandle<T> LoadNow<T>(string address) where T : class
    {
        // Not through the queue: what loads its own parts must not run somebody else's business in between.
        var handle = new LoadHandle<T>(address);
        handle.Load();
        return handle;
    }

    public static bool Exists<T>(string address) where T : class => AssetCache<T>.Exists(address);

    /// <summary>Every address of a kind, for the content check and developer pages.</summary>
    public static IEnumerable<string> Addresses<T>() where T : class => AssetCache<T>.Addresses();

    /// <summary>
    /// Teaches the store a kind of asset. Kinds that nobody registered are data assets: JSON in content/data.
    /// </summary>
    public static void Register<T>(Func<string, T?> load, Func<string, bool> exists, Func<IEnumerable<string>> addresses)
        where T : class
    {
        AssetCache<T>.Loader = load;
        AssetCache<T>.Exists = exists;
        AssetCache<T>.Addresses = addresses;
    }

    /// <summary>Forgets what no handle holds any more.</summary>
    public static void UnloadUnused() => Unloading?.Invoke();

    /// <summary>Finishes what the budget of earlier updates left waiting.</summary>
    internal static void Update()
    {
        spent = 0;
        while (spent < Budget && queue.TryDequeue(out LoadHandle? handle))
        {
            if (!handle.IsDone) Run(handle);
        }
    }

    internal static void Reset()
    {
        queue.Clear();
        spent = 0;
    }

    private static void Run(LoadHandle handle)
    {
        long start = Stopwatch.GetTimestamp();
        handle.Load();
        spent += Stopwatch.GetElapsedTime(start).TotalSeconds;
    }
}
