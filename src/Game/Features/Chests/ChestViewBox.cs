/*
 * Animates the chest and counts down what is left in it. OnShow sets the sprites and the count and
 * lets the chest grow, OnOpen reveals the counter, and each OnDraw takes one off.
 */
namespace Gridhold;

/// <summary>The chest itself.</summary>
public sealed class ChestViewBox : Component
{
    [Authored] private readonly SceneObject transBox = null!;
    [Authored] private readonly SceneObject objHub = null!;
    [Authored] private readonly Label textRemain = null!;
    [Authored] private readonly Animator animator = null!;
    [Authored] private readonly Image imgChestCap = null!;
    [Authored] private readonly Image imgChestCapOpen = null!;
    [Authored] private readonly Image imgChestBody = null!;

    private int remain;

    public void OnShow(string chestName, int totalItem, Action callback)
    {
        GameAssetsManager.Instance.AssignSpriteUI(chestName + "_body", imgChestBody);
        GameAssetsManager.Instance.AssignSpriteUI(chestName + "_cap", imgChestCap);
        GameAssetsManager.Instance.AssignSpriteUI(chestName + "_cap_open", imgChestCapOpen);
        objHub.Active = false;
        remain = totalItem;
        // An earlier scale tween would work against the reset below.
        Tween.Kill(transBox);
        transBox.LocalPosition = transBox.LocalScale = Vector2.Zero;
        // The caller hears back only when the chest has its full size; UIChest then accepts
        // touches.
        transBox.TweenScale(1f, 0.3f).OnComplete(callback);
        animator.SetTrigger("OnShow");
    }

    public void OnOpen() => objHub.Active = true;

    public void OnDraw()
    {
        // With three items the label reads 2, 1 and 0 after the draws, and the counter disappears
        // with the last one.
        remain--;
        if (remain <= 0) objHub.Active = false;
        textRemain.SetNumber(remain);
        animator.SetTrigger("OnOpen");
    }
}
