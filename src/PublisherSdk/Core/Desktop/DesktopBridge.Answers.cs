/*
 * Two static tables hold the desktop's answers by call code, and Invoke consults both. A code
 * found in later gets its fixed text through Tell a frame afterwards, while the call itself still
 * returns at once, with SdkTexts.None if atOnce doesn't list the code. The debug flag and the
 * archive are answered in Invoke, because they belong to the instance. VersionCode weighs the
 * parts of the version: "1.2" has no build, which reads as -1 and is raised to 0, so it gives
 * 10200.
 */
using System.Globalization;

namespace Gridhold.PublisherSdk;

/// <summary>What a desktop knows of itself. What isn't listed is answered with an empty text.</summary>
public sealed partial class DesktopBridge
{
    private static readonly Dictionary<int, Func<string>> atOnce = new()
    {
        // One store for all desktops, so that they share their products and offers.
        [UT_GET_SDK_PLATFORM] = static () => HVUPlatform.m_HVCPlatform.ToString(),
        [UT_GET_LANGUAGE] = static () => Device.Language,
        [UT_GET_LANGUAGE_CODE] = static () => Device.Language,
        [UT_GET_COUNTRY_CODE] = static () => Device.Region,
        [UT_GET_VERSION_NAME] = static () => Device.AppVersion,
        [UT_GET_VERSION_CODE] = VersionCode,
        [UT_GET_TOTAL_MEMORY] = static () => (GC.GetGCMemoryInfo().TotalAvailableMemoryBytes >> 20).ToString(CultureInfo.InvariantCulture),
        [UT_GET_SYSTEM_VERTSION] = static () => Environment.OSVersion.VersionString,
        [UT_GET_CLIP_TEXT] = static () => Clipboard.Text,
        [AD_V_HAS] = static () => SdkTexts.Yes,
    };

    /// <summary>What is told in the next frame, because whoever asks waits for it.</summary>
    private static readonly Dictionary<int, string> later = new()
    {
        [AD_N_SHOW] = SdkTexts.AdFailed,
        [AD_SPLASH_SHOW] = SdkTexts.AdFailed,
        [IAP_RESTORE] = SdkTexts.None,
        [OP_SHARE] = SdkTexts.No,
        [OP_FB_FOLLOW] = SdkTexts.No,
        [FB_LOGIN] = """{"result":"no","token":""}""",
        [APPLE_LOGIN] = """{"result":"no","token":""}""",
        [FIR_INIT_REMOTE_CONFIG] = SdkTexts.No,
        [PUSH_CHECK_NOTIFIC] = SdkTexts.No,
        [PUSH_REQUEST_PERMISSION] = SdkTexts.No,
        [GAMECODE_QUERY] = SdkTexts.None,
        [GAMECODE_ACTIVATE] = SdkTexts.None,
        [CLOUD_ARCHIVE_UPLOAD] = SdkTexts.No,
        [CLOUD_ARCHIVE_DELETE] = SdkTexts.No,
        [CLOUD_ARCHIVE_QUERY_CLOUD] = SdkTexts.No,
        [CLOUD_ARCHIVE_QUERY_USERID] = SdkTexts.No,
        [ACCOUNT_AGENT_QUERY] = SdkTexts.None,
        [ACCOUNT_AGENT_REGIST] = SdkTexts.None,
        [ACCOUNT_AGENT_VERIFY] = SdkTexts.None,
        [ANTI_REGISTER] = SdkTexts.No,
        [RANK_FETCH] = SdkTexts.None,
        [RANK_COMMIT] = SdkTexts.No,
    };

    /// <summary>"1.2.3" is 10203.</summary>
    private static string VersionCode() => Version.TryParse(Device.AppVersion, out Version? version)
        ? ((version.Major * 10000) + (version.Minor * 100) + Math.Max(version.Build, 0)).ToString(CultureInfo.InvariantCulture)
        : "1";
}
