namespace Gridhold.PublisherSdk;

public static class HVUVersion
{
    /// <summary>The version of the SDK, not of the game.</summary>
    public const string m_HelvoSDKVersion = "1.0.0";
}
