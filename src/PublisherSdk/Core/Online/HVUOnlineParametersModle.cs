namespace Gridhold.PublisherSdk;

/// <summary>Parameters that the publisher can change without a new version of the game.</summary>
public sealed class HVUOnlineParametersModle
{
    public string newVersion = "";
}
