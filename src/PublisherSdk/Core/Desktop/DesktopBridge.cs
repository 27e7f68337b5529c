using System.Globalization;
using Newtonsoft.Json.Linq;

namespace Gridhold.PublisherSdk;

/// <summary>
/// The native side of a desktop, where there are no ads and no store. The game stands in for both: it shows something in
/// place of a video, and asks before a purchase. All that has no place on a desktop is answered with no or nothing.
/// </summary>
public sealed partial class DesktopBridge : INativeBridge
{
    private DesktopArchive? archive;
    private string archiveStatus = "";

    public DesktopBridge()
    {
        App.PauseChanged += static isPaused => Tell(isPaused ? HCode.EV_KEY_HOME : HCode.EV_KEY_HOME_RESUME);
        App.Quitting += static () => Tell(HCode.EV_KEY_HOME);
    }

    /// <summary>Shows what stands for a video, and then tells whether the player stayed to its end.</summary>
    public Action<Action<bool>> ShowVideo { get; init; } = static end => end(false);

    /// <summary>Asks whether a product shall be bought, and then tells the answer.</summary>
    public Action<string, Action<bool>> AskToBuy { get; init; } = static (_, answer) => answer(false);

    /// <summary>Whether developers may look inside: the SDK then keeps a log of its decisions.</summary>
    public bool IsDebug { get; init; }

    public string PrivacyPage { get; init; } = "";

    public string TermsPage { get; init; } = "";

    private DesktopArchive Archive => archive ??= new DesktopArchive();

    public string Invoke(int code, string message, string message2)
    {
        if (later.TryGetValue(code, out string? text)) TellNextFrame(code, text);
        switch (code)
        {
            case AD_V_SHOW:
                InNextFrame(() => PlayVideo(code));
                break;
            case IAP_BUY:
                InNextFrame(() => Sell(message));
                break;
            case OP_OPEN_URL or OP_OPEN_URL_IN_GAME:
                Device.OpenLink(message);
                break;
            case OP_OPEN_PRIVACY when PrivacyPage.Length > 0:
                Device.OpenLink(PrivacyPage);
                break;
            case OP_OPEN_TERMS when TermsPage.Length > 0:
                Device.OpenLink(TermsPage);
                break;
            case OP_MAIL:
                var mail = JObject.Parse(message);
                Device.OpenMail($"{mail["email"]}", $"{mail["title"]}", $"{mail["text"]}");
                break;
            case UT_COPY_TO_CLIP:
                Device.CopyText(message);
                break;
            case CLOUD_ARCHIVE_SET_DATA or CLOUD_ARCHIVE_SAVE_LOCAL:
                Archive.Set(message, message2);
                break;
            case CLOUD_ARCHIVE_SET_STATUS:
                archiveStatus = message;
                break;
        }
        return code switch
        {
            UT_GET_GAME_DEBUG => IsDebug ? SdkTexts.Yes : SdkTexts.No,
            CLOUD_ARCHIVE_GET_DATA or CLOUD_ARCHIVE_GET_LOCALDATA => Archive.Get(message),
            CLOUD_ARCHIVE_GET_GAME_STORAGE => Archive.All,
            CLOUD_ARCHIVE_GET_STATUS => archiveStatus,
            _ => atOnce.GetValueOrDefault(code)?.Invoke() ?? SdkTexts.None,
        };
    }

    private static void Tell(int code, string text = "") =>
        HelvoSDK.PlatformCallBack(string.Create(CultureInfo.InvariantCulture, $"{code},{text}"));

    private static void TellNextFrame(int code, string text) => InNextFrame(() => Tell(code, text));

    /// <summary>Never answers from inside the question: whoever asks may not be ready yet.</summary>
    private static void InNextFrame(Action action)
    {
        Wait().Forget();

        async Task Wait()
        {
            await Delay.Frame();
            action();
        }
    }

    private void PlayVideo(int code)
    {
        Tell(code, SdkTexts.AdShown);
        Tell(HCode.EV_VIDEO_START);
        ShowVideo(isSeen =>
        {
            Tell(HCode.EV_VIDEO_COMPLTE);
            Tell(code, isSeen ? SdkTexts.AdSuccess : SdkTexts.AdFailed);
        });
    }

    private void Sell(string product)
    {
        Tell(IAP_BUY, SdkTexts.Asking);
        AskToBuy(product, isBought =>
        {
            Tell(IAP_BUY, isBought ? SdkTexts.Yes : SdkTexts.Canceled);
            if (isBought) Tell(EV_IAP_SUCCESS, $"{SdkTexts.Yes}%{product}%{Guid.NewGuid():N}");
        });
    }
}
