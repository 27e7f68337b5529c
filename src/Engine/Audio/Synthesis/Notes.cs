namespace Gridhold.Engine;

/// <summary>Names of notes and chords. Notes are numbered by semitones; 69 is A4, at 440 Hz.</summary>
internal static class Notes
{
    private static readonly Dictionary<string, int[]> chords = new()
    {
        [""] = [0, 4, 7],
        ["m"] = [0, 3, 7],
        ["7"] = [0, 4, 7, 10],
        ["m7"] = [0, 3, 7, 10],
        ["maj7"] = [0, 4, 7, 11],
        ["add9"] = [0, 4, 7, 14],
        ["madd9"] = [0, 3, 7, 14],
        ["m9"] = [0, 3, 7, 10, 14],
        ["maj9"] = [0, 4, 7, 11, 14],
        ["6"] = [0, 4, 7, 9],
        ["m6"] = [0, 3, 7, 9],
        ["sus2"] = [0, 2, 7],
        ["sus4"] = [0, 5, 7],
        ["dim"] = [0, 3, 6],
        ["5"] = [0, 7],
    };

    public static float Frequency(int note) => 440f * MathF.Pow(2f, (note - 69) / 12f);

    /// <summary>The number of a note such as "C4", "Eb3" or "F#5", or none.</summary>
    public static int? Find(string name)
    {
        int? letter = ReadLetter(name, out int length);
        bool isNote = name.Length == length + 1 && char.IsAsciiDigit(name[length]);
        return isNote ? letter + (12 * (name[length] - '0' + 1)) : null;
    }

    /// <summary>A chord such as "Dm7" or "Bbmaj7": its root from 0, C, to 11, and its tones above that; or none.</summary>
    public static (int Root, int[] Tones)? FindChord(string name) =>
        ReadLetter(name, out int length) is { } root && chords.TryGetValue(name[length..], out int[]? tones)
            ? ((root + 12) % 12, tones)
            : null;

    private static int? ReadLetter(string name, out int length)
    {
        length = name.Length > 1 && (name[1] is '#' or 'b') ? 2 : Math.Min(1, name.Length);
        int letter = name.Length == 0 ? -1 : "C D EF G A B".IndexOf(name[0], StringComparison.Ordinal);
        if (letter < 0 || name[0] == ' ') return null;
        return length == 1 ? letter : name[1] == '#' ? letter + 1 : letter - 1;
    }
}
