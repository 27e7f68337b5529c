namespace Gridhold.Engine;

/// <summary>What runs the engine: it steps the game, draws it and brings it what happens on the device.</summary>
public abstract class Host(ulong seed) : IDisposable
{
    public MainLoop Loop { get; } = new(seed);

    public Renderer Renderer { get; } = new();

    /// <summary>Opening a window takes the system long. The game may prepare something meanwhile; nothing else runs until both are done.</summary>
    protected static T Open<T>(Func<T> open, Action? meanwhile)
    {
        Task preparation = meanwhile is null ? Task.CompletedTask : Task.Run(meanwhile);
        T opened = open();
        preparation.GetAwaiter().GetResult();
        return opened;
    }

    /// <summary>Lets time pass without an update. The game hears of both ends.</summary>
    protected static void Leave(double seconds)
    {
        App.SetPaused(true);
        MainLoop.Sleep(seconds);
        App.SetPaused(false);
    }

    public virtual void Dispose()
    {
        App.End();
        Prefs.Save();
        Storage.Current.Flush();
        GC.SuppressFinalize(this);
    }
}
