/*
 * Counts from the old power to the new, then lifts the popup, fades it and destroys it. OnOpen
 * starts the count, its end calls Rise, and the end of the fade calls Gone. OnClose goes straight
 * to Gone, whichever step is running.
 */
using System.Globalization;

namespace Gridhold;

/// <summary>The power counts up or down before the player's eyes, and is gone.</summary>
public sealed class PopupPowerChange : PopupBase
{
    private const float RiseBy = 200f;

    public float animationDuration = 1f;

    [Authored] private readonly Label textOldPower = null!;
    [Authored] private readonly Label textNewPower = null!;
    [Authored] private readonly SceneObject objMain = null!;
    [Authored] private readonly SceneObject objUp = null!;
    [Authored] private readonly SceneObject objDown = null!;

    public override void OnOpen<T>(T args)
    {
        base.OnOpen(args);
        if (args is not PopupPowerChangeArgs power) return;
        // Equal powers would show as a fall, but PowerSystem.ChangeTotalPower opens no popup for
        // them.
        bool isUp = power.oldPower < power.newPower;
        textNewPower.Color = UtilityColor.Instance.GetPowerColor(isUp);
        objUp.Active = isUp;
        objDown.Active = !isUp;
        textOldPower.Text = Text(power.oldPower);
        // The number stands larger while it rises (1.2) and smaller while it falls (about 0.83),
        // and snaps back to 1 on the final value.
        Vector2 size = new(isUp ? 1.2f : 1f / 1.2f);
        Tween.Count(power.oldPower, power.newPower, animationDuration, now =>
        {
            textNewPower.Text = Text(now);
            textNewPower.Object.LocalScale = now == power.newPower ? Vector2.One : size;
        }).SetTarget(textNewPower).SetRealTime().OnComplete(Rise);
    }

    public override void OnClose() => Gone();

    private static string Text(int power) => power.ToString(CultureInfo.InvariantCulture);

    private void Rise()
    {
        objMain.TweenLocalMoveY(objMain.LocalPosition.Y + RiseBy, animationDuration).SetRealTime();
        // Move and fade last equally long, so one callback is enough to end both.
        objMain.GetOrAddComponent<CanvasGroup>().TweenAlpha(0f, animationDuration).SetEase(Ease.Linear).SetRealTime().OnComplete(Gone);
    }

    private void Gone()
    {
        // SetTarget tied the count to this label. Killing it by that label keeps it from writing
        // on after a close in mid-count.
        Tween.Kill(textNewPower);
        Object.Active = false;
        Object.Destroy();
    }
}

public sealed class PopupPowerChangeArgs : PopupArgs
{
    public int oldPower;
    public int newPower;
}
