using System.Globalization;

namespace Gridhold;

/// <summary>Numbers and times as players read them.</summary>
public static partial class Utility
{
    /// <summary>A duration in its two largest units, such as "2h 5m".</summary>
    public static string GetTimeFormat(int time)
    {
        (int days, int hours, int minutes, int seconds) = (time / 86400, time / 3600 % 24, time / 60 % 60, time % 60);
        return (days, hours, minutes, seconds) switch
        {
            (not 0, not 0, _, _) => Text("dynamic/timer_d_h", days, hours),
            (not 0, _, _, _) => Text("dynamic/timer_d", days),
            (_, not 0, not 0, _) => Text("dynamic/timer_h_m", hours, minutes),
            (_, not 0, _, _) => Text("dynamic/timer_h", hours),
            (_, _, not 0, not 0) => Text("dynamic/timer_m_s", minutes, seconds),
            (_, _, not 0, _) => Text("dynamic/timer_m", minutes),
            _ => Text("dynamic/timer_s", seconds),
        };

        static string Text(string key, params int[] numbers) => LocalizationUtility.GetLocalization(
            key, Array.ConvertAll(numbers, number => number.ToString(CultureInfo.InvariantCulture)));
    }

    /// <summary>Minutes and seconds, such as "05:07".</summary>
    public static string GetMinSecTimeFormat(int seconds) => $"{seconds / 60 % 60:D2}:{seconds % 60:D2}";

    /// <summary>A cost, red if it is more than the player has.</summary>
    public static string GetNumColor(int num, int targetNum) => Colored(num, num <= targetNum);

    /// <summary>What the player has of what is needed, red if that is too little.</summary>
    public static string FormatTextColor(int num1, int num2) => $"{Colored(num1, num1 >= num2)}/{num2}";

    /// <summary>Large numbers in thousands, millions or billions.</summary>
    public static string GetNumFormat(int num) => GetNumFormat(num, stackalloc char[16]).ToString();

    /// <summary>The same for numbers that change all the time: written into the given room.</summary>
    public static ReadOnlySpan<char> GetNumFormat(int num, Span<char> text)
    {
        (double share, char unit) = num switch
        {
            >= 1_000_000_000 => (num / 1e9, 'b'),
            >= 1_000_000 => (num / 1e6, 'm'),
            >= 1_000 => (num / 1e3, 'k'),
            _ => (num, '\0'),
        };
        share.TryFormat(text, out int length, unit == '\0' ? "0" : "0.0#", Localizer.Numbers);
        if (unit != '\0') text[length++] = unit;
        return text[..length];
    }

    private static string Colored(int num, bool isEnough) => $"<color={(isEnough ? "green" : "red")}>{num}</color>";
}
