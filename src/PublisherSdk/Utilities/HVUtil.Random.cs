namespace Gridhold.PublisherSdk;

/// <summary>Draws of the live operations. They have a generator of their own, so that no advert changes a battle.</summary>
public static partial class HVUtil
{
    /// <summary>So that a sum of weights stays a number, whatever a document says.</summary>
    private const int MostWeight = 1_000_000;

    public static Rng Random { get; set; } = new((ulong)Clock.UtcNow.Ticks);

    /// <summary>A whole number between the two, both included.</summary>
    public static int GetRandomRange(int min, int max) => Random.Range(min, max + 1);

    /// <summary>One of the choices in `a|b|c`.</summary>
    public static string GetRandomStr(string? text) => string.IsNullOrEmpty(text) ? "" : Random.Pick(text.Split(StrategyTexts.ChoiceSeparator));

    /// <summary>Draws a key by its weight. Nothing is drawn where no weight is above 0.</summary>
    public static string getWeightItem(IReadOnlyDictionary<string, string>? weights)
    {
        if (weights is null) return "";
        int total = weights.Values.Sum(Weight);
        if (total < 1) return "";
        int left = Random.Range(0, total);
        return weights.First(entry => (left -= Weight(entry.Value)) < 0).Key;

        static int Weight(string text) => Math.Clamp(ParseInt(text), 0, MostWeight);
    }
}
