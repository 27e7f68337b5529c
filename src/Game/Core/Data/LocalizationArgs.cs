namespace Gridhold;

/// <summary>A text in the current language.</summary>
public sealed class LocalizationArgs
{
    public string key = "";
    public string content = "";

    /// <summary>Keys of texts that fill the first placeholders.</summary>
    public List<string>? mappingList;
}
