/*
 * Names tags that AddUserTag stores as text in USER_S_TAG, so renaming a member orphans tags
 * already stored.
 */
namespace Gridhold.PublisherSdk;

public enum EnumUserTag
{
    removeAds,
    hasFollowFB,
    hasFollowTW,
}
