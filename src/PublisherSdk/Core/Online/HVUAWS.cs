using System.Globalization;

namespace Gridhold.PublisherSdk;

/// <summary>Fetches the online parameters, one version after the other, and keeps the last that could be read.</summary>
public sealed class HVUAWS : SdkService<HVUAWS>
{
    /// <summary>Where the parameters are. Without an address nothing is asked for.</summary>
    public static string Address { get; set; } = "";

    public HVUOnlineParametersModle? m_HVUOnlineParametersModle { get; private set; }

    public async Task Init(string gameName)
    {
        HVDUserData data = HVDUserData.GetInstance();
        if (data.m_OnlineParametersData.Length > 0) m_HVUOnlineParametersModle = Read(data.m_OnlineParametersData);
        if (gameName.Length == 0) HVLog.Log_Error("The online parameters are found by the game's name");
        if (gameName.Length == 0 || Address.Length == 0) return;

        string version = data.m_OnlineParametersVersion.ToString(CultureInfo.InvariantCulture);
        HttpReply reply = await Http.SendAsync(new HttpCall($"{Address}/{gameName}/{HelvoSDK.UTGetSDKPlatfrom()}/{version}.json"));
        // The page of a hotel's network answers too; it must not take the place of what is known.
        if (reply.Status != 200 || Read(reply.Text) is not { } parameters) return;
        data = HVDUserData.GetInstance();
        data.m_OnlineParametersVersion++;
        data.m_OnlineParametersData = reply.Text;
        m_HVUOnlineParametersModle = parameters;
    }

    private static HVUOnlineParametersModle? Read(string text) => NativeJson.Read<HVUOnlineParametersModle>(text);
}
