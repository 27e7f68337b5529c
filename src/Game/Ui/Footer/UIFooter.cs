/*
 * Shows, hides and rearranges the footer in answer to the events of FooterControl, which it hears
 * from its creation on. A selection first puts the other tabs back to their resting look, then
 * raises the chosen one, and last swaps the row of sub-tabs above. Tabs and rows are found by
 * name, so the names of the scene objects are part of the contract.
 */
namespace Gridhold;

/// <summary>The footer's view: the chosen tab is wider, with its name and a raised icon.</summary>
public sealed class UIFooter : Component
{
    private const float IconHeight = 36f;

    public float originalTabWidth;
    public float selectedTabWidth;
    public float footerHeight = 220f;

    [Authored] private readonly SceneObject groupTab = null!;
    [Authored] private readonly SceneObject groupSub = null!;

    protected override void OnCreate()
    {
        EventManager.StartListening<EventArgs>(EventNameFooter.EVENT_SHOW_FOOTER_UI, OnShow);
        EventManager.StartListening<EventArgs>(EventNameFooter.EVENT_HIDE_FOOTER_UI, OnHide);
        EventManager.StartListening<UIFooterArgs>(EventNameFooter.EVENT_ON_SELECT_FOOTER_UI, OnSelect);
    }

    private void OnShow(EventArgs args) => Object.Active = true;

    private void OnHide(EventArgs args) => Object.Active = false;

    private void OnSelect(UIFooterArgs args) => OnSelect(args.tabName);

    private void OnSelect(string targetPage)
    {
        // An unknown name gives null; then every tab goes back to rest and none is raised.
        SceneObject? tab = groupTab.Find("tab_" + targetPage);
        foreach (SceneObject other in groupTab.Children)
        {
            // The child named "selected" is not a tab and has none of this done to it.
            if (other == tab || other.Name == "selected") continue;
            Mark(other, false);
            SceneObject icon = other.Find("icon")!;
            // The icon may still be rising from the last selection; without the kill that tween
            // would move it again after the reset.
            Tween.Kill(icon);
            icon.LocalScale = Vector2.One;
            icon.LocalPosition = Vector2.Zero;
            Widen(other, originalTabWidth);
        }
        if (tab is not null)
        {
            Widen(tab, selectedTabWidth);
            Mark(tab, true);
            tab.Find("icon")!.TweenLocalMoveY(IconHeight, 0.2f).SetEase(Ease.OutBack);
        }
        SceneObject? sub = groupSub.Find("footer_sub_" + targetPage);
        // Rows are hidden before the null check, so a page without a row doesn't keep the one of
        // the page before.
        foreach (SceneObject other in groupSub.Children) other.Active = false;
        if (sub is null) return;
        sub.Active = true;
        // Puts the row back to its starting place, so that it slides up each time and not only the
        // first.
        sub.LocalPosition = Vector2.Zero;
        sub.TweenMoveY(footerHeight, 0.3f).SetEase(Ease.OutSine);
    }

    /// <summary>
    /// Each tab needs children named "text" and "selected"; both are switched together.
    /// </summary>
    private static void Mark(SceneObject tab, bool isSelected) => tab.Find("text")!.Active = tab.Find("selected")!.Active = isSelected;

    private static void Widen(SceneObject tab, float width) =>
        tab.GetComponent<LayoutElement>()!.TweenPreferredWidth(width, 0.1f).SetEase(Ease.OutSine);
}
