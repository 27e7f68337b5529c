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
            if (button.Object.Name == name && button.CanAct && HitTest.Reaches(button.Object, button.Object.Rect!.WorldCenter)) uppermost = button;
        }
        return uppermost;
    }
}
