/*
 * Holds the lines that the README prints: AnotherGameTests cuts out the text between the two
 * markers, searches for it in the README and then runs it, so a change here has to be made there
 * too.
 */
using Gridhold.PublisherSdk;

namespace Gridhold.Tests.PublisherSdk;

/// <summary>What the SDK's README shows to the developer of another game.</summary>
internal static class FirstSteps
{
    // README
    public static void Start()
    {
        HelvoSDK.Bridge = new DesktopBridge { ShowVideo = end => end(true), AskToBuy = (product, answer) => answer(true) };
        HelvoSDK.Init(cloudKeys: "");
    }

    public static void Lose(Action revive, Action giveUp)
    {
        HVDEvent.Instance.onLvFailed();
        HelvoSDK.AdVideoShow("v_revive", isSeen => (isSeen ? revive : giveUp)());
    }

    public static void BuyGems(Action<int> give) => HelvoSDK.IapBuy("4.99", "inApp", (bool isPaid) => give(isPaid ? 500 : 0), "gems_500");
    // README
}
