namespace Gridhold.PublisherSdk;

/// <summary>The stores a build can be made for, each with its ad network. The names are those that the native part answers.</summary>
public enum HVCPlatform
{
    uwp,
    rustore_max,
    dt_max,
    amazon_admob,
    amazon_max,
    amazon_cb,
    android_gavelosdk,
    android_yunbu,
    android_topon,
    android_max,
    android_admob,
    ios_gavelosdk,
    ios_msdk,
    ios_topon,
    ios_max,
    ios_admob,
}
