/*
 * Shows one home page at a time and slides to the next in answer to the events of ModeHomeControl.
 * Activate collects the pages from the three groups and starts listening; OnSelect swaps pages and
 * OnHideCurrentPage parks the shown one. A page's parent tells its state: groupActive when
 * selected, groupCache while it slides out, groupInactive when parked.
 */
namespace Gridhold;

/// <summary>The home mode: slides sideways between its pages.</summary>
public sealed class UIModeHome : UIMode
{
    private const string Prefix = "ui_mode_home_";

    public float fadeInDuration = 0.2f;
    [Authored] public SceneObject groupInactive = null!;
    [Authored] public SceneObject groupActive = null!;
    [Authored] public SceneObject groupCache = null!;

    public SceneObject? selectedPage;
    private Vector2 leftPagePos;
    private Vector2 rightPagePos;
    private Dictionary<string, SceneObject>? dictPage;

    public override void Activate()
    {
        float width = UIMain.Instance.Object.Rect!.Width;
        leftPagePos = new Vector2(-width, 0);
        rightPagePos = new Vector2(width, 0);
        Object.Active = true;
        // Built once, on the first activation: pages put into the groups later are not found, and
        // two with the same name make Add throw. The order of groups and children becomes the
        // order in ModeHomeControl.
        if (dictPage is null)
        {
            dictPage = [];
            foreach (SceneObject group in (SceneObject[])[groupInactive, groupActive, groupCache])
            {
                foreach (SceneObject page in group.Children) dictPage.Add(page.Name, page);
            }
            ModeHomeControl.Init([.. dictPage.Keys.Select(static name => name.Replace(Prefix, "", StringComparison.Ordinal))]);
        }
        EventManager.StartListening<UIModeHomeArgs>(EventNameModeHome.EVENT_HOME_ONSELECT_UI, OnSelect);
        EventManager.StartListening<UIModeHomeArgs>(EventNameModeHome.EVENT_HOME_HIDE_CURRENT_UI, OnHideCurrentPage);
        groupInactive.Active = false;
    }

    public override void Deactivate()
    {
        EventManager.StopListening<UIModeHomeArgs>(EventNameModeHome.EVENT_HOME_ONSELECT_UI, OnSelect);
        EventManager.StopListening<UIModeHomeArgs>(EventNameModeHome.EVENT_HOME_HIDE_CURRENT_UI, OnHideCurrentPage);
    }

    private void OnSelect(UIModeHomeArgs args)
    {
        Object.Active = true;
        if (!dictPage!.TryGetValue(Prefix + args.targetPage, out SceneObject? target) || target == selectedPage) return;
        if (selectedPage is not null)
        {
            AnimatePageExit(selectedPage, args.isMovingLeft);
            // The new page enters from the side opposite to the exit: with width 1000 and
            // isMovingLeft it starts at 1000, while the old one leaves for -1000.
            target.LocalPosition = args.isMovingLeft ? rightPagePos : leftPagePos;
        }
        bool slides = selectedPage is not null;
        selectedPage = target;
        target.SetParent(groupActive);
        // The target may still be sliding out from an earlier selection, and that tween would
        // compete with its entry.
        Tween.Kill(target);
        if (slides) target.TweenLocalMoveX(0, fadeInDuration).SetEase(Ease.Linear);
        else target.LocalPosition = Vector2.Zero;
    }

    private void OnHideCurrentPage(UIModeHomeArgs args)
    {
        selectedPage?.SetParent(groupInactive);
        // With no selection left, the next OnSelect places its page without a slide, even if it is
        // the same one.
        selectedPage = null;
    }

    private void AnimatePageExit(SceneObject page, bool isMovingLeft)
    {
        page.SetParent(groupCache);
        Tween.Kill(page);
        page.TweenLocalMoveX((isMovingLeft ? leftPagePos : rightPagePos).X, fadeInDuration).SetEase(Ease.Linear).OnComplete(() =>
        {
            page.SetParent(groupInactive);
            page.LocalPosition = Vector2.Zero;
        });
    }
}
