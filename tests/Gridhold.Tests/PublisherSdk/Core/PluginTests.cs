/*
 * Checks that once a plug-in assembly is named, revenue calls and remote configuration go to a
 * class found there and not to the native bridge. The test names its own assembly, so the SDK's
 * calls end in the `Firebase` class below, whose static list is what the assertions read.
 */
using Gridhold.PublisherSdk;

namespace Gridhold.Tests.PublisherSdk
{
    /// <summary>Analytics through a plug-in beside the game. This assembly is the plug-in.</summary>
    public sealed class PluginTests : SdkTest
    {
        [Fact]
        public void Revenue_goes_to_the_plug_in_and_no_longer_to_the_native_part()
        {
            HelvoSDK.GetInstance()!.m_IsShellFirebase = true;
            HVOFirebaseMgr.Instance.LogEvent("lost");
            HVUDllInvoke.Instance.Plugin = "Gridhold.Tests";
            // The list is static and outlives a test, so it is emptied before the calls that are
            // compared.
            HelvoPlugin.Firebase.Heard.Clear();

            HVOFirebaseMgr.Instance.PostEventSubRenewal("iap", 4.99, "USD");
            // `Firebase` below has no method of this name, so the call must pass without an
            // exception and without falling back to the bridge.
            HVOFirebaseMgr.Instance.GaFirebaseIapRevenue("missing", 1);

            Assert.Equal(["iap 4.99 USD"], HelvoPlugin.Firebase.Heard);
            Assert.Equal(3, HVOFirebaseMgr.Instance.GetHighPurchase());
            Assert.DoesNotContain(Bridge.Calls, static call => call.Code is HInternalCode.FIR_EVENT_SUB_RENEWAL or HInternalCode.GA_FIREBASE_EVENT);
        }
    }
}

namespace HelvoPlugin
{
    public sealed class Firebase
    {
        public static List<string> Heard { get; } = [];

        public void PostEventSubRenewal(string name, double value, string currency) => Heard.Add(FormattableString.Invariant($"{name} {value} {currency}"));

        public string GetRemoteConfig(string key, string defaultValue) => key == "high_purchase" ? "3" : defaultValue;
    }
}
