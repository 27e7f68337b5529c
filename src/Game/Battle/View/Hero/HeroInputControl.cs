namespace Gridhold;

/// <summary>A joystick wherever the finger goes down.</summary>
public sealed class HeroInputControl : Component
{
    public void CleanUp() => Object.Remove(this);
}
