/*
 * Splits a sound's text into words, line by line, and turns the values into numbers or glides on
 * request. Read yields its lines lazily, and a value is parsed only when a reader asks for it. A
 * missing or malformed value throws a RecipeFault that carries the line's number.
 */
using System.Globalization;

namespace Gridhold.Engine;

/// <summary>One line of a sound's text: a word and its values.</summary>
internal sealed record RecipeLine(int Number, string Key, string[] Values)
{
    public static IEnumerable<RecipeLine> Read(string text)
    {
        int number = 0;
        foreach (string line in text.Split('\n'))
        {
            // Blank lines and comments count too, so that a fault's number matches the text.
            number++;
            // A sharp note has a "#" too, but never after a blank.
            string said = line.StartsWith('#') ? "" : line.Split(" #")[0];
            string[] words = said.Split((char[])[' ', '\t', '\r'], StringSplitOptions.RemoveEmptyEntries);
            if (words.Length > 0) yield return new RecipeLine(number, words[0], words[1..]);
        }
    }

    public RecipeFault Fault(string message) => new(Number, message);

    /// <summary>
    /// The fallback stands in only for a missing value; a malformed one still throws.
    /// </summary>
    public float Float(int index, float? fallback = null)
    {
        if (index >= Values.Length) return fallback ?? throw Fault($"{Key} wants {index + 1} values");
        return Parse(Values[index]);
    }

    public int Int(int index, int? fallback = null)
    {
        float value = Float(index, fallback);
        return value == MathF.Round(value) ? (int)value : throw Fault($"{Key} wants a whole number, not {Values[index]}");
    }

    /// <summary>Values from <paramref name="from"/> on as points of a glide; "200@0.1" passes 200 after 0.1 seconds.</summary>
    public Glide Glide(int from = 0, bool isRatio = false)
    {
        if (from >= Values.Length) throw Fault($"{Key} wants a value");
        return new Glide(Array.ConvertAll(Values[from..], Point), isRatio);
    }

    private (float Time, float Value) Point(string word)
    {
        string[] parts = word.Split('@');
        float value = Notes.Find(parts[0]) is { } pitch ? Notes.Frequency(pitch) : Parse(parts[0]);
        return (parts.Length == 2 ? Parse(parts[1]) : -1f, value);
    }

    private float Parse(string word) =>
        float.TryParse(word, CultureInfo.InvariantCulture, out float value) ? value : throw Fault($"{word} is not a number");
}
