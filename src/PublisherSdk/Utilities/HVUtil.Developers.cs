using System.Diagnostics;
using System.Globalization;
using System.Reflection;

namespace Gridhold.PublisherSdk;

/// <summary>Help for those who build a game with the SDK.</summary>
public static partial class HVUtil
{
    private static long runTimeStart;

    /// <summary>The names in an enumeration of the program, in their order; none where there is no such enumeration.</summary>
    /// <param name="typeName">With its namespace.</param>
    public static string[]? GetEnumList(string typeName) => AppDomain.CurrentDomain.GetAssemblies()
        .Select(assembly => assembly.GetType(typeName)).FirstOrDefault(static type => type?.IsEnum == true)
        ?.GetFields(BindingFlags.Public | BindingFlags.Static).Select(static field => field.Name).ToArray();

    /// <summary>Begins to measure how long something takes.</summary>
    public static void RunTimeStart() => runTimeStart = Stopwatch.GetTimestamp();

    /// <summary>Tells how long it took.</summary>
    /// <param name="count">What was measured, such as the number of its turn.</param>
    public static void RunTimeEnd(int count) =>
        Log.Info(string.Create(CultureInfo.InvariantCulture, $"{count} took {Stopwatch.GetElapsedTime(runTimeStart).TotalSeconds:0.######} s"));

    /// <summary>Sets something in the player's record by its name; see <see cref="HVDUserData.AmendUserData"/>.</summary>
    public static string? AmendUserData(string name, string? value) => HVDUserData.GetInstance().AmendUserData(name, value);
}
