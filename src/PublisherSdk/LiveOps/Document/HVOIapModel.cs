namespace Gridhold.PublisherSdk;

/// <summary>A product, with its name in each store. The price is a text: "4.99" is not "4.990".</summary>
public sealed class HVOIapModel
{
    public string TYPE = "", PRICE = "", ANDROID = "", AMAZON = "", IOS = "", DT = "", RUSTORE = "", WINDOWS = "", RESTORE_ITEM = "";

    /// <summary>The product's name in this store, or none where the store isn't known.</summary>
    public string? IdIn(Store store) => store switch
    {
        Store.DT => DT,
        Store.Amazon => AMAZON,
        Store.Rustore => RUSTORE,
        Store.Windows => WINDOWS,
        Store.Android => ANDROID,
        Store.IOS => IOS,
        _ => null,
    };
}
