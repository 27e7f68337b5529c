namespace Gridhold;

/// <summary>
/// Anything that acts in a battle. The battle's own loop ticks it, so that one switch halts them all. A class that
/// overrides <see cref="OnStart"/> or <see cref="OnDestroy"/> registers itself.
/// </summary>
public abstract class BattleBehaviour : Component
{
    private bool cleanUpMarker;

    public SceneObject gameObject => Object;

    /// <summary>Unregistered, and waiting to be dropped from the loop.</summary>
    public bool NeedCleanUp => cleanUpMarker;

    /// <summary>Set while the loop's list holds this behaviour.</summary>
    internal bool IsListed { get; set; }

    /// <summary>A step of it has failed.</summary>
    internal bool IsFaulty { get; set; }

    public void MarkCleanUp(bool needCleanUp) => cleanUpMarker = needCleanUp;

    public virtual void BattleUpdate() { }

    public virtual void BattleFixedUpdate() { }

    public virtual void BattleLateUpdate() { }

    protected override void OnStart()
    {
        if (BattleBehaviourManager.Exists) BattleBehaviourManager.Instance.RegisterBehaviour(this);
    }

    protected override void OnDestroy()
    {
        if (BattleBehaviourManager.Exists) BattleBehaviourManager.Instance.UnregisterBehaviour(this);
    }
}
