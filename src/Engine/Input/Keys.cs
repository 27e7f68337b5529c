namespace Gridhold.Engine;

/// <summary>The keyboard, as the game's shortcuts see it: while the player types a text, no key is down.</summary>
public static class Keys
{
    private static readonly bool[] held = new bool[Enum.GetValues<KeyCode>().Length];
    private static readonly bool[] pressed = new bool[held.Length];
    private static readonly Queue<(KeyCode Key, bool IsDown, string? Typed, string? Composed)> acts = new();

    /// <summary>Whether the key is held.</summary>
    public static bool IsDown(KeyCode key) => held[(int)key] && TextInput.Focused is null;

    /// <summary>Whether the key went down in this update.</summary>
    public static bool Pressed(KeyCode key) => pressed[(int)key] && TextInput.Focused is null;

    /// <summary>The host tells that a key went down or up; repeated calls for a held key are what editing texts needs.</summary>
    public static void Set(KeyCode key, bool isDown) => acts.Enqueue((key, isDown, null, null));

    /// <summary>The host: finished text arrived for the focused input.</summary>
    public static void Type(string text) => acts.Enqueue((KeyCode.None, false, text, null));

    /// <summary>The host: the input method is putting characters together.</summary>
    public static void Compose(string text) => acts.Enqueue((KeyCode.None, false, null, text));

    internal static bool IsHeld(KeyCode key) => held[(int)key];

    internal static void Update()
    {
        Array.Clear(pressed);
        while (acts.TryDequeue(out var act))
        {
            if (act.Key != KeyCode.None)
            {
                pressed[(int)act.Key] |= act.IsDown && !held[(int)act.Key];
                held[(int)act.Key] = act.IsDown;
            }
            if (TextInput.Focused is not { } input) continue;
            try
            {
                if (act.Typed is not null) input.Type(act.Typed);
                else if (act.Composed is not null) input.Compose(act.Composed);
                else if (act.IsDown) input.Press(act.Key);
            }
            catch (Exception exception)
            {
                Log.Exception(exception, $"{input.Object.Path} failed to take a key");
            }
        }
    }

    internal static void Reset()
    {
        Array.Clear(pressed);
        Array.Clear(held);
        acts.Clear();
        TextInput.Reset();
    }
}
