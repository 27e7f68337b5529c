/*
 * Ties the life of a pod to the units it brings. SpawnBattleActor marks each unit with a
 * LandingPodSquadUnit, which reports its death to OnSquadUnitDie; the last one takes the pod along
 * through TakeDamage, and the update in the base class then breaks it. AE_OnLand stands apart from
 * this and strikes land targets of the other side.
 */
namespace Gridhold;

/// <summary>Comes down from the sky, strikes the ground around it, and falls with the last of its squad.</summary>
public sealed class Construct_LandingPod : ConstructBase
{
    public float triggerRadius = 2f;
    public float triggerDamage = 10f;
    private readonly List<UnitBase> squadList = [];

    public override ISummonnee? SpawnBattleActor(string summoneeKey, int summonLevel, int summonLimit)
    {
        ISummonnee? summonee = base.SpawnBattleActor(summoneeKey, summonLevel, summonLimit);
        // Null, when nothing was summoned, fails this test too.
        if (summonee is UnitBase unit)
        {
            unit.AddComponent<LandingPodSquadUnit>().Init(this);
            squadList.Add(unit);
        }
        return summonee;
    }

    public void OnSquadUnitDie(UnitBase squadUnit)
    {
        squadList.Remove(squadUnit);
        // Only units already out count, not orders still waiting.
        if (squadList.Count == 0) TakeDamage(AttackData.InstantKillAttack, aimCenter, Vector2.Zero);
    }

    /// <summary>Called by the landing animation at touchdown.</summary>
    public void AE_OnLand()
    {
        // A positive Health value means damage, as ApplyTriggerAffect reads it.
        var change = new UnitHitValueData(AttributeType.Health, ValueType.Fixed, triggerDamage);
        HitTriggerEffectSystem.Instance.OnTrigger(
            new HitTriggerArgs
            {
                hitTriggerName = "hit_trigger_landingPod",
                targetType = TargetType.Area,
                range = triggerRadius,
                attributeType = change.attributeType,
                valueType = change.valueType,
                value = change.value,
                isPushback = true,
            },
            this,
            IBattleActor.PlayerSideToTeamType(!IsPlayerSide),
            new TriggerAttackData { damageStatsName = "", hitValueData = change, isPushback = true },
            ActorLayerMask.Land);
    }
}
