namespace Gridhold.Engine;

/// <summary>All sprites by address, which is the name of their picture file.</summary>
public static class Sprites
{
    /// <summary>The sprite of this address, or none.</summary>
    public static Sprite? Find(string address) => null;

    public static bool Exists(string address) => false;

    /// <summary>Every address, in alphabetical order.</summary>
    public static IReadOnlyList<string> Addresses => [];
}
