/*
 * Keeps what the facade's static methods share in one State.Instance, such as IsStarted, which
 * makes a second Init return early.
 */
namespace Gridhold.PublisherSdk;

public sealed partial class HelvoSDK
{
    /// <summary>What is remembered for the whole run of the program.</summary>
    private sealed class State : SdkService<State>
    {
        public readonly Dictionary<(int Code, string Message), string> Answers = [];
        public int NotchHeight;
        public bool IsStarted;
        public INativeBridge? Bridge;
        public dgt_callback? CallBack;
        public HelvoSDK? Facade;
        /// <summary>
        /// EndConsent clears PermissionListener before invoking it, so an answer followed by the
        /// timeout doesn't call it twice.
        /// </summary>
        public onCallback? PermissionListener, CloudLoginListener;
        public onIntCallback? StorageListener, HelpListener;
        public onStrCallback? LatePurchaseListener;
    }
}
