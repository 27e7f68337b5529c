namespace Gridhold.Engine;

/// <summary>Who plays the notes of one line of a pattern.</summary>
internal sealed class Instrument
{
    public List<Layer> Layers { get; } = [];

    /// <summary>The octave of chord tone 1.</summary>
    public int Octave { get; set; } = 4;

    /// <summary>How loud it is among the others.</summary>
    public float Level { get; set; } = 0.5f;

    /// <summary>The share of a step that a note is held.</summary>
    public float Length { get; set; } = 0.95f;
}
