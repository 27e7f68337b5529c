namespace Gridhold;

/// <summary>Ends every enemy that comes this far, so that a wave runs to its end whatever fights it.</summary>
public sealed class SandboxKillZone : Component, ITriggerListener
{
    private const string HIT_TRIGGER = "hit_trigger_sandbox_kill_zone";
    private const float DAMAGE = 1_000_000f;

    public void OnTriggerEnter(Collider other)
    {
        if (other.Object.Layer != UnitService.EnemyLayer || other.Object.GetComponent<UnitBase>() is not { } unit) return;
        // What is born in here can't be hurt before it stands.
        if (unit.isSpawned) End(unit);
        else unit.OnUnitSpawn += () => End(unit);
    }

    private void End(UnitBase unit)
    {
        if (IsDestroyed) return;
        var attack = new TriggerAttackData { hitValueData = new UnitHitValueData(AttributeType.Health, ValueType.Fixed, DAMAGE) };
        HitTriggerEffectSystem.Instance.OnTrigger(GameData.allHitTrigger[HIT_TRIGGER], unit, BattleActorTeamType.OpponentSide, attack, ActorLayerMask.Both);
    }
}
