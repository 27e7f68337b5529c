/*
 * Calls callbackSucceed at once, before returning, and leaves callbackInterrupted uncalled.
 */
namespace Gridhold;

/// <summary>Rewarded ads.</summary>
public sealed class AdsManager : Singleton<AdsManager>
{
    public void OnVideoAdSkippable(AdData adData, Action callbackSucceed, Action? callbackInterrupted = null) => callbackSucceed();
}
