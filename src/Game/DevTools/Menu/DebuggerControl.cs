namespace Gridhold;

/// <summary>The hidden place that opens the developers' menu.</summary>
public sealed class DebuggerControl : Component
{
    public void Init() { }
}
