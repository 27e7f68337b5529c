/*
 * Grants experience when handled and sends an orb flying to the interface.
 */
namespace Gridhold;

public sealed class BattleDrop_Exp : BattleDropBase
{
    public int expValue = 1;

    public override void OnHandleBattleDrop()
    {
        // Taken before the base call, so the effect does not depend on what that does to the
        // object.
        Vector2 place = Object.Position;
        base.OnHandleBattleDrop();
        BattleDropSystem.Instance.AddExperience(expValue);
        VFXControl.Instance.OnUIFlyerVFX("item_battle_exp", place, uiFlySize, true, 0.8f);
    }
}
