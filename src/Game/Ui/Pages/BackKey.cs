namespace Gridhold;

/// <summary>
/// Escape does what the way back on the screen does: it presses the uppermost button named "btnClose". What can't be
/// closed with a finger can't be closed with it either. With nothing to close it presses "btnPause".
/// </summary>
public sealed class BackKey : Component
{
    protected override void OnUpdate()
    {
        if (!Keys.Pressed(KeyCode.Escape)) return;
        (Uppermost("btnClose") ?? Uppermost("btnPause"))?.OnClick.Invoke();
    }

    private Button? Uppermost(string name)
    {
        Button? uppermost = null;
        foreach (Button button in Object.GetComponentsInChildren<Button>())
        {
            if (button.Object.Name == name && button.CanAct && IsInReach(button.Object)) uppermost = button;
        }
        return uppermost;
    }

    private static bool IsInReach(SceneObject button)
    {
        RectLayout rect = button.Rect!;
        for (SceneObject? hit = HitTest.At(button.ToWorld((rect.Min + rect.Max) / 2f)); hit is not null; hit = hit.Parent)
        {
            if (hit == button) return true;
        }
        return false;
    }
}
