/*
 * Holds the search settings that GearTargetManager reads whenever it has fewer targets than
 * targetLimit.
 */
namespace Gridhold;

/// <summary>What a gear looks for.</summary>
public sealed class GearTargetArgs
{
    public int targetLimit;
    public int uniqueID;
    public float range;
    public ActorLayerMask targetingLayer;
    public SceneObject startTrans = null!;
    public TargetingType targetingType;
    public BattleActorTeamType hitTeamType;
}
