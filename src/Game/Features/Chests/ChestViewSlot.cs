/*
 * Shows one item with its icon, frame and amount, and has two ways to appear. Init serves the
 * fresh clones in the result list, which grow in place after their own delay. OnDraw serves the
 * one tile that is used again for every draw, so it first has to undo whatever the previous draw
 * left behind.
 */
namespace Gridhold;

/// <summary>The tile of a thing from a chest.</summary>
public sealed class ChestViewSlot : Component
{
    private const float RISE = 500f;
    private const float WAIT_FOR_LID = 0.17f;

    [Authored] private readonly Image imgItem = null!;
    [Authored] private readonly Image imgFrame = null!;
    [Authored] private readonly Label textNum = null!;
    [Authored] private readonly CanvasGroup cg = null!;
    [Authored] private readonly SceneObject objNew = null!;

    private Vector2? home;

    /// <summary>Pops up among others.</summary>
    public void Init(UIChestItemViewArgs item, float delay)
    {
        Object.LocalScale = Vector2.Zero;
        Object.TweenScale(1f, 0.3f).SetDelay(delay).SetEase(Ease.OutBack).OnStart(AudioHandler.PlayUIPop);
        Refresh(item);
    }

    /// <summary>Flies out of the chest.</summary>
    public void OnDraw(UIChestItemViewArgs item)
    {
        // The resting place is read once, before the first move. Reading it again while a flight
        // is under way would take a halfway point for home.
        home ??= Object.LocalPosition;
        // A quick next touch can come while the last flight still runs, and its tweens would pull
        // against the new ones.
        Tween.Kill(Object);
        Tween.Kill(cg);
        Object.Active = true;
        cg.Alpha = 0f;
        cg.TweenAlpha(1f, 0.2f).SetDelay(WAIT_FOR_LID);
        // The tile starts RISE units below home in Y and then moves up to it.
        Object.LocalPosition = home.Value - new Vector2(0f, RISE);
        Object.TweenLocalMoveY(home.Value.Y, 0.3f).SetDelay(WAIT_FOR_LID).SetEase(Ease.OutSine);
        Object.LocalScale = Vector2.Zero;
        Object.TweenScale(1f, 0.3f).SetDelay(WAIT_FOR_LID).SetEase(Ease.OutBack);
        Refresh(item);
    }

    public void OnHide() => Object.Active = false;

    private void Refresh(UIChestItemViewArgs item)
    {
        GameAssetsManager.Instance.AssignSpriteUI(GameData.allItem.dictItemData[item.itemName].iconName, imgItem);
        // The frame's sprite name is built from the rarity's name in lower case, so the two must
        // be kept in step.
        GameAssetsManager.Instance.AssignSpriteUI("ui_chest_slot_" + item.rarity.ToString().ToLowerInvariant(), imgFrame);
        textNum.SetNumber(item.num);
        objNew.Active = item.isNew;
    }
}
