namespace Gridhold.Engine;

/// <summary>The one finger or mouse that plays. Further fingers are counted and never act.</summary>
public static class Pointer
{
    /// <summary>The finger was put down, on the interface or beside it.</summary>
    public static event Action<PointerEvent>? Began;

    public static event Action<PointerEvent>? Moved;

    public static event Action<PointerEvent>? Ended;

    public static Vector2 Position { get; private set; }

    public static bool IsDown { get; private set; }

    /// <summary>Fingers on the screen; a held mouse button counts as one.</summary>
    public static int TouchCount { get; private set; }

    /// <summary>Whether something of the interface lies under the finger.</summary>
    public static bool IsOverUI() => HitTest.At(Position) is not null;

    internal static void Raise(PointerEvent pointer)
    {
        Began?.Invoke(pointer);
        Moved?.Invoke(pointer);
        Ended?.Invoke(pointer);
    }
}
