namespace Gridhold.Engine;

/// <summary>The calendar. The host sets where the day comes from, so that tests and bots can live through weeks.</summary>
public static class Clock
{
    private static readonly DateTime latest = new(9990, 1, 1, 0, 0, 0, DateTimeKind.Utc);

    /// <summary>The source of the current moment in UTC.</summary>
    public static Func<DateTime> Source { get; set; } = SystemTime;

    /// <summary>The device's time zone.</summary>
    public static TimeZoneInfo Zone { get; set; } = TimeZoneInfo.Local;

    public static DateTime UtcNow => Fit(Source());

    public static DateTime Now => TimeZoneInfo.ConvertTimeFromUtc(UtcNow, Zone);

    public static long UnixSeconds => new DateTimeOffset(UtcNow).ToUnixTimeSeconds();

    /// <summary>Whatever a broken clock says, there is a yesterday and a tomorrow.</summary>
    public static DateTime Fit(DateTime time) => time < DateTime.UnixEpoch ? DateTime.UnixEpoch : time > latest ? latest : time;

#pragma warning disable RS0030 // The one place that reads the machine's clock.
    public static DateTime SystemTime() => DateTime.UtcNow;
#pragma warning restore RS0030
}
