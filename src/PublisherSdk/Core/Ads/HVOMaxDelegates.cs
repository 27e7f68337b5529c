/*
 * Shapes of the two calls that HVOMaxSDKMgr holds for an ad plug-in.
 */
namespace Gridhold.PublisherSdk;

public delegate void HVOMaxShowAds_Delegate(E_HVOMaxADS _HVOMaxADS);

public delegate bool HVOMaxHasAds_Delegate(E_HVOMaxADS _HVOMaxADS);
