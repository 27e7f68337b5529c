/*
 * Formats numbers into a buffer on the stack and passes just the written part to the label. The
 * culture is fixed, so the player's language doesn't change the digits.
 */
using System.Globalization;

namespace Gridhold;

/// <summary>Numbers that change with every hit and kill, written without making garbage.</summary>
internal static class BattleNumbers
{
    public static void SetPercent(this Label label, float share)
    {
        Span<char> text = stackalloc char[16];
        // A share of 0.256 becomes "26%".
        text.TryWrite(CultureInfo.InvariantCulture, $"{share * 100f:0}%", out int length);
        label.SetText(text[..length]);
    }

    public static void SetShare(this Label label, int value, int maximum, string divider = "/")
    {
        Span<char> text = stackalloc char[32];
        // Two ints take at most 11 characters each, which leaves 10 for the divider; a text that
        // doesn't fit yields length 0.
        text.TryWrite(CultureInfo.InvariantCulture, $"{value}{divider}{maximum}", out int length);
        label.SetText(text[..length]);
    }

    public static void SetTimes(this Label label, int count)
    {
        Span<char> text = stackalloc char[16];
        text.TryWrite(CultureInfo.InvariantCulture, $"x{count}", out int length);
        label.SetText(text[..length]);
    }
}
