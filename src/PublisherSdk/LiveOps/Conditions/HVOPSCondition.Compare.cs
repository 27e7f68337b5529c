/*
 * Decides a single atom of a condition once AnalyzingCondition has resolved its key to a number
 * and perhaps a text. The symbol picks the comparison: ordering symbols take the value as one
 * threshold, while equality splits it into choices and passes them through IsAny, where a few keys
 * ask the player's record or the device instead. Thresholds and equality choices go through
 * OnlineParameter first, so online values can move them.
 */
namespace Gridhold.PublisherSdk;

/// <summary>Compares a value with the choices `1|3|5` of an atom. Without any choice nothing holds.</summary>
public sealed partial class HVOPSCondition
{
    /// <summary>
    /// A null text means the value is numeric and selects the number overloads. A symbol that isn't
    /// listed holds, so it doesn't block the rest of the condition.
    /// </summary>
    public static bool CompareAtom(HVOMathModel atom, double number, string? text) => atom.SYMBOL switch
    {
        MathSymbols.Greater => number > Threshold(atom),
        MathSymbols.Less => number < Threshold(atom),
        MathSymbols.AtLeast => number >= Threshold(atom),
        MathSymbols.AtMost => number <= Threshold(atom),
        MathSymbols.Remainder => GetCompareResult_Surplus(number, atom),
        MathSymbols.Equal => text is null ? GetCompareResult_Equal(atom.KEY, number, atom) : GetCompareResult_Equal(atom.KEY, text, atom),
        MathSymbols.NotEqual => text is null ? GetCompareResult_NotEqual(atom.KEY, number, atom) : GetCompareResult_NotEqual(atom.KEY, text, atom),
        MathSymbols.Contains => !string.IsNullOrEmpty(text) && text.Contains(atom.VALUE, StringComparison.Ordinal),
        MathSymbols.NotContains => string.IsNullOrEmpty(text) || !text.Contains(atom.VALUE, StringComparison.Ordinal),
        _ => true,
    };

    /// <summary>Looks at the last digit alone.</summary>
    public static bool GetCompareResult_Surplus(double value, HVOMathModel model) =>
        model.VALUE.Length > 0 && model.GetValueStrs().Any(item => value % 10 == Whole(item));

    /// <summary>
    /// A roll passes up to and including its first choice: with `calc_roll=30` a draw of 30 holds
    /// and 31 doesn't. Other numbers must equal a choice exactly, so 3 fits `1|3|5` and 3.5
    /// doesn't.
    /// </summary>
    public static bool GetCompareResult_Equal(string key, double value, HVOMathModel model) =>
        model.VALUE.Length > 0 && (key == RollKey ? value <= Whole(model.GetValueStrs()[0]) : IsAny(key, model, item => value == Whole(item)));

    /// <summary>
    /// Texts must match a choice in full, including case.
    /// </summary>
    public static bool GetCompareResult_Equal(string key, string value, HVOMathModel model) =>
        model.VALUE.Length > 0 && IsAny(key, model, item => value == OnlineParameter.Read(item));

    /// <summary>
    /// Not a plain negation of the equal case: an empty value fails both. For tags it holds only if
    /// the player has none of those listed.
    /// </summary>
    public static bool GetCompareResult_NotEqual(string key, double value, HVOMathModel model) =>
        model.VALUE.Length > 0 && !IsAny(key, model, item => value == Whole(item));

    public static bool GetCompareResult_NotEqual(string key, string value, HVOMathModel model) =>
        model.VALUE.Length > 0 && !IsAny(key, model, item => value == OnlineParameter.Read(item));

    /// <summary>
    /// Test and group are joined before comparing, so the tag must name both, as in `test#group`.
    /// </summary>
    public static bool HasABTestTag(string tag) =>
        HVDUserData.GetInstance().m_ABTestTagList.Any(test => $"{test.Key}{StrategyTexts.TagSeparator}{test.Value}" == tag);

    /// <summary>Some keys ask something of each choice, in place of comparing it.</summary>
    private static bool IsAny(string key, HVOMathModel model, Func<string, bool> fits) => key switch
    {
        TagKey => model.GetValueStrs().Any(HVOPersona.Instance.IsContainsTag),
        AppInstalledKey => model.GetValueStrs().Any(HelvoSDK.UTGetAppInstall),
        // Of several groups only the first counts.
        ABTestKey => HasABTestTag(model.GetValueStrs()[0]),
        _ => model.GetValueStrs().Any(fits),
    };

    /// <summary>
    /// The value isn't split at `|` here. `online_int_5_revive_level` gives 5 as long as no online
    /// value is set.
    /// </summary>
    private static double Threshold(HVOMathModel atom) => HVUtil.ParseIntFloat(OnlineParameter.Read(atom.VALUE));

    private static int Whole(string item) => HVUtil.ParseInt(OnlineParameter.Read(item));
}
