namespace Gridhold.PublisherSdk;

/// <summary>Something wrong in the strategy document.</summary>
public sealed record StrategyFault(string List, int Row, string Name, string Message)
{
    public override string ToString() => $"{List}, row {Row}, {Name}: {Message}";
}
