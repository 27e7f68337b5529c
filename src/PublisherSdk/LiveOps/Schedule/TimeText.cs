namespace Gridhold.PublisherSdk;

/// <summary>
/// The moments that items open and close at, as the document writes them: `now`, `today_day_1-8` (tomorrow at 8),
/// `hour9-30`, `week_1-8` (Monday), `month_15-0`, `month_end`, `date_20300107-12`, or seconds since 1970.
/// </summary>
public readonly record struct TimeText
{
    public const string Now = "now", MonthEnd = "month_end";

    private static readonly (string Prefix, TimeForm Form)[] forms =
    [
        ("today_day_", TimeForm.Day), ("hour", TimeForm.Hour), ("week_", TimeForm.Week), ("month_", TimeForm.Month), ("date_", TimeForm.Date),
    ];

    private TimeText(TimeForm form, int first = 0, int second = 0) => (Form, First, Second) = (form, first, second);

    public TimeForm Form { get; }

    /// <summary>The day, weekday, date or hour.</summary>
    public int First { get; }

    /// <summary>The hour, or the minutes of an hour.</summary>
    public int Second { get; }

    /// <summary>Reads a text of one of the named forms; none for anything else, such as plain seconds.</summary>
    public static TimeText? Read(string text)
    {
        if (text.Length == 0) return new TimeText(TimeForm.None);
        if (text == Now) return new TimeText(TimeForm.Now);
        if (text == MonthEnd) return new TimeText(TimeForm.MonthEnd);
        (string prefix, TimeForm form) = forms.FirstOrDefault(entry => text.StartsWith(entry.Prefix, StringComparison.Ordinal));
        if (prefix is null) return null;
        string[] parts = text[prefix.Length..].Split('-');
        bool isWhole = parts.Take(2).All(HVUtil.IsInt) && (parts.Length > 1 || form is TimeForm.Day or TimeForm.Hour);
        return isWhole ? new TimeText(form, HVUtil.ParseInt(parts[0]), parts.Length > 1 ? HVUtil.ParseInt(parts[1]) : 0) : null;
    }
}
