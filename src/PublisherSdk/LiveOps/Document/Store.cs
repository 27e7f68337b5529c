namespace Gridhold.PublisherSdk;

/// <summary>Where the game was bought.</summary>
public enum Store
{
    Unknown,
    DT,
    Amazon,
    Rustore,
    Windows,
    Android,
    IOS,
}
