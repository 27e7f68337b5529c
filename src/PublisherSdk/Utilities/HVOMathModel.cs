namespace Gridhold.PublisherSdk;

/// <summary>One atom of a condition or an action, such as `u_day>=3`.</summary>
public sealed class HVOMathModel(string key, string symbol, string value)
{
    private string[]? valueList;

    public string KEY { get; } = key;

    /// <summary>One of <see cref="MathSymbols"/>.</summary>
    public string SYMBOL { get; } = symbol;

    /// <summary>Everything behind the symbol, blanks included.</summary>
    public string VALUE { get; } = value;

    /// <summary>The choices in the value: `1|3|5`.</summary>
    public string[] GetValueStrs() => valueList ??= VALUE.Split(StrategyTexts.ChoiceSeparator);
}
