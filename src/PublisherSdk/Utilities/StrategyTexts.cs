namespace Gridhold.PublisherSdk;

/// <summary>The words and signs of the strategy document.</summary>
public static class StrategyTexts
{
    /// <summary>Between the items of a list, between the choices of a value, and between the two halves of a tag.</summary>
    public const char ListSeparator = ',', ChoiceSeparator = '|', TagSeparator = '#';

    /// <summary>Between key and value of a group in braces.</summary>
    public const char PairSeparator = '=';

    public const string On = "on", Off = "off", Daily = "day";

    /// <summary>An item's times are those of the universal clock.</summary>
    public const string Utc = "UTC";

    /// <summary>In place of an item: nothing is shown.</summary>
    public const string ShowNothing = "OPS_NONE";

    public const string DateTimeFormat = "yyyy-MM-dd HH:mm:ss", DateHourFormat = "yyyyMMdd-HH";
}
