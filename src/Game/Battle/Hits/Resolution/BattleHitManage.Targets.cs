/*
 * Turns a row's target type into a list of actors, starting from the one who was hit. The array
 * overload wraps the list one, which empties the caller's list first, so nothing from an earlier
 * search remains.
 */
namespace Gridhold;

/// <summary>Whom an effect reaches from the one who was hit.</summary>
public sealed partial class BattleHitManage
{
    /// <summary>A search that only its count limits looks over the whole field.</summary>
    internal const float WholeField = 100f;

    public static T[] GetActorByHit<T>(
        TargetType type, T battleActor, BattleActorTeamType battleActorTeamType, float attackRange, int pathNum, ActorLayerMask hitLayerMask)
        where T : class, IBattleActor
    {
        List<T> actors = [];
        GetActorByHit(actors, type, battleActor, battleActorTeamType, attackRange, pathNum, hitLayerMask);
        return [.. actors];
    }

    /// <summary>The same into a list of the caller's.</summary>
    public static void GetActorByHit<T>(
        List<T> actors, TargetType type, T battleActor, BattleActorTeamType battleActorTeamType, float attackRange, int pathNum, ActorLayerMask hitLayerMask)
        where T : class, IBattleActor
    {
        actors.Clear();
        switch (type)
        {
            // Side and layers aren't checked for a single target. An untouchable one matches no
            // case and leaves the list empty.
            case TargetType.Single when !IBattleActor.IsUntouchable(battleActor):
                actors.Add(battleActor);
                break;
            case TargetType.Multi:
                // The range is ignored here: a count of 3 asks for the nearest three across the
                // whole field.
                BattleActorScanSystem.Instance.GetEffectedActor(
                    actors, battleActor.position, WholeField, TargetingType.Nearest, battleActorTeamType, pathNum, -1, hitLayerMask);
                break;
            case TargetType.Area:
                // Here the range decides and pathNum is ignored, with -1 passed in its place.
                BattleActorScanSystem.Instance.GetEffectedActor(
                    actors, battleActor.position, attackRange, TargetingType.Nearest, battleActorTeamType, -1, -1, hitLayerMask);
                break;
        }
    }
}
