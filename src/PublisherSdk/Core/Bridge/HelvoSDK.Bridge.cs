using System.Globalization;

namespace Gridhold.PublisherSdk;

/// <summary>The way to the native part and back.</summary>
public sealed partial class HelvoSDK
{
    /// <summary>The native side of this machine. Without one every question is answered with an empty text.</summary>
    public static INativeBridge? Bridge { get => State.Instance.Bridge; set => State.Instance.Bridge = value; }

    /// <summary>Everything that the native part tells, as code and text.</summary>
    public static dgt_callback? CallBack { get => State.Instance.CallBack; set => State.Instance.CallBack = value; }

    /// <summary>Asks the native part, and returns what it answers at once.</summary>
    public static string Invoke(int type, string? msg = null, string? msg2 = null) =>
        Bridge?.Invoke(type, msg ?? SdkTexts.None, msg2 ?? SdkTexts.None) ?? SdkTexts.None;

    /// <summary>The native part calls this for all that comes later: the code in decimal, a comma, the text.</summary>
    public static void PlatformCallBack(string? msg)
    {
        if (msg is null)
        {
            Log.Warning("The native part sent nothing");
            return;
        }
        int comma = msg.IndexOf(',');
        if (comma > 0 && int.TryParse(msg.AsSpan(0, comma), NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out int code))
        {
            CallBack?.Invoke(code, msg[(comma + 1)..]);
        }
    }
}
