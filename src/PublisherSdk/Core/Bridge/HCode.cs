namespace Gridhold.PublisherSdk;

/// <summary>What the native part tells the game. The numbers are shared with it; they count on as if they were decimal.</summary>
public static class HCode
{
    public const int EV_KEY_HOME = 0x100, EV_KEY_HOME_RESUME = 0x101, EV_OFFLINE_TIME = 0x104, EV_NETWORK_TIME = 0x105,
        EV_SPEECH_REC_DONE = 0x106, EV_FB_GET_USER_INFO_DONE = 0x107, EV_FB_GET_FRIEND_INFO_DONE = 0x108,
        EV_SOCIAL_BIND_DONE = 0x109, EV_AUTO_STORAGE_CONFLICT = 0x110, EV_VIDEO_START = 0x111, EV_VIDEO_COMPLTE = 0x112,
        EV_GDPR_UMP = 0x120, EV_AD_IAP_VALUE = 0x121, EV_REFRESH_POCO = 0x122;

    public const int U_FIREBASE_Start = 0x5100, U_FIREBASE_LogEvent = 0x5101, U_FIREBASE_PostEvnetByRevenuePard = 0x5102,
        U_FIREBASE_GetRemoteConfig = 0x5103, U_FIREBASE_GaFirebaseIapRevenue = 0x5104;
}
