namespace Gridhold.Engine;

/// <summary>Acts when it is pressed and released. The order is press, release, click.</summary>
public sealed class Button : Control, IPointerDown, IPointerUp, IPointerClick
{
    /// <summary>May be taken off, replaced and put back whole.</summary>
    public UIEvent OnClick { get; set; } = new();

    public UIEvent OnPress { get; } = new();

    public UIEvent OnRelease { get; } = new();

    void IPointerDown.OnPointerDown(PointerEvent pointer) => OnPress.Invoke();

    void IPointerUp.OnPointerUp(PointerEvent pointer) => OnRelease.Invoke();

    void IPointerClick.OnPointerClick(PointerEvent pointer)
    {
        if (CanAct) OnClick.Invoke();
    }
}
