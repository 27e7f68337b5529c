namespace Gridhold.PublisherSdk;

/// <summary>Codes that a player redeems for a gift.</summary>
public sealed partial class HelvoSDK
{
    /// <summary>Marks a gift that changes the player's record, and one that lets a group of offers begin anew.</summary>
    private const string ATTRIBUTES = "uattr::", OFFERS = "offer::";

    /// <summary>Seconds in which the screen is covered, so that the player sees that something happens.</summary>
    private const double CHANGE_TIME = 1;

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
            // Who taps twice on a slow network gets one gift.
            bool isNew = answer.Length > 0 && !Data.m_List_GameCodeActivate.Contains(cdKey);
            if (isNew) Data.m_List_GameCodeActivate.Add(cdKey);
            callback?.Invoke(isNew ? answer : SdkTexts.None);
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
            if (activation.Length > 0)
            {
                ModifyingUserAttributes(gift);
                if (gift.StartsWith(OFFERS, StringComparison.Ordinal)) BeginAnew(gift[OFFERS.Length..]);
            }
            callback?.Invoke(activation.Length > 0 ? gift : SdkTexts.None);
        });
    });

    /// <summary>Sets fields of the player's record by their names.</summary>
    public static void ModifyingUserAttributes(string content)
    {
        if (!content.StartsWith(ATTRIBUTES, StringComparison.Ordinal)) return;
        ShellLoading(true);
        foreach ((string name, string value) in HVUtil.ParseDic(content[ATTRIBUTES.Length..])) Data.AmendUserData(name, value);
        After(CHANGE_TIME, static () => ShellLoading(false));
    }

    /// <summary>Forgets how far the player is with a group of offers, and what its items have kept.</summary>
    private static void BeginAnew(string group)
    {
        Data.RemoveEffectiveTime(group);
        Data.RemoveParams(HVOPSItem.ParameterPrefix + group);
    }
}
