using System.Collections;

namespace Gridhold.PublisherSdk;

/// <summary>The help desk.</summary>
public sealed partial class HelvoSDK
{
    /// <summary>Opens the help desk at an entry. It learns first whom it talks to.</summary>
    public static void AIHelpOpenRPA(string processId)
    {
        if (processId.Length == 0)
        {
            HVLog.Log_Error("The help desk needs an entry to open at");
            return;
        }
        HVOAIHelpMgr.Instance.Init();
        HVUInvoke.Send(AIHELP_OPEN_RPA, ("process", processId), ("extra", SdkTexts.None));
    }

    public static void AIHelpLanguage(string? language) => Invoke(AIHELP_LANGUAGE, language);

    public static void AIHelpTags(List<string>? tagLists)
    {
        if (tagLists is not null) Invoke(AIHELP_TAGS, string.Join(SdkTexts.ListSeparator, tagLists));
    }

    public static void AIHelpCustomData(IDictionary? infoHt)
    {
        if (infoHt is not null) Invoke(AIHELP_CUSTOM_DATA, HVUtil.GetJsonByHashtable(infoHt));
    }

    /// <summary>Hears how many answers of the help desk are unread.</summary>
    public static void AIHelpUnreadMessageLisetner(onIntCallback? callback) => State.Instance.HelpListener = callback;

    private static void OnHelpMessages(string answer)
    {
        if (answer.Length > 0) State.Instance.HelpListener?.Invoke(HVUtil.ParseInt(answer));
    }
}
