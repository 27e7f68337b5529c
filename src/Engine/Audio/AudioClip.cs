namespace Gridhold.Engine;

/// <summary>A sound, or a piece of music, ready to play.</summary>
public sealed class AudioClip(string name, float length)
{
    public string Name { get; } = name;

    /// <summary>Play time in seconds.</summary>
    public float Length { get; } = length;

    public override string ToString() => Name;
}
