using System.Globalization;

namespace Gridhold.PublisherSdk;

/// <summary>Moments that are written as texts. What is none reads as 0.</summary>
public sealed partial class HVUTime
{
    /// <summary>Reads a moment such as "2030-01-07 12:00:00".</summary>
    public static long GetUTCTimeByDate(string text) => ReadTime(text, StrategyTexts.DateTimeFormat);

    /// <summary>The same. One of the universal clock may name its zone: "2030-01-07 12:00:00 +02:00".</summary>
    public static long GetTimeStampByDate(bool isLocalZone, string text) => isLocalZone ? GetUTCTimeByDate(text)
        : DateTime.TryParse(text, CultureInfo.InvariantCulture, DateTimeStyles.AdjustToUniversal, out DateTime time) ? DateTimeToTimestamp(time) : 0;

    /// <summary>Reads an hour such as "20300107-12".</summary>
    public static long GetTimeStampByDate(string text) => ReadTime(text, StrategyTexts.DateHourFormat);

    /// <summary>Reads the beginning of a day such as "20300107".</summary>
    public static long DataToTimestamp(string text) => ReadTime(text, "yyyyMMdd");

    private static long ReadTime(string text, string format) =>
        DateTime.TryParseExact(text.Trim(), format, CultureInfo.InvariantCulture, DateTimeStyles.None, out DateTime time) ? DateTimeToTimestamp(time) : 0;
}
