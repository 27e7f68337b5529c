namespace Gridhold;

/// <summary>The tree of red dots.</summary>
public sealed class PinSystem : Singleton<PinSystem>
{
    public void Init() { }
}
