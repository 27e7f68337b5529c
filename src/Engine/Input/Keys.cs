namespace Gridhold.Engine;

/// <summary>The keyboard.</summary>
public static class Keys
{
    private static readonly bool[] down = new bool[Enum.GetValues<KeyCode>().Length];
    private static readonly long[] pressedIn = new long[down.Length];

    /// <summary>Whether the key is held.</summary>
    public static bool IsDown(KeyCode key) => down[(int)key];

    /// <summary>Whether the key went down in this update.</summary>
    public static bool Pressed(KeyCode key) => pressedIn[(int)key] == GameTime.Frame && GameTime.Frame > 0;

    /// <summary>The host tells a key's state.</summary>
    public static void Set(KeyCode key, bool isDown)
    {
        if (isDown && !down[(int)key]) pressedIn[(int)key] = GameTime.Frame + 1;
        down[(int)key] = isDown;
    }
}
