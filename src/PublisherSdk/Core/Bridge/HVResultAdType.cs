/*
 * Tells how an ad ended; AdVideoShow answers fail when no item plays.
 */
namespace Gridhold.PublisherSdk;

public enum HVResultAdType
{
    unknown = 0,
    noAds = 1,
    fail = 2,
    success = 3,
}
