namespace Gridhold;

/// <summary>The way to another sector.</summary>
public sealed class WarpSystem : Singleton<WarpSystem>
{
    public void Init() { }
}
