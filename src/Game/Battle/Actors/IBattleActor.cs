using System.Diagnostics.CodeAnalysis;

namespace Gridhold;

/// <summary>Anything that can be aimed at or hit: units, constructs and the player's base.</summary>
public interface IBattleActor : IDamagable
{
    SceneObject gameObject { get; }

    bool IsDead { get; }

    BattleActorType battleActorType { get; }

    /// <summary>Takes part in the battle.</summary>
    bool isValid { get; }

    /// <summary>Valid, and may be chosen as a target.</summary>
    bool isTrackable { get; }

    /// <summary>Valid, and may be reached by hits and effects.</summary>
    bool isTouchable { get; }

    bool IsPlayerSide { get; }

    float currentHealth { get; }

    /// <summary>Current over maximum health, 0 when the maximum is 0.</summary>
    float healthRatio { get; }

    Vector2 aimCenter { get; }

    Vector2 position { get; }

    ActorLayer actorLayer { get; }

    bool IsPosInRange(Vector2 pos, float range);

    /// <summary>The squared distance from a point to the nearest point of this actor.</summary>
    float GetClosestSqDistanceTo(Vector2 pos);

    Vector2 GetClosestPointTo(Vector2 pos);

    /// <summary>Where a hit coming from a point lands.</summary>
    Vector2 GetHitPos(Vector2 attackObjPos);

    void ApplyTriggerAffect(TriggerAttackData triggerAttackData, Vector2 sourcePos, string vfxName);

    static bool IsNull([NotNullWhen(false)] IBattleActor? actor) => !Alive(actor);

    static bool IsInvalid([NotNullWhen(false)] IBattleActor? actor) => IsNull(actor) || !actor.isValid;

    static bool IsUntrackable([NotNullWhen(false)] IBattleActor? actor) => IsNull(actor) || !actor.isTrackable;

    static bool IsUntouchable([NotNullWhen(false)] IBattleActor? actor) => IsNull(actor) || !actor.isTouchable;

    static BattleActorTeamType PlayerSideToTeamType(bool isPlayerSide) =>
        isPlayerSide ? BattleActorTeamType.PlayerSide : BattleActorTeamType.OpponentSide;

    static bool IncludeActorLayer(ActorLayerMask mask, ActorLayer layer) => (((int)mask >> (int)layer) & 1) != 0;

    static ActorLayerMask ActorLayerToActorLayerMask(ActorLayer layer) => (ActorLayerMask)(1 << (int)layer);
}
