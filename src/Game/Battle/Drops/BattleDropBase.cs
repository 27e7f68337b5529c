/*
 * Carries a drop from its landing to its pickup. A fall or bounce keeps the collider off until the
 * drop lies still; then BattleDropPicker can call OnPickUp, which marks it and has
 * OnHandleBattleDrop take it out of BattleDropSystem. Init has to come before OnStart for a drop
 * made by code, or OnStart registers it like one that the scene brought along.
 */
namespace Gridhold;

/// <summary>Something on the battlefield that can be picked up.</summary>
public abstract class BattleDropBase : BattleBehaviour
{
    /// <summary>The size at which its icon flies to the counter.</summary>
    public float uiFlySize = 0.35f;

    public BattleDropType battleDropType;

    /// <summary>Let go again when the picker leaves.</summary>
    public bool isDropable;

    private Collider? m_collider;
    private SortingGroup? sortingGroup;
    private bool isInitialized;

    public bool isPicked { get; protected set; }

    /// <summary>
    /// The "or" belongs to the type pattern, so a picked drop is left out whichever of the two
    /// types it has.
    /// </summary>
    public bool AutoPickAfterEachWave => !isPicked && battleDropType is BattleDropType.Item or BattleDropType.Exp;

    public bool AutoPickAfterLastWave => !isPicked && battleDropType == BattleDropType.Item;

    public virtual BattleDropBase Init()
    {
        isInitialized = true;
        return this;
    }

    public virtual void OnPickUp(BattleDropPicker? picker)
    {
        // Set before OnHandleBattleDrop, so overrides of that method already find the drop picked
        // and its collider off.
        isPicked = true;
        EnableCollider(false);
        OnHandleBattleDrop();
    }

    public virtual void OnDiscard(BattleDropPicker picker)
    {
        EnableCollider(true);
        isPicked = false;
    }

    public virtual void OnHandleBattleDrop() => BattleDropSystem.Instance.RemoveBattleDrop(this);

    public void OnPickUp(BattleDropPicker? picker, Action? pickedCallback)
    {
        OnPickUp(picker);
        pickedCallback?.Invoke();
    }

    public void ForcePick() => OnHandleBattleDrop();

    public void ChangeSortingLayer(SortingLayer sortingLayer)
    {
        if (sortingGroup is not null) sortingGroup.SortingLayer = sortingLayer;
    }

    /// <summary>One frame's way toward whoever draws it in.</summary>
    public void FlyToPicker(Vector2 target, float speed)
    {
        // The step has the same length whatever way is left: speed 5 over 0.02 seconds moves it
        // 0.1.
        Vector2 way = target - Object.Position;
        Object.Position += way.Normalized() * (speed * GameTime.Delta);
    }

    /// <summary>Hops there; it can be picked up once it lies still.</summary>
    public void BounceToLocation(Vector2 landPos)
    {
        EnableCollider(false);
        int jumps = Rng.Rules.Range(2, 4);
        // The time grows with the jumps: 2 of them take 0.35 to 0.5 seconds.
        Object.TweenJump(landPos, 0.25f, jumps, Rng.Rules.Range(0.175f, 0.25f) * jumps).OnComplete(() => EnableCollider(true));
    }

    public void FallToLocation(Vector2 landPos, float fallDuration, float finalScale, Action? onFallen)
    {
        EnableCollider(false);
        ChangeSortingLayer(SortingLayer.Flyer);
        // The scaling starts only when the move is done, so the drop can be picked up 0.5 seconds
        // after fallDuration is over.
        Object.TweenMove(landPos, fallDuration).SetEase(Ease.OutQuad).OnComplete(() =>
            Object.TweenScale(finalScale, 0.5f).SetEase(Ease.OutBack).OnComplete(() =>
            {
                EnableCollider(true);
                ChangeSortingLayer(SortingLayer.Default);
                onFallen?.Invoke();
            }));
    }

    public void CleanUp() => Object.Destroy();

    protected override void OnCreate()
    {
        // Either may be missing; EnableCollider or ChangeSortingLayer then does nothing.
        m_collider = GetComponent<Collider>();
        sortingGroup = GetComponent<SortingGroup>();
    }

    protected override void OnStart()
    {
        base.OnStart();
        // Drops that a scene brings along register themselves.
        if (!isInitialized) BattleDropSystem.Instance.RegisterBattleDrop(this);
    }

    protected void EnableCollider(bool isEnabled)
    {
        if (m_collider is not null) m_collider.Enabled = isEnabled;
    }
}
