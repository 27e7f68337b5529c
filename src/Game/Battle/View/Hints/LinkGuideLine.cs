namespace Gridhold;

/// <summary>A line from a held brick to its partner.</summary>
public sealed class LinkGuideLine : Singleton<LinkGuideLine>
{
    public void SetUpgradeGearPos(LinkGuideLineArgs args) { }

    public void CloseUpgradeGearLine() { }
}
