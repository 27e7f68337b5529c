/*
 * Works on units in two separate ways. At each interval BattleUpdate searches the range and runs
 * the triggers on the units found. A collider, added only when a status or aura is named, reports
 * who enters and leaves, which gives and takes the status and gives the aura. Init must come
 * first, as the rest reads its data. AuraHandler uses such an area for auras that cover a range
 * and renews it through RefreshArea.
 */
namespace Gridhold;

/// <summary>An area on the ground that works on whoever is inside.</summary>
public sealed class AreaHandler : BattleBehaviour, ITriggerListener
{
    /// <summary>Searches for fighters needn't look at areas.</summary>
    private const int UnseenLayer = 2;

    private AreaHandlerData areaData;
    private float lifeTimer;
    private float range;
    private float intervalTimer;
    private SceneObject? vfxArea;

    public bool isOverTime => areaData.buffDurationType == BuffDurationType.OverTime;

    /// <summary>
    /// Any team type but OpponentSide leads to the friendly layer, so visitors are taken from one
    /// side only.
    /// </summary>
    private int AffectedLayer => areaData.affectTeamType == BattleActorTeamType.OpponentSide ? UnitService.EnemyLayer : UnitService.FriendlyLayer;

    public void Init(AreaHandlerData areaData, float range)
    {
        this.areaData = areaData;
        this.range = range;
        lifeTimer = areaData.duration;
        // Starts with a full interval, so the triggers run at the first update and not one
        // interval later.
        intervalTimer = areaData.interval;
        Object.Layer = UnseenLayer;
        if (areaData.statusName.Length > 0 || areaData.auraName.Length > 0) WatchVisitors();
        vfxArea = VFXControl.Instance.OnCreateVFX(Object.Position, range, areaData.vfxName, 0f);
        if (areaData.sfxName.Length > 0) AudioControl.Instance.PlaySFX(areaData.sfxName, 1f);
    }

    public override void BattleUpdate()
    {
        // Only an OverTime area ages; another stays until something else destroys it.
        if (isOverTime) lifeTimer -= GameTime.Delta;
        intervalTimer += GameTime.Delta;
        if (intervalTimer < areaData.interval) return;
        intervalTimer = 0f;
        if (areaData.triggerName.Count > 0) DoTrigger();
    }

    public override void BattleLateUpdate()
    {
        // Checked apart from BattleUpdate, so an interval that falls due in the last frame still
        // has its effect.
        if (isOverTime && lifeTimer <= 0f) Object.Destroy();
    }

    public void DoTrigger()
    {
        using var units = new Borrowed<UnitBase>();
        BattleActorScanSystem.Instance.GetEffectedActor(
            units.List, Object.Position, range, TargetingType.Random, areaData.affectTeamType, -1, -1, areaData.affectLayerMask);
        if (units.List.Count == 0) return;
        foreach (string name in areaData.triggerName)
        {
            if (!GameData.allHitTrigger.TryGetValue(name, out HitTriggerArgs? trigger))
            {
                Log.Error($"No {name} found for Trigger");
                continue;
            }
            foreach (UnitBase unit in units.List)
            {
                // The list was gathered before the triggers ran, and an earlier one may have ended
                // this unit.
                if (!Alive(unit)) continue;
                HitTriggerEffectSystem.Instance.OnTriggerByActor(
                    trigger, unit, areaData.baseDamage, areaData.damageStatsName, areaData.affectLayerMask);
            }
        }
    }

    /// <summary>
    /// Sets the full duration again, not added to the rest: with 2 of 5 seconds left it becomes 5.
    /// The interval goes on undisturbed.
    /// </summary>
    public void RefreshArea() => lifeTimer = areaData.duration;

    public void OnTriggerEnter(Collider other)
    {
        if (FindAffected(other) is not { } unit) return;
        AddUnitStatus(unit);
        AddUnitAura(unit);
    }

    public void OnTriggerExit(Collider other)
    {
        // Leaving takes only the status away; an aura runs on by its own duration.
        if (FindAffected(other) is { } unit) RemoveUnitStatus(unit);
    }

    public void AddUnitStatus(UnitBase unit)
    {
        if (GameData.allHitStatus.TryGetValue(areaData.statusName, out HitStatusArgs? status))
        {
            // Marked with the area's id, by which RemoveUnitStatus finds it again when the unit
            // leaves.
            unit.AddStatus(new UnitStatusData(status) { identifier = Object.Id });
        }
    }

    /// <summary>Each entry gives one more.</summary>
    public void AddUnitAura(UnitBase unit)
    {
        // Goes past AuraHandlerControl.ApplyAura, which would only refresh an aura of that name.
        if (!GameData.allHitAura.TryGetValue(areaData.auraName, out HitAuraArgs? aura)) return;
        unit.AddComponent<AuraHandler>().Init(new AuraHandlerData(
            aura, areaData.baseDamage, areaData.damageStatsName, areaData.affectTeamType, areaData.affectLayerMask));
    }

    public void RemoveUnitStatus(UnitBase unit)
    {
        if (areaData.statusName.Length > 0) unit.RemoveStatus(Object.Id);
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        if (Alive(vfxArea)) VFXControl.Instance.StopLoopVFX(vfxArea);
    }

    /// <summary>
    /// The collider is a trigger with the same radius as the search, so both ways cover the same
    /// circle.
    /// </summary>
    private void WatchVisitors()
    {
        var outline = AddComponent<CircleCollider>();
        outline.IsTrigger = true;
        outline.Radius = range;
    }

    private UnitBase? FindAffected(Collider other) =>
        Alive(other) && other.Object.Layer == AffectedLayer ? other.Object.GetComponent<UnitBase>() : null;
}
