namespace Gridhold;

/// <summary>The places where an ad or an offer may be shown. The names go to the publisher's services.</summary>
public enum HVCOPSNode
{
    ad_banner = 0,
    ad_native = 1,
    ad_load = 2,
    n_lvComplete = 3,
    v_revive = 4,
    v_expandPurchase = 5,
    v_BrickRefresh = 6,
    v_BrickUpgrade = 7,
    v_expand = 8,
    v_unlockAllSkills = 9,
    v_getHighBrick = 10,
    v_rewardDouble = 11,
    v_marketExchange = 12,
    v_UnlockBrick = 13,
    v_slotsFree = 14,
    v_getLife = 15,
}
