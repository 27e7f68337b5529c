namespace Gridhold.PublisherSdk;

/// <summary>
/// Tells a game that has an analytics of its own what has changed about the player. It keeps its own account, so the SDK's
/// reports miss nothing.
/// </summary>
public sealed class HVDUserAttributeMgr : SdkService<HVDUserAttributeMgr>
{
    /// <summary>Numbers with decimals are told as texts.</summary>
    private readonly AttributeChanges changes = new(
        [.. UserAttributes.Watched, nameof(HVDUserData.u_res_list)],
        static value => value is double number ? HVUtil.GetFloatByEASPro(number) : value);

    /// <summary>The fields that have changed since the last call, by name.</summary>
    public Dictionary<string, object> GetUserAttribute() => changes.Take();

    /// <summary>The same under another name: both share one account.</summary>
    public Dictionary<string, object> GetUserAttribute2() => changes.Take();
}
