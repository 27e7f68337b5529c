/*
 * Finds faults in the nodes, items and products of the strategy, yielding one message per fault
 * and nothing for a sound entry. StartCheckout hands NodeFaults, ItemFaults and ProductFaults to
 * Check, which runs them entry by entry and records what they yield. References to other entries
 * are looked up in HVOPStrategy.Instance, so the document under check must be the one loaded
 * there.
 */
namespace Gridhold.PublisherSdk;

/// <summary>Nodes, items and products.</summary>
public sealed partial class HVOAutoCheckout
{
    /// <summary>The only key that the parameters of a node are given under.</summary>
    private const string ParametersKey = "params";

    /// <summary>
    /// The caps whose value is the name of another node; CalculationFaults wants a whole number for
    /// the rest.
    /// </summary>
    private static readonly string[] nodeReferences = [nameof(HVCOPSCalculation.glPart), nameof(HVCOPSCalculation.defaultFill)];

    private static IEnumerable<string> NodeFaults(HVOPSNodeModel node)
    {
        // A nameless node gets this one message, and its other texts aren't looked at.
        if (string.IsNullOrWhiteSpace(node.NODE)) return ["it has no name"];
        return [.. ParametersFaults(node), .. ConditionFaults(node.CONDITION, isNode: true), .. CalculationFaults(node), .. ChoiceFaults(node)];
    }

    private static IEnumerable<string> ParametersFaults(HVOPSNodeModel node)
    {
        IReadOnlyList<HVOMathModel> atoms = HVUtil.ParseMathDic(node.NODE_PARAMS);
        // Blank parameters are allowed, but text that parses to no atom at all is reported here,
        // as the key check below would pass over it in silence.
        if (atoms.Count == 0 && node.NODE_PARAMS.Trim().Length > 0) return [$"the parameters {node.NODE_PARAMS} say nothing"];
        return atoms.Where(static atom => atom.KEY != ParametersKey).Select(static atom => $"parameters are called {ParametersKey}, not {atom.KEY}");
    }

    private static IEnumerable<string> CalculationFaults(HVOPSNodeModel node)
    {
        // Each atom gets at most one message, from the first test it fails: known cap, then equals
        // sign, then value. So glPart=5 isn't taken as a number but looked up as a node called 5.
        foreach (HVOMathModel atom in HVUtil.ParseMathDic(node.CALCULATION))
        {
            if (!Enum.GetNames<HVCOPSCalculation>().Contains(atom.KEY)) yield return $"there is no cap {atom.KEY}";
            else if (atom.SYMBOL != MathSymbols.Equal) yield return $"{atom.KEY} takes =, not {atom.SYMBOL}";
            else if (!nodeReferences.Contains(atom.KEY) && !HVUtil.IsInt(atom.VALUE)) yield return $"{atom.KEY} takes a number, not {atom.VALUE}";
            else if (nodeReferences.Contains(atom.KEY) && HVOPStrategy.Instance.GetOPSNodeByName(atom.VALUE) is null) yield return $"there is no node {atom.VALUE}";
        }
    }

    private static IEnumerable<string> ChoiceFaults(HVOPSNodeModel node)
    {
        if (string.IsNullOrWhiteSpace(node.STRATEGY)) yield return "it has nothing to choose from";
        foreach (HVOMathModel atom in HVUtil.ParseMathDic(node.STRATEGY))
        {
            // ShowNothing is a choice of its own and has no item behind it, so it is exempt from
            // the lookup but still needs a weight.
            bool isKnown = atom.KEY == StrategyTexts.ShowNothing || HVOPStrategy.Instance.GetOPSItemByName_2(atom.KEY) is not null;
            if (!isKnown) yield return $"there is no item {atom.KEY}";
            else if (atom.SYMBOL != MathSymbols.Equal || !HVUtil.IsInt(atom.VALUE)) yield return $"{atom.KEY} has no weight";
        }
    }

    private static IEnumerable<string> ItemFaults(HVOPSItemModel item)
    {
        if (item.ID.Length == 0) yield return "it has no id";
        foreach (string fault in ConditionFaults(item.CONDITION)) yield return fault;
        foreach (string text in (string[])[item.INFO, item.ITEM])
        {
            // An empty text passes; one that has content but parses to no entries is a fault.
            if (text.Length > 0 && HVUtil.ParseDic(text).Count == 0) yield return $"{text} can't be read";
        }

        // The price test leans on the order of HVCOPSStyle: whatever is declared up to
        // subscription needs a price, so moving or inserting a style there changes this rule.
        if (item.Style is not { } style) yield return $"there is no style {item.ACTION}";
        else if (style <= HVCOPSStyle.subscription && item.PRICE.Length == 0) yield return $"{style} needs a price";
        else if (style == HVCOPSStyle.proContrastive && item.GetItem().Keys.FirstOrDefault(static id => HVOPStrategy.Instance.GetOPSItemByName_2(id) is null) is { } missing) yield return $"there is no item {missing}";

        if (item.GROUP.Length == 0) yield return "without a group it is never offered";
        if (item.TIME_ZONE is not ("" or StrategyTexts.Utc)) yield return $"{item.TIME_ZONE} is no time zone";
        // An empty time reads as TimeForm.None and passes, and hour9 passes with 0 minutes, but
        // week_1 lacks its hour, reads as null and is reported.
        if (TimeText.Read(item.OPS_OPEN_TIME) is null) yield return $"it can't open at {item.OPS_OPEN_TIME}";
        if (TimeText.Read(item.OPS_CLOSE_TIME) is null) yield return $"it can't close at {item.OPS_CLOSE_TIME}";
        foreach (string number in (string[])[item.OPS_DURATION, item.LOOP_CD, item.TIMES_ACTION, item.TIMES_SHOW])
        {
            if (!IsOptionalInt(number)) yield return $"{number} is no number";
        }
        foreach (string flag in (string[])[item.IS_LOOP, item.IS_CLOSE_BY_ACTION, item.IS_FILTER])
        {
            if (!IsOptionalOff(flag)) yield return $"{flag} is neither empty nor {StrategyTexts.Off}";
        }
    }

    private static IEnumerable<string> ProductFaults(HVOIapModel product)
    {
        bool isLasting = product.TYPE is nameof(HVCOPSStyle.inAppUnConsume) or nameof(HVCOPSStyle.subscription);
        if (!isLasting && product.TYPE != nameof(HVCOPSStyle.inApp)) yield return $"there is no kind of product {product.TYPE}";
        if (!HVUtil.IsFloat(product.PRICE)) yield return $"{product.PRICE} is no price";
        if (isLasting && product.RESTORE_ITEM.Length == 0) yield return "what lasts needs something to restore";
        // The search meets the product itself at the latest, so First finds something for any
        // entry of this list. The first of several with the same type and price is left
        // unreported. Prices are compared as text, so 1.5 and 1.50 count as different.
        HVOIapModel first = HVOPStrategy.Instance.GetIAPList().First(other => other.TYPE == product.TYPE && other.PRICE == product.PRICE);
        if (first != product) yield return $"a second {product.TYPE} has this price";
    }
}
