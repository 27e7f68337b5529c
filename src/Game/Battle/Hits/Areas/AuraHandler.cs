/*
 * Lives as a component on the unit that carries it. A single aura gives its status at once and
 * runs its triggers here at each interval; an area aura leaves both to an AreaHandler attached to
 * the unit. BattleUpdate counts the life down and BattleLateUpdate ends it, telling
 * AuraHandlerControl first. A repeated hit comes in through RefreshAura.
 */
namespace Gridhold;

/// <summary>One aura on a unit: it works on its carrier, or on everyone in an area that travels with it.</summary>
public sealed class AuraHandler : BattleBehaviour
{
    private AuraHandlerControl auraHandlerControl = null!;
    private float lifeTimer;
    private float intervalTimer;
    private UnitBase self = null!;
    private AuraHandlerData auraHandlerData;
    private SceneObject? auraVFX;
    private AreaHandler? areaHandler;

    public bool isOverTime => auraHandlerData.buffDurationType == BuffDurationType.OverTime;

    public bool isSingleAura => auraHandlerData.targetType == TargetType.Single;

    public void Init(AuraHandlerData data)
    {
        auraHandlerData = data;
        lifeTimer = data.duration;
        // The component must sit on an object with a UnitBase, since the rest of Init depends on
        // it.
        self = GetComponent<UnitBase>()!;
        auraHandlerControl = AuraHandlerControl.Of(self);
        switch (data.targetType)
        {
            case TargetType.Single:
                AddStatusImmidiate();
                break;
            case TargetType.Area:
                SceneObject area = BattleSystem.Instance.launchManager.OnCreateAreaObj(self.position, new AreaHandlerData(data), data.range);
                // Makes the area follow its carrier, keeping the place it was created at.
                area.SetParent(Object, keepWorldPlace: true);
                areaHandler = area.GetComponent<AreaHandler>();
                break;
            default:
                Log.Error("=== AuraHandler: 不支持的光环目标类型：Multi. ===");
                // Leaves before the lasting effect is shown; triggers don't run either, as the
                // target isn't single.
                return;
        }
        auraVFX = VFXControl.Instance.OnCreateVFX(self.position, self, data.vfxStayName, 0f);
    }

    /// <summary>It lasts longer. Its rhythm goes on, or whoever is hit all the time would never feel it.</summary>
    public void RefreshAura()
    {
        if (!isOverTime) return;
        lifeTimer = auraHandlerData.duration;
        // The area counts its own life, so without this it would end while the aura goes on.
        if (Alive(areaHandler)) areaHandler.RefreshArea();
    }

    public void AddStatusImmidiate()
    {
        if (GameData.allHitStatus.TryGetValue(auraHandlerData.statusName, out HitStatusArgs? status))
        {
            self.AddStatus(new UnitStatusData(status) { identifier = Object.Id });
        }
    }

    public override void BattleUpdate()
    {
        if (isOverTime) lifeTimer -= GameTime.Delta;
        // For an area aura the AreaHandler runs the triggers; running them here too would hit the
        // carrier twice.
        if (!isSingleAura) return;
        intervalTimer += GameTime.Delta;
        // The timer starts at zero, so the first triggers come after one interval, unlike those of
        // an AreaHandler.
        if (intervalTimer < auraHandlerData.effectInterval) return;
        intervalTimer = 0f;
        foreach (string name in auraHandlerData.triggerName)
        {
            if (!GameData.allHitTrigger.TryGetValue(name, out HitTriggerArgs? trigger)) continue;
            HitTriggerEffectSystem.Instance.OnTriggerByActor(
                trigger, self, auraHandlerData.baseDamage, auraHandlerData.damageStatsName, auraHandlerData.affectLayerMask);
        }
    }

    public override void BattleLateUpdate()
    {
        if (!isOverTime || lifeTimer > 0f) return;
        // Gives up the name first, so that the next hit creates a new aura and doesn't refresh
        // this one.
        auraHandlerControl.RemoveAura(auraHandlerData.auraName, this);
        // Removes just this component, because the object belongs to the unit.
        Object.Remove(this);
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        if (Alive(auraVFX)) VFXControl.Instance.StopLoopVFX(auraVFX);
    }
}
