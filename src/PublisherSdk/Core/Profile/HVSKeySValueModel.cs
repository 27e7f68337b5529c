namespace Gridhold.PublisherSdk;

/// <summary>A text under a text.</summary>
public sealed class HVSKeySValueModel(string key, string value)
{
    public string key = key;
    public string value = value;
}
