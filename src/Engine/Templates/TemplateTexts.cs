namespace Gridhold.Engine;

/// <summary>Where templates get the texts behind <c>@key</c>. The game's localization fills it.</summary>
public static class TemplateTexts
{
    /// <summary>The text of a key in the current language.</summary>
    public static Func<string, string> Get { get; set; } = static key => key;

    /// <summary>Whether the key is known.</summary>
    public static Func<string, bool> Exists { get; set; } = static _ => true;
}
