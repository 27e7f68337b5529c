namespace Gridhold.PublisherSdk;

/// <summary>One aim of a test plan.</summary>
public sealed class HVOAutoTestList
{
    public string TARGET = "", REALIZE = "", CYCLE = "";

    private string[]? steps;

    /// <summary>The steps that lead there: `start|win|claim`.</summary>
    public IReadOnlyList<string> GetRealizeLists() => steps ??= REALIZE.Split(StrategyTexts.ChoiceSeparator);
}
