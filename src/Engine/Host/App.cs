namespace Gridhold.Engine;

/// <summary>The running program as the game sees it.</summary>
public static class App
{
    /// <summary>The window was minimised or hidden (true), or came back (false). Nothing is updated in between.</summary>
    public static event Action<bool>? PauseChanged;

    /// <summary>The player has turned to another window. The game goes on.</summary>
    public static event Action? FocusLost;

    /// <summary>The program is about to end; the last chance to save.</summary>
    public static event Action? Quitting;

    public static bool IsQuitting { get; private set; }

    /// <summary>Ends the program after this update.</summary>
    public static void Quit() => IsQuitting = true;

    internal static void SetPaused(bool isPaused) => Tell(() => PauseChanged?.Invoke(isPaused), "A listener of the pause failed");

    internal static void LoseFocus() => Tell(() => FocusLost?.Invoke(), "A listener of the lost focus failed");

    internal static void End() => Tell(() => Quitting?.Invoke(), "A listener of the end failed");

    internal static void Reset()
    {
        PauseChanged = null;
        FocusLost = null;
        Quitting = null;
        IsQuitting = false;
    }

    private static void Tell(Action raise, string fault)
    {
        try
        {
            raise();
        }
        catch (Exception exception)
        {
            Log.Exception(exception, fault);
        }
    }
}
