namespace Gridhold.PublisherSdk;

/// <summary>What an item does when the player takes it. The first three are also the kinds of products.</summary>
public enum HVCOPSStyle
{
    inApp = 0,
    inAppUnConsume = 1,
    subscription = 2,
    proContrastive = 3,
    proList = 4,
    loadAds = 5,
    loadRuReview = 6,
    video = 7,
    ngs = 8,
    banner = 9,
    native = 10,
    selfPromtion = 11,
    opsEvent = 12,
    rateInGame = 13,
    rateGame = 14,
    localPush = 15,
    giftCode = 16,
}
