using System.Text;

namespace Gridhold;

/// <summary>Small answers that pages and systems everywhere need.</summary>
public static partial class Utility
{
    public static DateTime ConvertTimespanToDateTime(long timespan) => DateTime.UnixEpoch.AddSeconds(timespan);

    /// <summary>Whole Unix seconds. A time of no stated kind counts as local.</summary>
    public static long ConvertDateTimeToTimespan(DateTime dateTime)
    {
        DateTime utc = dateTime.Kind == DateTimeKind.Utc
            ? dateTime
            : TimeZoneInfo.ConvertTimeToUtc(DateTime.SpecifyKind(dateTime, DateTimeKind.Unspecified), Clock.Zone);
        return (long)(utc - DateTime.UnixEpoch).TotalSeconds;
    }

    public static Vector2 GetTouchWorldPostion() => Camera.Main?.ScreenToWorld(Pointer.Position) ?? Vector2.Zero;

    /// <summary>The dollar price behind a tag.</summary>
    public static float GetPriceFromTag(PriceTag tag) => tag switch
    {
        PriceTag.US_0_99 => 0.99f,
        PriceTag.US_1_99 => 1.99f,
        PriceTag.US_2_99 => 2.99f,
        PriceTag.US_4_99 => 4.99f,
        PriceTag.US_7_99 => 7.99f,
        PriceTag.US_9_99 => 9.99f,
        PriceTag.US_14_99 => 14.99f,
        PriceTag.US_19_99 => 19.99f,
        PriceTag.US_29_99 => 29.99f,
        PriceTag.US_39_99 => 39.99f,
        PriceTag.US_49_99 => 49.99f,
        PriceTag.US_69_99 => 69.99f,
        PriceTag.US_79_99 => 79.99f,
        PriceTag.US_99_99 => 99.99f,
        _ => 0f,
    };

    public static string GetStoreName() => Device.Installer switch
    {
        "com.android.vending" => "Google Play",
        "com.amazon.venezia" => "Amazon Appstore",
        "com.apple.appstore" => "Apple App Store",
        _ => "Unknown",
    };

    /// <summary>The key of a grid cell.</summary>
    public static string GetXYStringFormat(int x, int y) => $"{x}_{y}";

    /// <summary>The share that a member names: Z is less, P more, D has decimals.</summary>
    public static float ConvertPercentTypeToFloat(PercentType percentType)
    {
        string name = percentType.ToString();
        string number = name[1..].Replace('_', '.');
        switch (name[0])
        {
            case 'Z':
                return -ParseNumber(number) / 100f;
            case 'P' or 'D':
                return ParseNumber(number) / 100f;
            default:
                Log.Error("ConvertPercentTypeToFloat Failed!");
                return -1f;
        }
    }

    public static List<Vector2> GetDirectionListByBagSkillEffectType(BagSkillEffectType bagSkillEffectType)
    {
        List<Vector2> four = [new(0, 1), new(0, -1), new(-1, 0), new(1, 0)];
        return bagSkillEffectType switch
        {
            BagSkillEffectType.FourDirection => four,
            BagSkillEffectType.EightDirection => [.. four, new(-1, 1), new(1, 1), new(-1, -1), new(1, -1)],
            _ => [],
        };
    }

    public static string ConvertCamelToSnake(string input)
    {
        var snake = new StringBuilder();
        foreach (char letter in input)
        {
            if (char.IsUpper(letter) && snake.Length > 0) snake.Append('_');
            snake.Append(char.ToLowerInvariant(letter));
        }
        return snake.ToString();
    }

    public static T GetRandomEnumValue<T>() where T : struct, Enum => Rng.Rules.Pick(Enum.GetValues<T>());

    /// <summary>Reads a member by name in any case, or by number.</summary>
    public static bool TryParseEnum<TEnum>(string? value, out TEnum result) where TEnum : struct, Enum =>
        Enum.TryParse(value, true, out result) && Enum.IsDefined(result);

    /// <summary>Day and time by the player's clock.</summary>
    public static string GetLocalTimeFormat(long timespan) => TimeZoneInfo.ConvertTimeFromUtc(TimeManager.ConvertFromTimeSpan(timespan), Clock.Zone)
        .ToString("yyyy-MM-dd HH:mm", System.Globalization.CultureInfo.InvariantCulture);

    /// <summary>A secret as it may be shown or logged: its length and last letters.</summary>
    public static string GetMasked(string? secret) =>
        secret is { Length: > 12 } ? $"({secret.Length}) …{secret[^4..]}" : $"({secret?.Length ?? 0})";

    private static float ParseNumber(string text) => float.Parse(text, System.Globalization.CultureInfo.InvariantCulture);
}
