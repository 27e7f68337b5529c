namespace Gridhold.Engine;

/// <summary>
/// The virtual portrait surface the game is made for. Pointer positions and the world positions of interface objects are
/// its pixels, from the lower left corner; the window shows it at whatever size it has.
/// </summary>
public static class Screen
{
    public const int Width = 1080;
    public const int MinHeight = 1920;
    public const int MaxHeight = 2400;

    private static int height = MinHeight;

    public static event Action? Changed;

    public static int Height
    {
        get => height;
        set
        {
            value = Math.Clamp(value, MinHeight, MaxHeight);
            if (value == height) return;
            height = value;
            foreach (SceneObject root in Scene.Current.RootList) root.Rect?.Refresh();
            Changed?.Invoke();
        }
    }

    public static Vector2 Size => new(Width, height);
}
