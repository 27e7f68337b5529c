/*
 * Switches between panels by the player's answer: a thumb up leads to the rating, a thumb down to
 * the feedback, which goes on to support.
 */
namespace Gridhold;

/// <summary>Asks how the player likes the game.</summary>
public sealed class PopupRate : PopupBase
{
    [Authored] private readonly SceneObject objMain = null!;
    [Authored] private readonly SceneObject objRate = null!;
    [Authored] private readonly SceneObject objFeedback = null!;

    public void OnOpen() => Show(objRate);

    public void OnThumbUp() => Show(objRate);

    public void OnThumbDown() => Show(objFeedback);

    public void OnRate() => OnClose();

    public void OnFeedback() => SettingManager.Instance.OnSupport();

    private void Show(SceneObject panel)
    {
        // One pass shows the chosen panel and hides the other two, so no two are visible together.
        foreach (SceneObject each in (ReadOnlySpan<SceneObject>)[objMain, objRate, objFeedback]) each.Active = each == panel;
    }
}
