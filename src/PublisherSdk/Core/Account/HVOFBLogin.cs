/*
 * Gives HVOLogin the Facebook token and prompt, and adds a sign-out that depends on an upload.
 */
namespace Gridhold.PublisherSdk;

public sealed class HVOFBLogin : HVOLogin<HVOFBLogin>
{
    protected override bool WasLoggedIn => HVOFBLoginNew.Instance.IsLogin();

    protected override string Token => HVOFBLoginNew.Instance.GetToken();

    /// <summary>Logs out once the player's archive is safe in the cloud. The callback hears whether it is.</summary>
    public void SignOut(onBoolCallback? action)
    {
        var waits = new HVOLoginUtil();
        bool isWaiting = true;
        HelvoSDK.ShellLoading(true);
        // The timeout and the upload both call End, and the first one wins. After 8 seconds
        // without an answer the callback hears false and the player stays logged in, even if the
        // upload succeeds later.
        waits.GetFBTimeOut(() => End(false), PATIENCE);
        HelvoSDK.CloudArchiveUpload(End);

        void End(bool isSafe)
        {
            if (!isWaiting) return;
            isWaiting = false;
            waits.StopTimeOut();
            HelvoSDK.ShellLoading(false);
            if (isSafe) HVOFBLoginNew.Forget();
            action?.Invoke(isSafe);
        }
    }

    protected override void AskProvider(Action<bool> onAnswer) => HVOFBLoginNew.Instance.FBLogin(onAnswer);
}
