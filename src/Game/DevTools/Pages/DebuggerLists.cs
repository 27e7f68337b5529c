namespace Gridhold;

/// <summary>Choices by name, as the tools offer them.</summary>
internal static class DebuggerLists
{
    public static void Fill(this Dropdown dropdown, IEnumerable<string> options)
    {
        dropdown.ClearOptions();
        dropdown.AddOptions(options);
    }

    public static string? Chosen(this Dropdown dropdown) => dropdown.Options.ElementAtOrDefault(dropdown.Value);
}
