namespace Gridhold.PublisherSdk;

/// <summary>A token for each store.</summary>
public sealed class HVOTokenList
{
    public string ID = "", ANDROID = "", AMAZON = "", IOS = "", DT = "", RUSTORE = "";
}
