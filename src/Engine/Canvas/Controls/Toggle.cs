/*
 * Holds an on/off state and shows one of two marks for it. A click goes through IsOn, which
 * updates the marks by SetWithoutNotify before it tells listeners, so they find the new state
 * already shown.
 */
namespace Gridhold.Engine;

/// <summary>A switch that each click turns.</summary>
public sealed class Toggle : Control, IPointerClick
{
    private bool isOn;

    /// <summary>Shown while on.</summary>
    [Authored(Optional = true)]
    public SceneObject? OnMark { get; set; }

    /// <summary>Shown while off.</summary>
    [Authored(Optional = true)]
    public SceneObject? OffMark { get; set; }

    public UIEvent<bool> OnChanged { get; set; } = new();

    public bool IsOn
    {
        get => isOn;
        set
        {
            // Setting the same state again raises nothing.
            if (isOn == value) return;
            SetWithoutNotify(value);
            OnChanged.Invoke(value);
        }
    }

    public void SetWithoutNotify(bool value)
    {
        isOn = value;
        if (OnMark is not null) OnMark.Active = value;
        if (OffMark is not null) OffMark.Active = !value;
    }

    void IPointerClick.OnPointerClick(PointerEvent pointer)
    {
        if (CanAct) IsOn = !IsOn;
    }

    protected internal override void OnCreate()
    {
        base.OnCreate();
        // Brings the marks in line with the starting state, which the IsOn setter would skip as
        // unchanged.
        SetWithoutNotify(isOn);
    }
}
