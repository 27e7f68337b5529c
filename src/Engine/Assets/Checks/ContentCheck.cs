using System.Reflection;

namespace Gridhold.Engine;

/// <summary>
/// Looks over one kind of content. `check` runs every class derived from this, wherever it lives; whatever is logged as
/// an error meanwhile counts as a fault too.
/// </summary>
public abstract class ContentCheck
{
    /// <summary>Lower ones run first: those that load come before those that look at what was loaded.</summary>
    public virtual int Order => 0;

    /// <param name="fault">Takes one fault, as "file(line): message".</param>
    public abstract void Run(Action<string> fault);

    /// <summary>Runs all checks and gives the number of faults, each of which was told to <paramref name="fault"/> once.</summary>
    public static int RunAll(Action<string> fault) => Run(Find(), fault);

    /// <summary>Runs some checks in the given order.</summary>
    public static int Run(IEnumerable<ContentCheck> checks, Action<string> fault)
    {
        var told = new HashSet<string>();
        Log.Written += Listen;
        ContentFaults.Reset();
        foreach (ContentCheck check in checks)
        {
            try
            {
                check.Run(Tell);
            }
            catch (Exception exception)
            {
                Tell($"{check.GetType().Name}: {exception}");
            }
        }
        Log.Written -= Listen;
        return told.Count;

        void Tell(string text)
        {
            if (told.Add(text)) fault(text);
        }

        void Listen(LogLevel level, string text)
        {
            if (level == LogLevel.Error) Tell(text);
        }
    }

    private static IEnumerable<ContentCheck> Find() =>
        GameAssemblies.Find()
            .SelectMany(static assembly => assembly.GetTypes())
            .Where(static type => type.IsSubclassOf(typeof(ContentCheck)) && !type.IsAbstract)
            .Select(static type => (ContentCheck)Activator.CreateInstance(type, BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic, null, null, null)!)
            .OrderBy(static check => check.Order)
            .ThenBy(static check => check.GetType().Name, StringComparer.Ordinal);
}
