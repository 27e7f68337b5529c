/*
 * The press remembers the brick under the pointer in touchDownGear; the release grows the circle
 * at that brick, holds it for 1.2 seconds and shrinks it again. A press on the UI or where there
 * is no brick remembers none, and its release only shrinks what is shown.
 */
namespace Gridhold;

/// <summary>A tap on a brick during a fight shows for a moment how far it reaches.</summary>
public sealed class BattleGear_RangeHelper : Component
{
    private BattleBrickObject? touchDownGear;

    /// <summary>A circle of radius 1 at scale 1.</summary>
    [Authored] public SceneObject rangeHelper = null!;

    [Authored] public SceneObject focus = null!;

    protected override void OnEnable()
    {
        Pointer.Began += OnPressed;
        Pointer.Ended += OnReleased;
        Hide();
    }

    protected override void OnDisable()
    {
        Pointer.Began -= OnPressed;
        Pointer.Ended -= OnReleased;
    }

    private void OnPressed(PointerEvent touch)
    {
        touchDownGear = null;
        if (Pointer.IsOverUI()) return;
        BattleGridControl grid = BattleGridControl.Instance;
        grid.GetAxisFromWorldPos(CameraManager.Instance.ScreenToWorldPos(touch.Position), out int x, out int y);
        touchDownGear = grid.GetMappingBrick(x, y);
    }

    private void OnReleased(PointerEvent touch)
    {
        // The shrink of an earlier tap would otherwise run on into Hide and switch off the new
        // circle.
        Tween.Kill(rangeHelper);
        // The brick may have gone between press and release.
        if (!Alive(touchDownGear))
        {
            Shrink();
            return;
        }
        Object.Position = touchDownGear.m_originPos;
        rangeHelper.LocalScale = Vector2.Zero;
        rangeHelper.Active = focus.Active = true;
        // The circle's radius is 1, so the range serves as the scale: a range of 3 grows it to 3.
        rangeHelper.TweenScale(touchDownGear.GetGearArgs().battleGearArgs.range, 0.4f).SetEase(Ease.InOutQuad)
            .OnComplete(() => Shrink().SetDelay(1.2f));
    }

    private Tween Shrink() => rangeHelper.TweenScale(0f, 0.2f).SetEase(Ease.InBack).OnComplete(Hide);

    private void Hide() => rangeHelper.Active = focus.Active = false;
}
