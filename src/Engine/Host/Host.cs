namespace Gridhold.Engine;

/// <summary>What runs the engine: it steps the game, draws it and brings it what happens on the device.</summary>
public abstract class Host(ulong seed) : IDisposable
{
    public MainLoop Loop { get; } = new(seed);

    public Renderer Renderer { get; } = new();

    public virtual void Dispose()
    {
        App.End();
        Prefs.Save();
        Storage.Current.Flush();
        GC.SuppressFinalize(this);
    }
}
