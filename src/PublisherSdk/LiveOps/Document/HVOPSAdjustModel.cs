namespace Gridhold.PublisherSdk;

/// <summary>The name of an event for each store's attribution service.</summary>
public sealed class HVOPSAdjustModel
{
    public string NAME = "", TOKEN_ANDROID = "", TOKEN_IOS = "", TOKEN_AMAZON = "", TOKEN_RUSTORE = "";

    public string? TokenIn(Store store) => store switch
    {
        Store.DT or Store.Android => TOKEN_ANDROID,
        Store.Amazon => TOKEN_AMAZON,
        Store.Rustore => TOKEN_RUSTORE,
        Store.IOS => TOKEN_IOS,
        _ => null,
    };
}
