namespace Gridhold;

/// <summary>The roster of pawns.</summary>
public sealed class PawnSystem : Singleton<PawnSystem>
{
    public void Init() { }
}
