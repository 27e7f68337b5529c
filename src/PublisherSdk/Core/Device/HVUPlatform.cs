namespace Gridhold.PublisherSdk;

/// <summary>What a build counts as where nobody says otherwise.</summary>
public static class HVUPlatform
{
    public static HVCPlatform m_HVCPlatform { get; set; } = HVCPlatform.android_max;
}
