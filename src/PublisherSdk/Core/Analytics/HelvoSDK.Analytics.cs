namespace Gridhold.PublisherSdk;

/// <summary>The analytics, the attribution service, and tests run from afar.</summary>
public sealed partial class HelvoSDK
{
    /// <summary>The value of a test that the publisher runs from afar.</summary>
    public static string ABTestGetRemoteValue(string key) => Known(AB_GET_REMOTE_VALUE, key);

    public static void ABTestEven(string key) => Invoke(AB_TEST_EVEN, key);

    /// <summary>What is known about the campaign that brought the player.</summary>
    public static string GaAdjustGetAttribution(string msg) => msg.Length == 0 ? SdkTexts.None : Known(GA_ADJUST_GET_ATTRI, msg);

    public static string GetAdjustId()
    {
        HVDUserData data = HVDUserData.GetInstance();
        if (data.u_adjust_id.Length == 0) data.u_adjust_id = Invoke(GA_ADJUST_GET_ID);
        return data.u_adjust_id;
    }

    public static void GAAdjustEvent(string token) => HVUInvoke.Instance._GaAdjustEvent(token);

    /// <summary>Tells the attribution service of one system that the player is here, or gone.</summary>
    public static void GAAdjustTrackSubsessionStart()
    {
        if (UTIsIOS()) Invoke(GA_TRACK_SUBSESSION_START);
    }

    public static void GAAdjustTrackSubsessionEnd()
    {
        if (UTIsIOS()) Invoke(GA_TRACK_SUBSESSION_END);
    }

    public static void GAFrebaseEvent(string token) => HVUInvoke.Instance._GaFirebaseEvent(token);

    public static void GaFirebaseIapRevenue(string unitName, float price) => HVOFirebaseMgr.Instance.GaFirebaseIapRevenue(unitName, price);
}
