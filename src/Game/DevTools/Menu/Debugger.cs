namespace Gridhold;

/// <summary>The developers' menu.</summary>
public sealed class Debugger : Component
{
    public void Init() { }
}
