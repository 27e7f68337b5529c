/*
 * Keeps two lists for each skill name, the enemies to hit and the points to strike. AddTarget has
 * to come first in a cast: the other methods look the name up directly and throw if it is missing.
 * The setters add to the lists or have the scan system fill them, and the getters hand out the
 * lists themselves.
 */
namespace Gridhold;

/// <summary>Whom and where the base's skills strike.</summary>
public sealed class ActiveSkillTargetManager
{
    private readonly Dictionary<string, List<IBattleActor>> dicTarget = [];
    private readonly Dictionary<string, List<Vector2>> dicTargetPos = [];

    /// <summary>Forgets the targets of the last cast.</summary>
    public void AddTarget(string activeSkillName)
    {
        // New lists, not cleared ones, so a list handed out for an earlier cast doesn't change.
        dicTarget[activeSkillName] = [];
        dicTargetPos[activeSkillName] = [];
    }

    public void SetTargetByLaunch(string activeSkillName, Vector2 startPos, float range, TargetingType targetingType, int pathNum) =>
        BattleActorScanSystem.Instance.SearchActor(
            dicTarget[activeSkillName], startPos, range, targetingType, BattleActorTeamType.OpponentSide, pathNum, -1, ActorLayerMask.Both);

    public void SetTargetByPos(string activeSkillName, Vector2 pos, float range, int pathNum) =>
        SetTargetByLaunch(activeSkillName, pos, range, TargetingType.Random, pathNum);

    /// <summary>
    /// Each point is drawn on its own within the circle; a count of zero adds none.
    /// </summary>
    public void SetTargetPosList(string activeSkillName, Vector2 pos, float range, int pathNum)
    {
        for (int i = 0; i < pathNum; i++) dicTargetPos[activeSkillName].Add(GeometryUtil.RandomPointInCircle(pos, 0f, range));
    }

    public List<IBattleActor> GetActiveTargetList(string activeSkillName) => dicTarget[activeSkillName];

    public List<Vector2> GetActiveTargetPosList(string activeSkillName) => dicTargetPos[activeSkillName];
}
