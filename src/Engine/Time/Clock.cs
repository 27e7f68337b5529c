namespace Gridhold.Engine;

/// <summary>The calendar. The host sets where the day comes from, so that tests and bots can live through weeks.</summary>
public static class Clock
{
    /// <summary>The source of the current moment in UTC.</summary>
    public static Func<DateTime> Source { get; set; } = SystemTime;

    /// <summary>The device's time zone.</summary>
    public static TimeZoneInfo Zone { get; set; } = TimeZoneInfo.Local;

    public static DateTime UtcNow => Source();

    public static DateTime Now => TimeZoneInfo.ConvertTimeFromUtc(Source(), Zone);

    public static long UnixSeconds => new DateTimeOffset(Source()).ToUnixTimeSeconds();

#pragma warning disable RS0030 // The one place that reads the machine's clock.
    public static DateTime SystemTime() => DateTime.UtcNow;
#pragma warning restore RS0030
}
