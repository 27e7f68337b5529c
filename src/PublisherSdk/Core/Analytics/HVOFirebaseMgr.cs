using System.Globalization;

namespace Gridhold.PublisherSdk;

/// <summary>
/// The analytics that counts revenue, and that expects something of each player. It is reached through the native part, or
/// through a plug-in where <see cref="HelvoSDK.m_IsShellFirebase"/> says so.
/// </summary>
public sealed class HVOFirebaseMgr : SdkService<HVOFirebaseMgr>
{
    /// <summary>The plug-in's class. Its methods are named like those here.</summary>
    private const string PLUGIN = "HelvoPlugin.Firebase";

    private const string HIGH_PURCHASE = "high_purchase";

    private bool isRemoteConfigReady;

    private static bool IsPlugin => HelvoSDK.GetInstance()?.m_IsShellFirebase == true;

    private static HVUDllInvoke Plugin => HVUDllInvoke.Instance;

    public void Init()
    {
        HVLog.Log_Firebase("Starting through ", IsPlugin ? "the plug-in" : "the native part");
        if (IsPlugin)
        {
            Plugin.InvokeMethod(PLUGIN, nameof(Init));
            return;
        }
        HVUCallback.Instance.AddOnce(FIR_INIT_REMOTE_CONFIG, answer =>
        {
            isRemoteConfigReady = answer == SdkTexts.Yes;
            if (isRemoteConfigReady) HVDUserData.GetInstance().hv_firebase_iap_prediction = GetHighPurchase();
        });
        HelvoSDK.Invoke(FIR_INIT_REMOTE_CONFIG);
    }

    public void LogEvent(string msg)
    {
        HVLog.Log_Firebase(msg);
        if (IsPlugin) Plugin.InvokeMethod(PLUGIN, nameof(LogEvent), msg);
        else HelvoSDK.Invoke(GA_FIREBASE_EVENT, msg);
    }

    public void GaFirebaseIapRevenue(string unitName, float price)
    {
        HVLog.Log_Firebase("Purchase ", unitName, " ", price.ToString(CultureInfo.InvariantCulture));
        if (IsPlugin) Plugin.InvokeMethod(PLUGIN, nameof(GaFirebaseIapRevenue), [typeof(string), typeof(float)], [unitName, price]);
        else HVUInvoke.Send(GA_FIREBASE_IAP_REVENUE, ("unit", unitName), ("price", price));
    }

    /// <summary>Tells which ad has earned something. The native part knows that by itself; only a plug-in has to hear it.</summary>
    public void PostEvnetByRevenuePard(string platform, string source, string format, string unitName, double value, string currency)
    {
        if (!IsPlugin) return;
        Type text = typeof(string);
        Plugin.InvokeMethod(
            PLUGIN, nameof(PostEvnetByRevenuePard), [text, text, text, text, typeof(double), text], [platform, source, format, unitName, value, currency]);
    }

    public string GetRemoteConfig(string key)
    {
        if (IsPlugin) return Plugin.InvokeMethod_Return(PLUGIN, nameof(GetRemoteConfig), key, SdkTexts.None) ?? SdkTexts.None;
        return isRemoteConfigReady ? HelvoSDK.Invoke(FIR_GET_REMOTE_CONFIG, key) : SdkTexts.None;
    }

    /// <summary>How much the player is expected to buy; 0 when nothing is known.</summary>
    public int GetHighPurchase() => HVUtil.ParseInt(GetRemoteConfig(HIGH_PURCHASE));

    public void PostEventSubRenewal(string name, double value, string currency)
    {
        HVLog.Log_Firebase(name, " ", value.ToString(CultureInfo.InvariantCulture), " ", currency);
        if (IsPlugin) Plugin.InvokeMethod(PLUGIN, nameof(PostEventSubRenewal), name, value, currency);
        else HVUInvoke.Send(FIR_EVENT_SUB_RENEWAL, ("name", name), ("value", value), ("currency", currency));
    }
}
