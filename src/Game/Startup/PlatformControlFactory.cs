/*
 * Adds the analytics, ads or purchase component to the given object: the Dev type if productMode
 * is DevOffline, the Prod or Android type in any other mode. Nothing is started here; InitManager
 * calls Init on what it gets back.
 */
namespace Gridhold;

/// <summary>Chooses who stands between the game and the publisher's services.</summary>
public static class PlatformControlFactory
{
    public static HVAnalyticsControl CreateHVAnalyticsControl(SceneObject target) => GameConfig.main.productMode == ProductMode.DevOffline
        ? target.AddComponent<DevHVAnalyticsControl>()
        : target.AddComponent<ProdHVAnalyticsControl>();

    public static AdsManager CreateAdsManager(SceneObject target) => GameConfig.main.productMode == ProductMode.DevOffline
        ? target.AddComponent<DevAdsManager>()
        : target.AddComponent<AndroidAdsManager>();

    public static IAPControl CreateIAPControl(SceneObject target) => GameConfig.main.productMode == ProductMode.DevOffline
        ? target.AddComponent<DevIAPControl>()
        : target.AddComponent<AndroidIAPControl>();
}
