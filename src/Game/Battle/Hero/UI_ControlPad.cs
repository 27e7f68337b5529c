namespace Gridhold;

/// <summary>What the player sees of the joystick.</summary>
public sealed class UI_ControlPad : Component
{
    [Authored]
    public SceneObject joystick = null!;

    public void UpdatePad(Vector2 stickPos) => joystick.Position = stickPos;
}
