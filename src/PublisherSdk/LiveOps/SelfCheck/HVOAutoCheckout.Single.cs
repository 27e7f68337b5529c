namespace Gridhold.PublisherSdk;

/// <summary>Checks of single texts, for tools that write strategies.</summary>
public sealed partial class HVOAutoCheckout
{
    /// <summary>Looks at the parameters that a rule sends, such as `{level=u_lv_max}`.</summary>
    public HVOConditionErrorModel CheckoutFormat(string action) =>
        HVOConditionErrorModel.Of(string.IsNullOrWhiteSpace(action) ? ["there is no action"] : ParameterFaults(action));

    /// <summary>Looks at a change of the player's record, where a number is one number and no choice.</summary>
    public HVOConditionErrorModel Checkout_EventList_ACTION(string action) => HVOConditionErrorModel.Of(
        [.. ConditionFaults(action), .. HVUtil.ParseMathDic(action).Where(IsChoiceOfNumbers).Select(static atom => $"{atom.VALUE} is no value for {atom.KEY}")]);

    /// <summary>The moment that a text means from now on; 0 for none.</summary>
    public long GetOPSInitTime(bool isLocalZone, string opsTime) => HVOPSLoopType.GetOPSInitTime(isLocalZone, opsTime);

    private static bool IsChoiceOfNumbers(HVOMathModel atom) =>
        atom.GetValueStrs().Length > 1 && HVDUserData.FindProfileField(atom.KEY)?.FieldType is { } type && (type == typeof(int) || type == typeof(long));

    /// <summary>What a check has found.</summary>
    public sealed record HVOConditionErrorModel(bool isSuccess, string errorMgs)
    {
        internal static HVOConditionErrorModel Of(IEnumerable<string> faults) =>
            faults.FirstOrDefault() is { } fault ? new(false, fault) : new(true, "");
    }
}
