namespace Gridhold.Engine;

/// <summary>Layers of scene objects, and masks of them for queries.</summary>
public static class Layers
{
    public const int Default = 0;

    /// <summary>Left out of ordinary queries.</summary>
    public const int IgnoreQueries = 2;

    public const int UI = 5;
    public const int Enemy = 6;
    public const int Map = 7;

    /// <summary>Things that push each other and nothing else.</summary>
    public const int Drop = 8;

    /// <summary>Every layer but <see cref="IgnoreQueries"/>.</summary>
    public const int AnyMask = ~(1 << IgnoreQueries);

    public static int Mask(int layer) => 1 << layer;

    public static int FromName(string name) => name switch
    {
        "Default" => Default,
        "UI" => UI,
        "Enemy" => Enemy,
        "map_collider" => Map,
        "Drop" => Drop,
        _ => throw new ArgumentException($"No layer is named {name}"),
    };
}
