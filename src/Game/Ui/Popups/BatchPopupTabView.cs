/*
 * Shows or hides the on mark of one tab, as BatchPopup tells it.
 */
namespace Gridhold;

public sealed class BatchPopupTabView : Component
{
    [Authored] public SceneObject objOn = null!;

    public void SetTabOn(bool isOn) => objOn.Active = isOn;
}
