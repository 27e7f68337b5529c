namespace Gridhold.PublisherSdk;

/// <summary>What a link is for.</summary>
public sealed class HVDLConfig
{
    public string type = "", value = "";
}
