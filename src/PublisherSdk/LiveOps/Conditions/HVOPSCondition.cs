using System.Globalization;

namespace Gridhold.PublisherSdk;

/// <summary>Decides the strategy document's conditions: `{u_day>=3},{u_lv_max=5|10}` holds when each of its atoms does.</summary>
public sealed partial class HVOPSCondition : SdkService<HVOPSCondition>
{
    /// <summary>Keys that ask something of their value, in place of comparing it.</summary>
    public const string TagKey = "hv_tag", ABTestKey = "u_abtest", AppInstalledKey = "calc_app_installed", RollKey = "calc_roll";

    /// <param name="ht">Values of the event that asks; they win over those of the player.</param>
    public bool AnalyzingCondition(string? condition, IReadOnlyDictionary<string, object>? ht = null) =>
        AnalyzingCondition(HVUtil.ParseMathDic(condition), ht);

    public bool AnalyzingCondition(IEnumerable<HVOMathModel> atoms, IReadOnlyDictionary<string, object>? ht = null)
    {
        foreach (HVOMathModel atom in atoms)
        {
            (double number, string? text) = Resolve(atom.KEY, ht);
            if (CompareAtom(atom, number, text)) continue;
            HVLog.Log_Strategy_1("It takes ", atom.KEY, atom.SYMBOL, atom.VALUE, ", but it is ", string.IsNullOrEmpty(text) ? Write(number) : text);
            return false;
        }
        return true;
    }

    /// <summary>The value of a name as a text, for reports. What the event leaves empty is taken from the player's record.</summary>
    public string GetConditionValue(string key, IReadOnlyDictionary<string, object>? ht)
    {
        if (key.Length == 0) return SdkTexts.None;
        if (ht?.GetValueOrDefault(key) is string or int or float or double && Write(ht[key]) is { Length: > 0 } told) return told;
        (double number, string? text) = Resolve(key, null);
        return number == 0 ? text ?? SdkTexts.None : Write(number);
    }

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

    private static string Write(object value) => Convert.ToString(value, CultureInfo.InvariantCulture) ?? SdkTexts.None;
}
