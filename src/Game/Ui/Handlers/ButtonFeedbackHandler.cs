/*
 * Adds touch feedback and a limit on clicks to the Button on the same object. Pointer events drive
 * scale, haptics and sound, while the button's own click runs Throttle. SetReady is the gate for
 * both: it switches the feedback flag and the button together, and keeps the button off while a
 * tutorial holds it. Enabling opens the gate and subscribes to the click; disabling undoes the
 * subscription and stops what is pending.
 */
namespace Gridhold;

/// <summary>What every button does when it is touched: it gives way, sounds, and takes one click at a time.</summary>
public sealed class ButtonFeedbackHandler : Component, IPointerDown, IPointerUp
{
    private const float PressedScale = 0.92f;

    /// <summary>
    /// Read by the touch handlers only; the click itself depends on the button's own flag.
    /// </summary>
    public bool isInteractable = true;
    public bool isOnTutorial;
    public bool noScale;
    public UIButtonSFXType sfxType = UIButtonSFXType.Generic;
    public UIButtonHapticType hapticType;
    public UIButtonThrottleType throttleType;
    public float clickCooldown = 0.5f;

    private Button button = null!;
    private Tween rearm;

    public enum UIButtonSFXType
    {
        None = 0,
        Generic = 1,
        OpenUI = 2,
        CloseUI = 3,
    }

    public enum UIButtonHapticType
    {
        None = 0,
        Normal = 1,
    }

    public enum UIButtonThrottleType
    {
        Timer = 0,
        /// <summary>
        /// One click, and then nothing until the object is enabled again.
        /// </summary>
        TillEnable = 1,
        None = 99,
    }

    /// <summary>A tutorial may hold a button: it still answers a touch, but doesn't click.</summary>
    public void SetOnTutorial(bool isTutorial)
    {
        isOnTutorial = isTutorial;
        button.Interactable = !isTutorial;
    }

    protected override void OnCreate() => button = GetComponent<Button>()!;

    protected override void OnEnable()
    {
        // This also ends a wait of the TillEnable kind and one whose timer was killed on
        // disabling.
        SetReady(true);
        button.OnClick.Add(Throttle);
    }

    protected override void OnDisable()
    {
        Tween.Kill(Object, complete: true);
        // A button hidden while pressed would otherwise come back at its pressed size.
        Object.LocalScale = Vector2.One;
        button.OnClick.Remove(Throttle);
        // The timer must not reopen a button that has been disabled in the meantime.
        rearm.Kill();
    }

    void IPointerDown.OnPointerDown(PointerEvent pointer)
    {
        if (!isInteractable) return;
        if (!noScale) Scale(PressedScale, 0.2f);
        if (hapticType == UIButtonHapticType.Normal) UtilityHaptic.Haptic(HapticTypes.None);
        // The button can't click now, so the touch is answered with a tip that says why.
        if (isOnTutorial) TipManager.Instance.OnTip(LocalizationUtility.GetLocalization("tip/tip_tutorial_block"));
    }

    void IPointerUp.OnPointerUp(PointerEvent pointer)
    {
        if (!isInteractable) return;
        if (!noScale) Scale(1f, 0.1f);
        // None maps to null and stays silent.
        string? clip = sfxType switch
        {
            UIButtonSFXType.Generic => "sfx_ui_btn_generic",
            UIButtonSFXType.OpenUI => "sfx_ui_btn_openui",
            UIButtonSFXType.CloseUI => "sfx_ui_btn_closeui",
            _ => null,
        };
        if (clip is not null) AudioControl.Instance.PlaySFX(clip, 1f);
    }

    private void Throttle()
    {
        if (throttleType == UIButtonThrottleType.None) return;
        SetReady(false);
        // With the default cooldown of 0.5, a second tap 0.3 seconds after a click does nothing.
        // The timer runs in real time, so a paused game doesn't hold it up.
        if (throttleType == UIButtonThrottleType.Timer) rearm = Tween.Call(clickCooldown, () => SetReady(true)).SetRealTime();
    }

    private void SetReady(bool isReady)
    {
        isInteractable = isReady;
        // A cooldown that ends during a tutorial must not release the held button.
        button.Interactable = isReady && !isOnTutorial;
    }

    private void Scale(float to, float seconds)
    {
        // Press and release share one scale, so the running tween goes first and the new one
        // starts from wherever the size is now.
        Tween.Kill(Object);
        Object.TweenScale(to, seconds).SetRealTime();
    }
}
