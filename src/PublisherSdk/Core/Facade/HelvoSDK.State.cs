namespace Gridhold.PublisherSdk;

public sealed partial class HelvoSDK
{
    /// <summary>What is remembered for the whole run of the program.</summary>
    private sealed class State : SdkService<State>
    {
        public readonly Dictionary<(int Code, string Message), string> Answers = [];
        public INativeBridge? Bridge;
        public dgt_callback? CallBack;
        public HelvoSDK? Facade;
        public onCallback? PermissionListener;
        public onIntCallback? StorageListener, HelpListener;
        public onStrCallback? LatePurchaseListener;
    }
}
