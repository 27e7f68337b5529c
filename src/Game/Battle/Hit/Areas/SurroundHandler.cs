namespace Gridhold;

/// <summary>Keeps a ring of orbs around its place.</summary>
public sealed class SurroundHandler : BattleBehaviour
{
    public void Init(HitSurroundArgs args, BattleBulletArgs bulletAttrData)
    {
    }
}
