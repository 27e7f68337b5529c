using Newtonsoft.Json;

namespace Gridhold.PublisherSdk;

/// <summary>How a login went. The token opens the player's account: it is never logged.</summary>
public sealed class HVOLoginModle
{
    /// <summary>Seconds until nobody waits any more. Typing a password takes its time.</summary>
    private const double PATIENCE = 120;

    public string result = "", token = "";

    [JsonIgnore]
    public bool IsSuccess => result == SdkTexts.Yes;

    /// <summary>Asks the native part to log in. No answer, or one that can't be read, is a refusal.</summary>
    internal static void Ask(int code, Action<HVOLoginModle> onAnswer)
    {
        bool isWaiting = true;
        HVUCallback.Instance.AddOnce(code, End);
        HelvoSDK.Invoke(code);
        HelvoSDK.After(HelvoSDK.Bridge is null ? 0 : PATIENCE, () => End(SdkTexts.None));

        void End(string answer)
        {
            if (!isWaiting) return;
            isWaiting = false;
            onAnswer(NativeJson.Read<HVOLoginModle>(answer) ?? new HVOLoginModle());
        }
    }
}
