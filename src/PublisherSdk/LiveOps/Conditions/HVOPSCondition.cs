using System.Globalization;

namespace Gridhold.PublisherSdk;

/// <summary>Decides the strategy document's conditions: `{u_day>=3},{u_lv_max=5|10}` holds when each of its atoms does.</summary>
public sealed class HVOPSCondition : SdkService<HVOPSCondition>
{
    /// <summary>Keys that ask something of their value, in place of comparing it.</summary>
    public const string TagKey = "hv_tag", ABTestKey = "u_abtest", AppInstalledKey = "calc_app_installed", RollKey = "calc_roll";

    /// <param name="ht">Values of the event that asks; they win over those of the player.</param>
    public bool AnalyzingCondition(string? condition, IReadOnlyDictionary<string, object>? ht = null)
    {
        foreach (HVOMathModel atom in HVUtil.ParseMathDic(condition))
        {
            (double number, string? text) = Resolve(atom.KEY, ht);
            if (CompareAtom(atom, number, text)) continue;
            HVLog.Log_Strategy_1("It takes ", atom.KEY, atom.SYMBOL, atom.VALUE, ", but it is ", string.IsNullOrEmpty(text) ? Write(number) : text);
            return false;
        }
        return true;
    }

    /// <summary>The value of a name as a text, for reports.</summary>
    public string GetConditionValue(string key, IReadOnlyDictionary<string, object>? ht)
    {
        if (key.Length == 0) return SdkTexts.None;
        (double number, string? text) = Resolve(key, ht);
        if (string.IsNullOrEmpty(text) && number == 0 && ht?.ContainsKey(key) != true) return SdkTexts.None;
        return string.IsNullOrEmpty(text) ? Write(number) : text;
    }

    public static bool CompareAtom(HVOMathModel atom, double number, string? text) => atom.SYMBOL switch
    {
        MathSymbols.Greater => number > Threshold(atom),
        MathSymbols.Less => number < Threshold(atom),
        MathSymbols.AtLeast => number >= Threshold(atom),
        MathSymbols.AtMost => number <= Threshold(atom),
        MathSymbols.Remainder => atom.VALUE.Length > 0 && atom.GetValueStrs().Any(item => number % 10 == Whole(item)),
        MathSymbols.Equal when atom.KEY == RollKey => number <= Whole(atom.GetValueStrs()[0]),
        MathSymbols.Equal => atom.VALUE.Length > 0 && IsAny(atom, number, text),
        MathSymbols.NotEqual => atom.VALUE.Length > 0 && !IsAny(atom, number, text),
        MathSymbols.Contains => !string.IsNullOrEmpty(text) && text.Contains(atom.VALUE, StringComparison.Ordinal),
        MathSymbols.NotContains => string.IsNullOrEmpty(text) || !text.Contains(atom.VALUE, StringComparison.Ordinal),
        _ => true,
    };

    /// <summary>Whether one of the choices in the atom's value fits.</summary>
    private static bool IsAny(HVOMathModel atom, double number, string? text) => atom.KEY switch
    {
        TagKey => atom.GetValueStrs().Any(HVOPersona.Instance.IsContainsTag),
        AppInstalledKey => atom.GetValueStrs().Any(HelvoSDK.UTGetAppInstall),
        // Of several groups only the first counts.
        ABTestKey => HasABTestTag(atom.GetValueStrs()[0]),
        _ when text is not null => atom.GetValueStrs().Any(item => text == OnlineParameter.Read(item)),
        _ => atom.GetValueStrs().Any(item => number == Whole(item)),
    };

    private static bool HasABTestTag(string tag) =>
        HVDUserData.GetInstance().m_ABTestTagList.Any(test => $"{test.Key}{StrategyTexts.TagSeparator}{test.Value}" == tag);

    private static (double Number, string? Text) Resolve(string key, IReadOnlyDictionary<string, object>? ht)
    {
        if (ht?.TryGetValue(key, out object? value) == true)
        {
            return value switch
            {
                string text => (0, text),
                int or float or double => (Convert.ToDouble(value, CultureInfo.InvariantCulture), null),
                _ => (0, null),
            };
        }
        HVOPSUserPortrait portrait = HVOPSUserPortrait.Instance;
        double number = portrait.GetUserPortraitByInt(key);
        if (number == 0) number = portrait.GetUserPortraitByFloat(key);
        return (number, number == 0 ? portrait.GetUserPortraitByStr(key) : null);
    }

    private static double Threshold(HVOMathModel atom) => HVUtil.ParseIntFloat(OnlineParameter.Read(atom.VALUE));

    private static int Whole(string item) => HVUtil.ParseInt(OnlineParameter.Read(item));

    private static string Write(double number) => number.ToString(CultureInfo.InvariantCulture);
}
