/*
 * Waits on a carrier until an event or a checked condition calls DoHit, then sends a hit through
 * BattleHitManage. Init picks one of two ways: static triggers are hooked by the derived class,
 * dynamic ones by a checker that CheckOverTime polls. Both ways end in Fire, which applies the
 * interval and counts the firings. CleanUp unhooks the spore and marks it closed, and SporeHandler
 * removes the component afterwards.
 */
namespace Gridhold;

/// <summary>One planted spore. An event of its carrier, or a condition, makes it hit with the values of the bullet that planted it.</summary>
public abstract class SporeExcutionerBasic<T> : Component where T : Component, IBattleActor
{
    protected SporeExcutionerArgs args = null!;
    protected T self = null!;
    private DynamicTriggerChecker? dynamicChecker;
    private SporeHandler<T> sporeHandler = null!;
    private HitArgs? hitArgs;
    private bool isDynamic;
    private bool isClose;
    private bool isFiring;
    private int triggerCount;
    private float lifeTimer;
    private float intervalTimer;

    private SporeArgs Row => args.sporeArgs;

    public SporeExcutionerBasic<T> Init(SporeExcutionerArgs args, SporeHandler<T> sporeHandler)
    {
        // The args come first because Row reads them, and self must be set before AddStaticSpore,
        // which subscribes to its events.
        this.args = args;
        this.sporeHandler = sporeHandler;
        isDynamic = SporeArgs.IsTriggerTypeDynamic(Row.abilityTriggerType);
        self = sporeHandler.GetSelf();
        lifeTimer = Row.duration;
        if (isDynamic)
        {
            dynamicChecker = DynamicTriggerChecker.Create(Row.dynamicTriggerType, Row.triggerArgs);
            if (dynamicChecker is not null) dynamicChecker.OnConditionMet += DoHit;
        }
        else AddStaticSpore();
        return this;
    }

    /// <summary>
    /// Both timers start over, so a full interval must pass again before the next firing. The count
    /// of firings is kept.
    /// </summary>
    public void RefreshSpore()
    {
        intervalTimer = 0f;
        lifeTimer = Row.duration;
    }

    public void CloseSpore() => CleanUp();

    public void CleanUp()
    {
        // A spore that closed itself gets a second call when its handler removes it; the flag
        // makes that call do nothing.
        if (isClose) return;
        isClose = true;
        if (!isDynamic) CleanUpStaticSpore();
        else if (dynamicChecker is not null)
        {
            dynamicChecker.OnConditionMet = null;
            dynamicChecker = null;
        }
    }

    public bool IsExpired() => isClose;

    public string GetSporeName() => Row.sporeName;

    public void CheckOverTime(float deltaTime)
    {
        if (isClose) return;
        intervalTimer += deltaTime;
        if (Row.durationType == BuffDurationType.OverTime)
        {
            // The check comes before the subtraction, so the spore still works in the update that
            // uses up its time. With a duration of 1 and steps of 0.5, the third call closes it.
            if (lifeTimer <= 0f)
            {
                CleanUp();
                return;
            }
            lifeTimer -= deltaTime;
        }
        if (isDynamic && Alive(self) && !self.IsDead) dynamicChecker?.CheckCondition(self, 1f);
    }

    public void DoHit() => Fire(self);

    /// <summary>Hits whom the carrier has hit.</summary>
    public void DoHit(IDamagable? other)
    {
        if (other is IBattleActor actor) Fire(actor);
    }

    public HitArgs GetHitArgs() => hitArgs ??= new HitArgs(Row);

    public void CheckTriggerCount()
    {
        // The count is raised before this check: with a limit of 3 the third firing closes the
        // spore, and -1 skips the check.
        if (Row.triggerCount != -1 && triggerCount >= Row.triggerCount) CleanUp();
    }

    protected abstract void AddStaticSpore();

    protected abstract void CleanUpStaticSpore();

    /// <summary>The carrier's last word on the values of the coming hit.</summary>
    protected virtual void PreApplySpore() { }

    private void Fire(IBattleActor target)
    {
        // What it does to its carrier doesn't set it off again: that would never end.
        if (isClose || isFiring || intervalTimer < Row.interval) return;
        intervalTimer = 0f;
        // The bullet record is shared by all carriers of this planting, so its rows are set anew
        // right before each hit.
        BattleBulletArgs record = args.bulletAttrData;
        List<HitArgs> rows = record.listHitArgs ??= [];
        rows.Clear();
        rows.Add(GetHitArgs());
        PreApplySpore();
        isFiring = true;
        try
        {
            BattleHitManage.Instance.DoHit(record, target, target.position, Vector2.Zero, true, false, false, true);
        }
        finally
        {
            // Reset even when the hit throws, or the spore would stay blocked for good.
            isFiring = false;
        }
        triggerCount++;
        CheckTriggerCount();
    }
}
