namespace Gridhold.PublisherSdk;

/// <summary>What an ad plug-in can show.</summary>
public enum E_HVOMaxADS
{
    splash = 0,
    ngs = 1,
    video = 2,
}
