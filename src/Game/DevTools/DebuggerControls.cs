namespace Gridhold;

/// <summary>What the tools offer to choose from, and what is typed into them.</summary>
internal static class DebuggerControls
{
    public static void Fill(this Dropdown dropdown, IEnumerable<string> options)
    {
        dropdown.ClearOptions();
        dropdown.AddOptions(options);
    }

    /// <summary>Keeps a number typed by hand within what the game can bear.</summary>
    public static int Bound(int typed, int min, int max)
    {
        int bound = Math.Clamp(typed, min, max);
        if (bound != typed) Log.Warning($"=== Debugger: {typed} became {bound} ===");
        return bound;
    }

    public static string? Chosen(this Dropdown dropdown) => dropdown.Options.ElementAtOrDefault(dropdown.Value);
}
