using System.Globalization;

namespace Gridhold.PublisherSdk;

/// <summary>The SDK's toolbox. Its parsers take whatever comes from outside: a text that is no number counts as 0.</summary>
public static partial class HVUtil
{
    private static readonly CultureInfo culture = CultureInfo.InvariantCulture;

    public static int ParseInt(string? text) => int.TryParse(text, NumberStyles.Integer, culture, out int value) ? value : 0;

    public static short ParseInt16(string? text) =>
        short.TryParse(text, NumberStyles.Integer, culture, out short value) ? value : Warn<short>(text);

    public static long ParseLong(string? text) =>
        long.TryParse(text, NumberStyles.Integer, culture, out long value) ? value : Warn<long>(text);

    public static float ParseFloat(string? text) => IsFloat(text, NumberStyles.Float, out float value) ? value : Warn<float>(text);

    public static double ParseDouble(string? text) => IsDouble(text, out double value) ? value : 0;

    /// <summary>A whole number is read exactly, any other as a float.</summary>
    public static float ParseIntFloat(string? text) =>
        int.TryParse(text, NumberStyles.Integer, culture, out int value) ? value : ParseFloat(text);

    public static bool IsInt(string? text) => int.TryParse(text, NumberStyles.Integer, culture, out _);

    public static bool IsLong(string? text) => long.TryParse(text, NumberStyles.Integer, culture, out _);

    public static bool IsFloat(string? text) => IsFloat(text, NumberStyles.Float | NumberStyles.AllowThousands, out _);

    public static bool IsDouble(string? text) => IsDouble(text, out _);

    /// <summary>The count under a name: 0 without any counts, the fallback where this one is missing or no number.</summary>
    public static int GetItemCount(IReadOnlyDictionary<string, string>? counts, string? name, int fallback)
    {
        if (counts is not { Count: > 0 } || name is null) return 0;
        return int.TryParse(counts.GetValueOrDefault(name), NumberStyles.Integer, culture, out int count) ? count : fallback;
    }

    public static float GetFloatToTruncateString(string? text, int places)
    {
        if (!IsFloat(text, NumberStyles.Float | NumberStyles.AllowThousands, out float value)) return 0;
        double scale = Math.Pow(10, places);
        return (float)(Math.Truncate(value * scale) / scale);
    }

    public static float GetFloatBy2Decimal(double value) => Truncate(value, 100);

    // A float counts as the decimal number it is written as: 1.23 is not 1.2299999.
    public static float GetFloatBy2Decimal(float value) => (float)Math.Truncate(value * 100f) / 100f;

    public static float GetFloatBy3Decimal(double value) => Truncate(value, 1000);

    public static float GetFloatByRound(float value) => (float)Math.Round((double)value, 2);

    /// <summary>A rate with at most three decimals as reports carry it. There are no rates below 0.</summary>
    public static string GetFloatByEASPro(double value)
    {
        double thousandths = Math.Truncate(value * 1000);
        return thousandths > 0 ? ((float)thousandths / 1000).ToString(culture) : "0";
    }

    private static float Truncate(double value, float scale) => (float)Math.Truncate(value * scale) / scale;

    // An endless number couldn't be saved with the profile.
    private static bool IsFloat(string? text, NumberStyles style, out float value) =>
        float.TryParse(text, style, culture, out value) && float.IsFinite(value);

    private static bool IsDouble(string? text, out double value) =>
        double.TryParse(text, NumberStyles.Float | NumberStyles.AllowThousands, culture, out value) && double.IsFinite(value);

    private static T Warn<T>(string? text) where T : struct
    {
        HVLog.Log_Warning($"Not a number ({typeof(T).Name}): ", text);
        return default;
    }
}
