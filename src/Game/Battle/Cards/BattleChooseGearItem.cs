/*
 * Shows one gear with its icon and name and reports a click by the slot's index. Init ties the
 * slot to its callback, Refresh fills it, and ChangeName swaps the content while it is faded out.
 * StopClick blocks clicks until the next Init.
 */
namespace Gridhold;

/// <summary>A gear to choose.</summary>
public sealed class BattleChooseGearItem : Component
{
    private const float FADE_SECONDS = 0.5f;

    [Authored] private readonly Image icon = null!;
    [Authored] private readonly Label textName = null!;
    [Authored] private readonly SceneObject objChoose = null!;

    private Action<int>? action;
    private int slotIndex;
    private bool canClick = true;

    public void Init(int index, Action<int> action)
    {
        slotIndex = index;
        this.action = action;
        canClick = true;
    }

    public void Refresh(string gearName, int level)
    {
        // The icon depends on the level, the name doesn't.
        GameAssetsManager.Instance.AssignIcon($"gear_{gearName}_{level}", icon);
        textName.Text = GearUtil.GetGearName(gearName, false);
        objChoose.Active = false;
    }

    /// <summary>Fades into another gear.</summary>
    public void ChangeName(string gearName, int level) => new TweenSequence()
        .Append(Tween.Value(1f, 0f, FADE_SECONDS, SetAlpha).SetEase(Ease.Linear))
        .AppendCallback(() => Refresh(gearName, level))
        .Append(Tween.Value(0f, 1f, FADE_SECONDS, SetAlpha).SetEase(Ease.Linear))
        .SetTarget(Object);

    public void OnClick()
    {
        if (canClick) action?.Invoke(slotIndex);
    }

    public void StopClick() => canClick = false;

    public Vector2 GetIconPos() => icon.Object.Position;

    private void SetAlpha(float alpha)
    {
        // Icon and name fade through groups of their own, added on first use, so the rest of the
        // item stays visible.
        icon.Object.GetOrAddComponent<CanvasGroup>().Alpha = alpha;
        textName.Object.GetOrAddComponent<CanvasGroup>().Alpha = alpha;
    }
}
