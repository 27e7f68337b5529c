/*
 * Turns finger input into a joystick for the hero. A press off the UI shows the pad under the
 * finger, moves pull its stick and steer the hero through MoveUnit, and the release stops him and
 * shrinks the pad away. The handlers listen to Pointer only while the component is enabled, and
 * isHeld ties moves and releases to a press that began on the field. Init must run before any
 * press.
 */
namespace Gridhold;

/// <summary>A joystick wherever the finger goes down.</summary>
public sealed class HeroInputControl : Component
{
    private const float PAD_SECONDS = 0.2f;

    /// <summary>How far the stick can be pulled, in pixels.</summary>
    public float controlRadius = 200f;

    private Vector2 touchStartPos;
    private UB_Controlable controlHero = null!;
    private UI_ControlPad controlPad = null!;

    /// <summary>The finger went down on the field; on a button it means the button.</summary>
    private bool isHeld;

    public HeroInputControl Init(UB_Controlable controlableHero, UI_ControlPad controlPad)
    {
        controlHero = controlableHero;
        this.controlPad = controlPad;
        controlPad.Object.Active = false;
        return this;
    }

    public void DisableHeroInput() => Enabled = false;

    public void EnableHeroInput() => Enabled = true;

    public void SwitchInput() => Enabled = !Enabled;

    public void CleanUp() => Object.Remove(this);

    protected override void OnEnable()
    {
        Pointer.Began += OnPress;
        Pointer.Moved += OnMove;
        Pointer.Ended += OnRelease;
    }

    protected override void OnDisable()
    {
        Pointer.Began -= OnPress;
        Pointer.Moved -= OnMove;
        Pointer.Ended -= OnRelease;
        // Nobody would stop him later.
        if (isHeld) controlHero.MoveUnit(Vector2.Zero);
        isHeld = false;
    }

    private void OnPress(PointerEvent finger)
    {
        isHeld = !Pointer.IsOverUI();
        if (!isHeld) return;
        controlHero.MoveUnit(Vector2.Zero);
        touchStartPos = finger.Position;
        SceneObject pad = controlPad.Object;
        pad.Position = touchStartPos;
        pad.Active = true;
        controlPad.UpdatePad(touchStartPos);
        // A shrink from the last release may still be running, and its end would hide the pad
        // again.
        Tween.Kill(pad);
        pad.TweenScale(1f, PAD_SECONDS);
    }

    private void OnMove(PointerEvent finger)
    {
        if (!isHeld) return;
        Vector2 offset = finger.Position - touchStartPos;
        // A pull of 300 pixels is scaled by 200 / 300 back to 200, so the direction stays and the
        // stick stops at the rim.
        if (offset.Length() > controlRadius) offset *= controlRadius / offset.Length();
        // At most 1 long after the clamp; half a pull gives 0.5.
        controlHero.MoveUnit(offset / controlRadius);
        controlPad.UpdatePad(touchStartPos + offset);
    }

    private void OnRelease(PointerEvent finger)
    {
        if (!isHeld) return;
        isHeld = false;
        controlHero.MoveUnit(Vector2.Zero);
        SceneObject pad = controlPad.Object;
        Tween.Kill(pad);
        pad.TweenScale(0f, PAD_SECONDS).OnComplete(() => pad.Active = false);
    }
}
