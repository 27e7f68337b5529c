namespace Gridhold.PublisherSdk;

/// <summary>Finds what has changed about the player since it was last reported.</summary>
/// <param name="shown">How a value is reported. A change that this doesn't show is none.</param>
internal sealed class AttributeChanges(IReadOnlyList<string> names, Func<object, object> shown)
{
    /// <summary>What counts as reported at first: the values of a new player. The tendencies are always told once.</summary>
    private readonly Dictionary<string, object> reported = new()
    {
        ["u_tend_iap"] = -1000,
        ["u_tend_ad_video"] = -1000,
        ["u_tend_ad_ngs"] = -1000,
    };

    /// <summary>The changed fields by name, which count as reported from now on.</summary>
    public Dictionary<string, object> Take()
    {
        Dictionary<string, object> changes = [];
        HVDUserData data = HVDUserData.GetInstance();
        foreach (string name in names)
        {
            object value = UserAttributes.Read(data, name);
            object before = reported.GetValueOrDefault(name) ?? Zero(value);
            if (shown(value).Equals(shown(before))) continue;
            changes[name] = shown(value);
            reported[name] = value;
        }
        return changes;
    }

    private static object Zero(object like) => like switch
    {
        string => SdkTexts.None,
        double => 0d,
        _ => 0,
    };
}
