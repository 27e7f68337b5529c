namespace Gridhold.PublisherSdk;

/// <summary>The texts of the strategy document: groups in braces, each a key and a value.</summary>
public static partial class HVUtil
{
    private static readonly Dictionary<string, IReadOnlyList<HVOMathModel>> parsed = [];

    public static string GetNull(string? text) => text ?? "";

    /// <summary>Reads `{coin=5},{gem=1}` in its order. Of a key that comes twice the first value stays.</summary>
    public static Dictionary<string, string> ParseDic(string? input)
    {
        var found = new Dictionary<string, string>();
        string rest = input?.Trim() ?? "";
        while (true)
        {
            int open = rest.IndexOf('{', StringComparison.Ordinal);
            int close = rest.IndexOf('}', StringComparison.Ordinal);
            if (open < 0 || close < 1) return found;
            // The group is counted from the start of the text, so a stray blank between two groups shifts its end.
            string group = rest.Substring(open + 1, Math.Min(close - 1, rest.Length - open - 1));
            int separator = group.IndexOf(StrategyTexts.PairSeparator, StringComparison.Ordinal);
            if (separator > 0)
            {
                string key = group[..separator].Trim(), value = group[(separator + 1)..].Trim();
                if (!found.TryAdd(key, value)) HVLog.Log_Error("The key ", key, " comes twice; ignored is ", value);
            }
            if (close + 2 > rest.Length) return found;
            rest = rest[(close + 2)..];
        }
    }

    /// <summary>Reads a condition such as `{u_day>=3},{u_lv_max=5|10}`. What has no symbol is passed over.</summary>
    public static IReadOnlyList<HVOMathModel> ParseMathDic(string? input) => ParseAtoms(input, MathSymbols.All);

    /// <summary>Reads an action, which knows fewer symbols. A text that was read as a condition before stays one.</summary>
    public static IReadOnlyList<HVOMathModel> ParseMath2Dic(string? input) => ParseAtoms(input, MathSymbols.Actions);

    private static IReadOnlyList<HVOMathModel> ParseAtoms(string? input, IReadOnlyList<string> symbols)
    {
        string text = input?.Trim() ?? "";
        if (text.Length == 0) return [];
        if (parsed.TryGetValue(text, out IReadOnlyList<HVOMathModel>? known)) return known;
        var atoms = new List<HVOMathModel>();
        foreach (string piece in text.Split(StrategyTexts.ListSeparator))
        {
            string atom = piece.Length > 1 ? piece[1..^1] : piece;
            foreach (string symbol in symbols)
            {
                int at = atom.IndexOf(symbol, StringComparison.Ordinal);
                if (at <= 0) continue;
                atoms.Add(new HVOMathModel(atom[..at].Trim(), symbol, atom[(at + symbol.Length)..]));
                break;
            }
        }
        return parsed[text] = atoms;
    }
}
