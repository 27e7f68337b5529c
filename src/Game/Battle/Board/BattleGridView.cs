/*
 * Switches the sprites of one board cell and animates them. RefreshView sets the resting look from
 * the cell's record, while the lock marker is shown and hidden by separate calls.
 */
namespace Gridhold;

/// <summary>How one cell looks.</summary>
public sealed class BattleGridView : Component
{
    [Authored] public SceneObject objRender = null!;
    [Authored] public SceneObject objLock = null!;
    [Authored] public SceneObject objBlock = null!;
    [Authored] public SpriteRenderer flashRender = null!;

    public void Init() => OnHide();

    public void RefreshView(BattleGridArgs args)
    {
        // This also takes away a lock marker that OnShowLockGrid put up.
        Reset();
        if (args.isLock) OnHide();
        else OnShow();
        objBlock.Active = args.isBlock;
    }

    public void Reset()
    {
        objLock.Active = false;
        objBlock.Active = false;
    }

    public void OnShow() => objRender.Active = true;

    public void OnHide() => objRender.Active = false;

    public void OnShowLockGrid() => objLock.Active = true;

    public void OnHideLockGrid() => objLock.Active = false;

    public void OnShowAnimation(float delay)
    {
        // An earlier tween would go on changing the scale.
        Tween.Kill(objRender);
        objRender.LocalScale = Vector2.Zero;
        OnShow();
        objRender.TweenScale(1f, 0.15f).SetDelay(delay);
    }

    public void OnAnimationGridFlash(float delay)
    {
        // The flash turns white at once and starts to fade only after the delay.
        Tween.Kill(flashRender);
        flashRender.Color = Rgba.White;
        flashRender.TweenAlpha(0f, 0.5f).SetEase(Ease.InSine).SetDelay(delay);
    }
}
