namespace Gridhold.PublisherSdk;

/// <summary>How an ad went, by the words in which the native part tells it.</summary>
public enum E_HVOAdsType
{
    show = 0,
    cancel = 1,
    click = 2,
    success = 3,
}
