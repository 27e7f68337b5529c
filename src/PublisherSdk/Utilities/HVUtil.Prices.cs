namespace Gridhold.PublisherSdk;

public static partial class HVUtil
{
    /// <summary>Splits "€4.99" into sign and amount. A price that begins with its amount gives nothing.</summary>
    public static IReadOnlyList<string> GetPriceSplit(string? showPrice)
    {
        int digit = showPrice?.AsSpan().IndexOfAnyInRange('0', '9') ?? -1;
        return digit > 0 ? [showPrice![..digit], showPrice[digit..]] : [];
    }

    /// <summary>Rounds a converted price down to cents.</summary>
    public static float GetPriceByFloat(float price)
    {
        float cents = MathF.Floor(price * 100);
        return cents % 10 == 0 ? cents / 10 / 10 : cents / 100;
    }
}
