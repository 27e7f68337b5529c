using System.Globalization;

namespace Gridhold.PublisherSdk;

/// <summary>The limits that the law of some countries sets for young players. Where nobody registers, there are none.</summary>
public sealed partial class HelvoSDK
{
    public static bool ANTIIsRegistered() => HVUInvoke.IsYes(ANTI_IS_REGISTERED);

    public static void ANTIRegister(string username, string idCardNumber, onStrCallback? callback)
    {
        HVLog.Log_Antiaddiction("Registering");
        HVUCallback.Instance.AddOnce(ANTI_REGISTER, answer =>
        {
            HVLog.Log_Antiaddiction("Registration: ", answer);
            callback?.Invoke(answer);
        });
        HVUInvoke.Send(ANTI_REGISTER, ("name", username), ("card", idCardNumber));
    }

    /// <summary>0 is a grown-up.</summary>
    public static short ANTIGetUserType() => HVUtil.ParseInt16(Invoke(ANTI_GET_USER_TYPE));

    public static long ANTIGetLeftTime() => HVUtil.ParseInt(Invoke(ANTI_GET_LEFT_TIME));

    public static bool ANTICanPay(float price)
    {
        bool canPay = price > 0 && HVUInvoke.IsYes(ANTI_CAN_PAY, Cents(price));
        HVLog.Log_Antiaddiction(canPay ? "May pay " : "May not pay ", Cents(price), " cents");
        return canPay;
    }

    public static void ANTIPay(float price) => Invoke(ANTI_PAY, Cents(price));

    public static float ANTIGetMaxAmount() => HVUtil.ParseInt(Invoke(ANTI_MAX_AMOUNT)) * 0.01f;

    public static float ANTIGetLeftAmount() => HVUtil.ParseInt(Invoke(ANTI_LEFT_AMOUNT)) * 0.01f;

    public static int ANTIGetMaxTime() => HVUtil.ParseInt(Invoke(ANTI_MAX_TIME));

    public static void ANTILogin() => Invoke(ANTI_LOGIN);

    public static void ANTILoginOut() => Invoke(ANTI_LOGIN_OUT);

    /// <summary>Whether a limit forbids this purchase. Who has none is never asked for the amount.</summary>
    private static bool IsForbidden(float price) => ANTIIsRegistered() && ANTIGetUserType() != 0 && !ANTICanPay(price);

    // The native part counts so: 4.99 are 498 cents.
    private static string Cents(float price) => ((int)(price * 100f)).ToString(CultureInfo.InvariantCulture);
}
