/*
 * Plays the brick's pop-up, the bobbing merge hint, the merge effect and the upgrade pulse. The
 * movements are tweens on Object or objMerge, so the hint and the pulse first kill what still runs
 * there. Init stores the hint's resting place in mergePos and then calls PlayShowAnim, so it has
 * to come before the hints.
 */
namespace Gridhold;

/// <summary>How a brick appears and points out its merges.</summary>
public sealed partial class BattleBrickObjectView
{
    private Vector2 mergePos;

    [Authored(Optional = true)] public ClipPlayer? hint_merge_anime;

    /// <summary>Pops up and drops into its cells, which flash.</summary>
    public void PlayShowAnim(int x, int y, GearShape shape)
    {
        Object.LocalScale = Vector2.Zero;
        Object.TweenScale(1f, 0.2f).SetEase(Ease.OutBack);
        // Read before the lift below, so that the drop ends where Init placed the brick.
        float rest = Object.LocalPosition.Y;
        Object.LocalPosition += new Vector2(0f, 0.2f);
        Object.TweenLocalMoveY(rest, 0.2f).SetDelay(0.15f);
        foreach (BattleGridView cell in BattleGridControl.Instance.GetGridViewListByShape(x, y, shape)) cell.OnAnimationGridFlash(0.1f);
    }

    public void ShowMergeHint()
    {
        objMerge.Active = true;
        hint_merge_anime?.Play("hint_merge");
        Tween.Kill(objMerge);
        // A bob that was cut off leaves the hint between two heights, and the next loop would
        // swing from there.
        objMerge.LocalPosition = mergePos;
        objMerge.TweenLocalMoveY(0f, 1f).SetEase(Ease.InOutSine).SetLoops(-1, LoopKind.Yoyo).SetRealTime();
    }

    public void HideMergeHint()
    {
        objMerge.Active = false;
        hint_merge_anime?.Stop();
        Tween.Kill(objMerge);
    }

    public void ShowMergeVFX() => VFXControl.Instance.OnCreateVFX(Object.Position, "vfx_battle_grid_merge");

    public void ShowUpgradeGear()
    {
        HideUpgradeGear();
        Object.TweenScale(1.5f, 0.2f).SetEase(Ease.InOutSine).SetLoops(2, LoopKind.Yoyo);
    }

    public void HideUpgradeGear()
    {
        // This takes the pop-up's tweens as well, since they run on the same object.
        Tween.Kill(Object, true);
        Object.LocalScale = Vector2.One;
    }
}
