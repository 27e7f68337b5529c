using System.Globalization;

namespace Gridhold.Engine;

/// <summary>
/// One step of a pattern's line: a tone of the chord by its number, the whole chord as "*", a note by name, or "x" for an
/// instrument with a pitch of its own. "!" at the end makes it louder, "?" softer.
/// </summary>
internal readonly struct Step
{
    // How far the tones of a scale lie above the root where the chord doesn't say.
    private static readonly int[] scale = [0, 2, 4, 5, 7, 9, 10];

    private readonly string word;

    public Step(string word)
    {
        Force = word[^1] switch
        {
            '!' => 1.35f,
            '?' => 0.55f,
            _ => 1f,
        };
        this.word = word.TrimEnd('!', '?');
    }

    public float Force { get; }

    public static bool IsStep(string word)
    {
        if (word is "." or "-") return true;
        string bare = new Step(word).word;
        return bare is "*" or "x" || Notes.Find(bare) is not null || IsTone(bare, out _);
    }

    /// <summary>The frequencies to play; 0 stands for the instrument's own pitch.</summary>
    public float[] GetNotes(int octave, (int Root, int[] Tones)? chord)
    {
        if (word == "x") return [0f];
        if (Notes.Find(word) is { } note) return [Notes.Frequency(note)];
        (int root, int[] tones) = chord ?? (0, [0, 4, 7]);
        int floor = 12 * (octave + 1);
        if (IsTone(word, out int number)) return [Notes.Frequency(floor + root + GetTone(number, tones))];
        // Every tone into the same octave: so chords follow each other by small steps.
        return Array.ConvertAll(tones, tone => Notes.Frequency(floor + ((root + tone) % 12)));
    }

    private static bool IsTone(string word, out int number) =>
        int.TryParse(word, CultureInfo.InvariantCulture, out number) && number is > 0 and < 23;

    /// <summary>Tone 3 is the chord's third, 5 its fifth, 8 the root an octave up and so on.</summary>
    private static int GetTone(int number, int[] tones)
    {
        (int octaves, int degree) = Math.DivRem(number - 1, 7);
        int usual = scale[degree];
        // The chord's own third, fifth or seventh takes the place of the usual one.
        int own = tones.MinBy(tone => Math.Abs(tone - usual));
        return (12 * octaves) + (degree is 2 or 4 or 6 && Math.Abs(own - usual) <= 2 ? own : usual);
    }
}
