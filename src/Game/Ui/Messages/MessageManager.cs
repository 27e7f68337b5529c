/*
 * Turns requests for a message into MsgArgs and sends them out as an event; UIMessage hears it and
 * builds the box from the template named in target. Texts are looked up here, so the boxes get
 * finished content and not keys. Init subscribes to failed saves and must run before they can be
 * reported to the player.
 */
namespace Gridhold;

/// <summary>Asks for message boxes.</summary>
public sealed class MessageManager : Singleton<MessageManager>
{
    /// <summary>
    /// Nothing here sets it back, so the message comes once in the life of this object.
    /// </summary>
    private bool isSaveFailureTold;

    public void Init() => EventManager.StartListening<EventArgs>(EventNameSave.EVENT_SAVE_FAILED, OnSaveFailed);

    public void OnLoading()
    {
        Log.Info("=== MessageManager: on loading ===");
        OnShowMessage(new MsgArgs { target = "msg_loading" });
    }

    /// <summary>
    /// Both the open loading box and UIMessage listen: the box closes itself, and UIMessage notes
    /// the end for a box that is still being built.
    /// </summary>
    public void CloseLoading() => EventManager.TriggerEvent(EventNameMsg.EVENT_MESSAGE_CLOSE_LOADING_UI);

    public void OnGenericMessage(string contentKey) =>
        OnShowMessage(new MsgArgs { target = "msg_generic", content = GetContentText(contentKey) });

    /// <summary>
    /// MsgUpdateArgs is a MsgArgs, so the two versions travel with the same event and reach the box
    /// through its Init.
    /// </summary>
    public void OnUpdate(string contentKey, string currentVersion, string targetVersion) => OnShowMessage(new MsgUpdateArgs
    {
        target = "msg_update",
        content = GetContentText(contentKey),
        currentVersion = currentVersion,
        targetVersion = targetVersion,
    });

    /// <summary>
    /// Differs from OnConfrim only in the template; a null action leaves a box that just closes
    /// when confirmed.
    /// </summary>
    public void OnWarning(string contentKey, Action? onConfirm) =>
        OnShowMessage(new MsgArgs { target = "msg_warning", content = GetContentText(contentKey), onConfrim = onConfirm });

    public void OnConfrim(string contentKey, Action? onConfirm) =>
        OnShowMessage(new MsgArgs { target = "msg_confirm", content = GetContentText(contentKey), onConfrim = onConfirm });

    public void OnTimeout() => OnShowMessage(new MsgArgs { target = "msg_timeout" });

    /// <summary>The game couldn't start. There is nothing to go on with, only another try.</summary>
    public void OnStartFailed(Action onTryAgain) =>
        OnShowMessage(new MsgArgs { target = "msg_start_failed", content = GetContentText("msg/msg_start_failed"), onConfrim = onTryAgain });

    public void OnShowMessage(MsgArgs args) => EventManager.TriggerEvent(EventNameMsg.EVENT_MESSAGE_UI, args);

    public void OnIAPSucceed() { }

    public void OnIAPFailed()
    {
        // Loading is ended first, so its box doesn't stay up together with the failure message.
        CloseLoading();
        OnGenericMessage("msg/iap_failure");
    }

    /// <summary>Every save would fail for the same reason; the player hears of it once.</summary>
    private void OnSaveFailed(EventArgs args)
    {
        if (isSaveFailureTold) return;
        // Set before the message goes out, so a further failure during the call is already
        // ignored.
        isSaveFailureTold = true;
        OnGenericMessage("msg/msg_save_failed");
    }

    /// <summary>
    /// No key means no text. The check keeps null away from the lookup, which would throw, and
    /// spares an empty key the error log.
    /// </summary>
    private static string GetContentText(string contentKey) =>
        string.IsNullOrEmpty(contentKey) ? "" : LocalizationUtility.GetLocalization(contentKey);
}
