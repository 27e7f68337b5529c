/*
 * Plays the level-up animation described by a PopupBattleLevelUpArgs and closes itself when the
 * fade ends. OnOpen starts two tween chains together, both in real time: one swaps the number when
 * it is largest, the other fades the popup, closes it and then calls the opener's onClose.
 */
using System.Globalization;

namespace Gridhold;

/// <summary>The old level grows, becomes the new one and fades.</summary>
public sealed class PopupBattleLevelUp : PopupBattleBase
{
    [Authored] private readonly CanvasGroup canvasGroup = null!;
    [Authored] private readonly SceneObject objLevel = null!;
    [Authored] private readonly Label textLevelUp = null!;

    private PopupBattleLevelUpArgs? popupBattleLevelUpArgs;

    public override void OnOpen<T>(T args)
    {
        base.OnOpen(args);
        popupBattleLevelUpArgs = args as PopupBattleLevelUpArgs;
        if (popupBattleLevelUpArgs is not { } request) return;
        textLevelUp.Text = (request.currentLevel - 1).ToString(CultureInfo.InvariantCulture);
        objLevel.LocalScale = Vector2.One;
        objLevel.TweenScale(2f, 0.4f).SetDelay(0.2f).SetRealTime().OnComplete(() =>
        {
            AudioControl.Instance.PlaySFX("sfx_ui_pop_1", 1f);
            textLevelUp.Text = request.currentLevel.ToString(CultureInfo.InvariantCulture);
            objLevel.TweenScale(1.5f, 0.4f).SetRealTime();
        });
        // Starts once the number has settled: growth ends at 0.2 + 0.4 = 0.6 s and shrinking at
        // 1.0 s, while the fade runs from 1.2 to 1.7 s.
        canvasGroup.TweenAlpha(0f, 0.5f).SetDelay(1.2f).SetRealTime().OnComplete(() =>
        {
            Tween.Kill(canvasGroup);
            OnClose();
            request.onClose?.Invoke();
        });
    }
}

public sealed class PopupBattleLevelUpArgs : PopupArgs
{
    public int currentLevel;
    public Action? onClose;
}
