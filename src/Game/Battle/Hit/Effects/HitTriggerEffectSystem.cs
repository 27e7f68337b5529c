/*
 * Offers one call, OnTrigger, that takes a trigger row, its target, the triggering side, attack
 * data and a layer mask.
 */
namespace Gridhold;

/// <summary>Applies triggers to the actors they reach.</summary>
public sealed class HitTriggerEffectSystem : Singleton<HitTriggerEffectSystem>
{
    public void OnTrigger(
        HitTriggerArgs hitTriggerArgs,
        IBattleActor targetActor,
        BattleActorTeamType triggerTeamType,
        TriggerAttackData _triggerAttackData,
        ActorLayerMask triggerLayerMask)
    {
    }
}
