namespace Gridhold.PublisherSdk;

/// <summary>Tells by the platform's name which store's products are sold.</summary>
public static class Stores
{
    public static Store Current =>
        HelvoSDK.UTIsDT() ? Store.DT
        : HelvoSDK.UTIsAmazon() ? Store.Amazon
        : HelvoSDK.UTIsRustore() ? Store.Rustore
        : HelvoSDK.UTIsWindows() ? Store.Windows
        : HelvoSDK.UTIsAndroid() ? Store.Android
        : HelvoSDK.UTIsIOS() ? Store.IOS
        : Store.Unknown;
}
