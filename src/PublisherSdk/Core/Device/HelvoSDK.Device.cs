using System.Globalization;

namespace Gridhold.PublisherSdk;

/// <summary>Questions about the device, the build and its store. Answers that can't change are asked for once.</summary>
public sealed partial class HelvoSDK
{
    /// <summary>The ad networks that are told apart, by the code that stands for them.</summary>
    private static readonly string[] networks = ["admob", "topon", "max"];

    public static string OPHelvoSDKVersion() => HVUVersion.m_HelvoSDKVersion;

    /// <summary>The store and ad network of this build, as <see cref="HVCPlatform"/> names them.</summary>
    public static string UTGetSDKPlatfrom() => Known(UT_GET_SDK_PLATFORM);

    public static bool UTIsAndroid() => IsPlatform("android");

    public static bool UTIsIOS() => IsPlatform("ios");

    public static bool UTIsAmazon() => IsPlatform("amazon");

    public static bool UTIsDT() => IsPlatform("dt_");

    public static bool UTIsRustore() => IsPlatform("rustore");

    public static bool UTIsWindows() => Engine.Device.Platform == "windows";

    /// <summary>Which ad network it is, or 10 for all others.</summary>
    public static int UTGetSDKPlatfromCode() => Array.FindIndex(networks, IsPlatform) is >= 0 and var code ? code : 10;

    public static bool UTGetGameDebug() => Known(UT_GET_GAME_DEBUG) == SdkTexts.Yes;

    public static string UTGetVersionCode() => Known(UT_GET_VERSION_CODE);

    public static string UTGetVersionName() => Known(UT_GET_VERSION_NAME);

    /// <summary>Whether this version is as new as the publisher asks for.</summary>
    public static bool UTIsNewVersion() =>
        HVUtil.ParseInt(UTGetOnlineConfig("min_version_code")) is var least && (least < 1 || HVUtil.ParseInt(UTGetVersionCode()) >= least);

    public static string UTGetPackageName() => Invoke(UT_GET_PACKAGE_NAME);

    public static string UTGetSystemVersion() => Invoke(UT_GET_SYSTEM_VERTSION);

    /// <summary>In megabytes.</summary>
    public static string UTGetTotalMemory() => Invoke(UT_GET_TOTAL_MEMORY);

    public static string UTGetAppURL() => Invoke(UT_GET_APP_URL);

    public static string UTGetLanguage() => Known(UT_GET_LANGUAGE);

    public static string UTGetLanguageCode() => Invoke(UT_GET_LANGUAGE_CODE);

    public static string UTGetCountryCode() => Invoke(UT_GET_COUNTRY_CODE);

    public static bool UTGetIsCTL() => Known(UT_GET_IS_CTL) == SdkTexts.Yes;

    public static bool UTGetIsDarkMode() => Known(UT_GET_IS_DARK_MODE) == SdkTexts.Yes;

    public static bool UTGetAppInstall(string package) => Known(UT_GET_APP_INSTALL, package) == SdkTexts.Yes;

    public static bool UTIsPad() => HVUInvoke.IsYes(UT_GET_IS_PAD);

    public static bool UTGetMultiWindowStyle() => HVUInvoke.IsYes(UT_GET_MULTI_WINDOW_STYLE);

    public static bool UTIsShake() => HVUInvoke.IsYes(UT_GET_IS_SHAKE);

    public static int UTGetScreenHeight() => HVUtil.ParseInt(Invoke(UT_GET_SCREEN_HEIGHT));

    public static float UTGetScreenDensity() => (float)HVUtil.ParseDouble(Invoke(UT_GET_SCREEN_DENSITY));

    public static double UTGetStatusBarHeight() => HVUtil.ParseDouble(Invoke(UT_GET_STATUS_BAR_HEIGHT));

    /// <summary>The height of the screen's cut-out, or -1 when it isn't known. It may come as a rectangle, which turns with the device.</summary>
    public static int UTGetNotchHeight()
    {
        State state = State.Instance;
        if (state.NotchHeight > 0) return state.NotchHeight;
        string answer = Invoke(UT_GET_NOTCH);
        if (answer.Length == 0) return -1;
        if (answer.Split('-') is [_, var top, _, var bottom, ..]) return HVUtil.ParseInt(bottom) - HVUtil.ParseInt(top);
        return state.NotchHeight = HVUtil.ParseInt(answer);
    }

    public static string UTGetOnlineConfig(string key) => HVUInvoke.Instance.GetOnlineConfig(key);

    public static int UTGetOnlineConfig(string key, int defualtInt) =>
        UTGetOnlineConfig(key) is { Length: > 0 } text ? HVUtil.ParseInt(text) : defualtInt;

    public static string UTGetServerData(string key) => Invoke(UT_GET_SERVER_DATA, key);

    public static string UTGetPlatformInfo(string key) => Invoke(UT_GET_PLATFORM_INFO, key);

    public static string UTGetClipText() => Invoke(UT_GET_CLIP_TEXT);

    public static long UTGetLocalTime() => HVUTime.Instance.GetLocalTime();

    public static long UTGetUtcTime() => HVUTime.Instance.GetUTCTime();

    /// <summary>Lets the offers go by the device's clock, for developers.</summary>
    public static void UTSetTimeState(bool isDebug) => HVUTime.Instance.m_IsDebug = isDebug;

    /// <summary>Shakes the device, weakly (1) to strongly (3).</summary>
    public static void UTVibrate(short strength) => Invoke(UT_VIBRATE, Write(Math.Clamp(strength, (short)1, (short)3)));

    public static void UTVibrateNew(short strength) => Invoke(UT_VIBRATE_NEW, Write(strength));

    public static void UTScreenToast(string msg) => Invoke(UT_SCREEN_TOAST, msg);

    public static void UTCopyToClip(string msg) => Invoke(UT_COPY_TO_CLIP, msg);

    public static string UTTakePhoto(string path, string imageName) => HVUInvoke.Send(UT_TAKE_PHOTO, ("path", path), ("name", imageName));

    public static string UTOpenPhotoAlbum(string path, string imageName) => HVUInvoke.Send(UT_OPEN_PHOTO_ALBUM, ("path", path), ("name", imageName));

    public static string GetCocosData(string type, string key) => HVUInvoke.Send(UT_GET_COCOS_DATA, ("type", type), ("key", key));

    private static bool IsPlatform(string marker) => UTGetSDKPlatfrom().Contains(marker, StringComparison.Ordinal);

    private static string Write(int number) => number.ToString(CultureInfo.InvariantCulture);

    /// <summary>Asks until there is an answer, and keeps it for the run.</summary>
    private static string Known(int code, string message = "")
    {
        Dictionary<(int, string), string> answers = State.Instance.Answers;
        if (answers.TryGetValue((code, message), out string? known)) return known;
        string answer = Invoke(code, message);
        if (answer.Length > 0) answers[(code, message)] = answer;
        return answer;
    }
}
