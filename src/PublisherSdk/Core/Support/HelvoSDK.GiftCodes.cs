namespace Gridhold.PublisherSdk;

/// <summary>Codes that a player redeems for a gift.</summary>
public sealed partial class HelvoSDK
{
    /// <summary>Marks an answer that changes the player's record.</summary>
    private const string ATTRIBUTES = "uattr::";

    /// <summary>Asks what a code is good for. Nothing, if it has been used.</summary>
    public static void GameCodeQuery(string cdKey, onStrCallback? callback)
    {
        if (cdKey.Length > 0 && Data.m_List_GameCodeActivate.Contains(cdKey))
        {
            callback?.Invoke(SdkTexts.None);
            return;
        }
        HVUCallback.Instance.AddOnce(GAMECODE_QUERY, answer => callback?.Invoke(answer));
        HVUInvoke.Instance._GamecodeQuery(cdKey);
    }

    public static void GameCodeActivate(string cdKey, onStrCallback? callback)
    {
        HVUCallback.Instance.AddOnce(GAMECODE_ACTIVATE, answer =>
        {
            if (answer.Length > 0) Data.m_List_GameCodeActivate.Add(cdKey);
            callback?.Invoke(answer);
        });
        HVUInvoke.Instance._GamecodeActivate(cdKey);
    }

    /// <summary>Redeems a code. The callback hears what it was good for, or nothing.</summary>
    public static void GameCodeQueryAndActivate(string cdKey, onStrCallback? callback) => GameCodeQuery(cdKey, gift =>
    {
        if (gift.Length == 0)
        {
            callback?.Invoke(SdkTexts.None);
            return;
        }
        GameCodeActivate(cdKey, activation =>
        {
            if (activation.Length > 0) ModifyingUserAttributes(gift);
            callback?.Invoke(activation.Length > 0 ? gift : SdkTexts.None);
        });
    });

    /// <summary>Sets fields of the player's record by their names.</summary>
    public static void ModifyingUserAttributes(string content)
    {
        if (!content.StartsWith(ATTRIBUTES, StringComparison.Ordinal)) return;
        foreach ((string name, string value) in HVUtil.ParseDic(content[ATTRIBUTES.Length..])) Data.AmendUserData(name, value);
    }
}
