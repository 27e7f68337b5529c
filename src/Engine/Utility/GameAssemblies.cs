using System.Reflection;

namespace Gridhold.Engine;

/// <summary>The engine and everything built on it, including what the runtime has not loaded yet.</summary>
internal static class GameAssemblies
{
    public static IReadOnlyCollection<Assembly> Find()
    {
        string engine = typeof(GameAssemblies).Assembly.GetName().Name!;
        // A program that names none of the game's classes doesn't load it, but templates do name them.
        foreach (string path in Directory.GetFiles(AppContext.BaseDirectory, engine[..engine.IndexOf('.', StringComparison.Ordinal)] + ".*.dll"))
        {
            Assembly.Load(Path.GetFileNameWithoutExtension(path));
        }
        return [.. AppDomain.CurrentDomain.GetAssemblies().Where(assembly => !assembly.IsDynamic
            && (assembly.GetName().Name == engine || assembly.GetReferencedAssemblies().Any(name => name.Name == engine)))];
    }
}
