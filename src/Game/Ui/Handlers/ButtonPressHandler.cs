namespace Gridhold;

/// <summary>Hides a panel while the button is held, to see what lies behind.</summary>
public sealed class ButtonPressHandler : Component, IPointerDown, IPointerUp
{
    [Authored] public SceneObject? targetPanel;

    void IPointerDown.OnPointerDown(PointerEvent pointer) => Show(false);

    void IPointerUp.OnPointerUp(PointerEvent pointer) => Show(true);

    private void Show(bool isShown)
    {
        if (targetPanel is not null) targetPanel.Active = isShown;
    }
}
