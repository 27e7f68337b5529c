namespace Gridhold.PublisherSdk;

/// <summary>Whether the texts in the document say something that the live operations understand.</summary>
public sealed partial class HVOAutoCheckout
{
    /// <summary>Names under which a node's condition may ask for more than the player's record holds.</summary>
    private static readonly string[] computedPrefixes = [HVOPSUserPortrait.StatePrefix, "calc_"];

    /// <summary>A condition about the player. Those of nodes may also name computed values and online parameters.</summary>
    private static IEnumerable<string> ConditionFaults(string text, bool isNode = false)
    {
        foreach (HVOMathModel atom in HVUtil.ParseMathDic(text))
        {
            bool isComputed = isNode && computedPrefixes.Any(prefix => atom.KEY.StartsWith(prefix, StringComparison.Ordinal));
            Type? type = HVDUserData.FindProfileField(atom.KEY)?.FieldType;
            if (type is null && !isComputed) yield return $"nothing about the player is called {atom.KEY}";
            else if (!IsSymbol(atom)) yield return $"{atom.SYMBOL} can't be used here";
            else if (!IsValue(type, atom, isNode)) yield return $"{atom.VALUE} is no value for {atom.KEY}";
        }
    }

    /// <summary>A condition or action about the values of an event, which may have any name.</summary>
    private static IEnumerable<string> ParameterFaults(string text)
    {
        foreach (HVOMathModel atom in HVUtil.ParseMathDic(text))
        {
            if (!IsPlain(atom.KEY) || !IsPlain(atom.VALUE)) yield return $"{atom.KEY}{atom.SYMBOL}{atom.VALUE} lacks a half or a brace";
            else if (!IsSymbol(atom)) yield return $"{atom.SYMBOL} can't be used here";
        }
    }

    private static bool IsValue(Type? type, HVOMathModel atom, bool mayBeOnline)
    {
        if (type == typeof(float) || type == typeof(double)) return HVUtil.IsFloat(atom.VALUE);
        if (type != typeof(int) && type != typeof(long)) return true;
        return (mayBeOnline && OnlineParameter.IsOnLineP(atom.VALUE)) || atom.GetValueStrs().All(HVUtil.IsInt);
    }

    // A random pick means something in an action of the SDK's own only.
    private static bool IsSymbol(HVOMathModel atom) => atom.SYMBOL != MathSymbols.RandomPick;

    private static bool IsPlain(string text) => text.Length > 0 && !text.Contains('{') && !text.Contains('}');

    private static bool IsOptionalInt(string text) => text.Length == 0 || HVUtil.IsInt(text);

    private static bool IsOptionalOff(string text) => text is "" or StrategyTexts.Off;

    private static bool IsOnOrOff(string text) => text is StrategyTexts.On or StrategyTexts.Off;
}
