/*
 * Attaches the circling bullets to a unit while it is alive, through a handler component of its
 * own, or has the launch manager create them at a fixed point.
 */
namespace Gridhold;

/// <summary>Sets bullets circling.</summary>
public sealed class HitSurroundEffectSystem : Singleton<HitSurroundEffectSystem>
{
    public void OnSurround(HitSurroundArgs hitSurroundArgs, UnitBase targetUnit, BattleBulletArgs bulletAttrData)
    {
        if (Alive(targetUnit)) targetUnit.AddComponent<SurroundHandler>().Init(hitSurroundArgs, bulletAttrData);
    }

    public void OnSurroundByPos(HitSurroundArgs hitSurroundArgs, Vector2 pos, BattleBulletArgs bulletAttrData) =>
        BattleSystem.Instance.launchManager.OnCreateSurroundObj(pos, hitSurroundArgs, bulletAttrData);
}
