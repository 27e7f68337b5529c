namespace Gridhold.Engine;

/// <summary>Some bars of music: the chords and what each instrument plays to them, each bar a row of equal steps.</summary>
internal sealed class Pattern
{
    public List<(int Root, int[] Tones)[]> Chords { get; set; } = [];

    public Dictionary<Instrument, List<string[]>> Lines { get; private init; } = [];

    /// <summary>Shorter lines start again until the longest ends.</summary>
    public int Bars => Math.Max(Chords.Count, Lines.Count == 0 ? 0 : Lines.Values.Max(static line => line.Count));

    public Pattern Copy() => new() { Chords = Chords, Lines = new Dictionary<Instrument, List<string[]>>(Lines) };

    /// <param name="share">How far into the bar, from 0 to 1.</param>
    public (int Root, int[] Tones)? ChordAt(int bar, float share)
    {
        if (Chords.Count == 0) return null;
        (int, int[])[] chords = Chords[bar % Chords.Count];
        return chords[Math.Min((int)((share * chords.Length) + 0.001f), chords.Length - 1)];
    }
}
