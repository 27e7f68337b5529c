/*
 * Shows a title and a text that the caller has already translated.
 */
namespace Gridhold;

public sealed class PopupActivityInfoArgs : PopupArgs
{
    /// <summary>In the player's language, both.</summary>
    public string title = "";

    public string info = "";
}

/// <summary>The rules of an event.</summary>
public sealed class PopupActivityInfo : PopupBase
{
    [Authored] private readonly Label textTitle = null!;
    [Authored] private readonly Label textInfo = null!;

    public override void OnOpen<T>(T args)
    {
        base.OnOpen(args);
        // Both texts are set only if the args are of this type; otherwise the labels keep what
        // they had.
        if (args is PopupActivityInfoArgs { } info) (textTitle.Text, textInfo.Text) = (info.title, info.info);
    }
}
