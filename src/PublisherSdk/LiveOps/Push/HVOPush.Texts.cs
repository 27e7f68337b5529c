namespace Gridhold.PublisherSdk;

public sealed partial class HVOPush
{
    /// <summary>Title and text in the device's language, as far as they are written in it.</summary>
    public static Dictionary<string, string> GetPushListInfo(HVOPSPushModel push)
    {
        string language = HelvoSDK.UTGetLanguage();
        string variant = language.Split('-') switch
        {
            ["zh", "TW" or "HK" or "Hant", ..] => push.INFO_tc,
            ["zh", ..] => push.INFO_cn,
            ["de", ..] => push.INFO_de,
            ["it", ..] => push.INFO_it,
            ["ru", ..] => push.INFO_ru,
            _ => "",
        };
        return HVUtil.ParseDic(variant.Length > 0 ? variant : push.INFO);
    }

    /// <summary>Whether a text holds what a notification needs. None at all is fine: then it is shown in another language.</summary>
    internal static bool IsPushInfo(string text) =>
        text.Length == 0 || (HVUtil.ParseDic(text) is var texts && texts.ContainsKey(TitleKey) && texts.ContainsKey(TextKey));
}
