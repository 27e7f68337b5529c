namespace Gridhold.PublisherSdk;

/// <summary>An item that was chosen for a place in the game. Whoever got it shows it, and takes it when the player does.</summary>
public sealed partial class HVOPSItem(string node, HVOPSItemModel? model)
{
    public string m_Node { get; } = node;

    /// <summary>The parameters of the request that it was first chosen for.</summary>
    public string m_OpsNodeParams { get; init; } = "";

    /// <summary>What the game added when it was last shown. All reports carry it.</summary>
    public string? m_OpsExtraParams { get; private set; }

    public HVOPSItemModel? m_HVOPSItemModel { get; } = Claim(node, model);

    internal Dictionary<string, object>? ExtraSets => m_OpsExtraParams is null ? null : new Dictionary<string, object> { ["ops_extra_params"] = m_OpsExtraParams };

    /// <summary>Counts that the player sees it.</summary>
    public void ActionShow(string? opsExtraParams = null)
    {
        if (m_HVOPSItemModel is not { } item) return;
        m_OpsExtraParams = opsExtraParams;
        if (State is { } state)
        {
            state.isExecuteOnce = true;
            state.showCount++;
        }
        HVLog.Log_Strategy_Color(2, item.ID, " is shown");
        HVOPersona.Instance.SetShowByNode(m_Node);
        HVDEvent.Instance.onOpsShow(item.ID, item.ACTION, m_Node, m_OpsNodeParams, ExtraSets);
    }

    /// <summary>Does what the item is for: plays the ad, sells the product, opens the link.</summary>
    /// <param name="callback">Hears the name of an <see cref="HVResultAdType"/>, or the answer to a gift code.</param>
    /// <param name="array_Args">For a banner whether it is at the bottom; for a native ad its width, height and place.</param>
    /// <returns>False when nothing has begun: then the callback stays silent for good.</returns>
    public bool ActionClick(onStrCallback? callback = null, object[]? array_Args = null)
    {
        HVOPSItemModel? item = m_HVOPSItemModel?.Style == HVCOPSStyle.proList ? GetHVOPSItem()?.m_HVOPSItemModel : m_HVOPSItemModel;
        if (item is null || HelvoSDK.GetInstance() is not { } host)
        {
            callback?.Invoke(SdkTexts.None);
            return true;
        }
        if (!item.IsCloseByAction() && HVDUserData.GetInstance().GetEffectiveTime(item.GROUP)?.times >= item.TimesAction())
        {
            HVLog.Log_Strategy_Color(3, item.ID, " was taken often enough");
            return false;
        }
        HVLog.Log_Strategy_Color(3, item.ID, " is taken");
        HVDEvent.Instance.onOpsClick(item.ID, item.ACTION, m_Node, m_OpsNodeParams, ExtraSets);
        return new HVOPSClick(this, item, host, callback).Run(array_Args ?? []);
    }

    public bool ActionClick(onBoolCallback callback) => ActionClick(result => callback(result == nameof(HVResultAdType.success)));

    public bool ActionClick(onAdCallback callback) => ActionClick(result =>
    {
        if (Enum.TryParse(result, out HVResultAdType type)) callback(type);
    });

    // The item's entry always names the place that it was last chosen for.
    private static HVOPSItemModel? Claim(string node, HVOPSItemModel? model)
    {
        model?.NODE = node;
        return model;
    }
}
