namespace Gridhold.Engine;

/// <summary>Works out sizes and places. What changed is done once at the end of each update, or at once on request.</summary>
public static class UILayout
{
    /// <summary>Lays out everything on and below an object now.</summary>
    public static void ForceRebuild(SceneObject root) { }

    /// <summary>Lays out everything that waits for the end of the update.</summary>
    public static void Update() { }
}
