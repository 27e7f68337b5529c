namespace Gridhold.PublisherSdk;

/// <summary>A part of the SDK of which there is one for the whole run of the program. It is made when first asked for.</summary>
public abstract class SdkService<T> where T : SdkService<T>, new()
{
    private static Scene? run;
    private static T instance = null!;

    /// <summary>A restart of the game keeps the scene, and with it the services; only a new run has new ones.</summary>
    public static T Instance
    {
        get
        {
            if (run == Scene.Current) return instance;
            run = Scene.Current;
            return instance = new T();
        }
    }
}
