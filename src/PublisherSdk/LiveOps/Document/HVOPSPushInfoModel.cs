namespace Gridhold.PublisherSdk;

/// <summary>What a notification says.</summary>
public sealed class HVOPSPushInfoModel
{
    public string title = "", sub_text = "", text = "";
}
